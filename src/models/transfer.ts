import type { PresetAction } from './artwork';

/** What a sender may let a recipient do, as the service numbers it. */
export const TRANSFER_ACTIONS = {
  PRIVATE: '1',
  LOAN_NO_FEE: '2',
  LOAN: '3',
  DOWNLOAD: '4',
  OWNERSHIP: '5',
  PURCHASE: '6',
  CONSIGN: '7',
  PREVIEW: '8',
} as const;

/** One thing that a sender may let a recipient do with a work or a channel. */
export interface TransferAction {
  id: string;
  view: string;
  name: string;
  addName: string;
  removeName: string;
  selected: boolean;
  parameters: TransferParameters;
  shouldShow: boolean;
  isPrimary: boolean;
  explanation?: string;
  disabled?: boolean;
  display?: boolean;
  onCoverOnly?: boolean;
  removeIcon?: string;
  addIcon?: string;
  addedClass?: string;
}

export interface TransferParameters {
  periodInMonths?: number | string;
  periodType?: string;
  price?: number | string;
  currency?: string;
  specificEdition?: number | string;
  downloadResolution?: string | null;
  /** What the sender tells of the edition: its number, how many there are, and the artist's proofs beside them. */
  edition?: string;
  editionOf?: string;
  editionAP?: string;
}

/** An action of a received link, with the texts that the app adds to those that cost or end. */
export interface TransferPresetAction extends PresetAction {
  price?: string;
  additionalPrice?: string;
  timeLimit?: string;
}

/** What the service hands out for a transfer before it is sent. */
export interface TransferPresetIds {
  entityPresetId: number | string;
  invitationCode: string;
  publishId: number | string;
  uniqueSeq: string;
}

/** How a work or a channel was reached over a private link. */
export interface TransferParams {
  type: 'artworkTransfer' | 'channelTransfer';
  transferArtworkID?: string;
  channelUrlName?: string;
  publishUniqueSeq: string;
  isPassword?: boolean;
  password?: string;
  isActive?: boolean;
  /** What the person came for, as the link says it; works only. */
  actionId?: string;
  /** All actions that a work's link offers; the first one of a channel's. */
  actionParameters?: TransferPresetAction[] | TransferPresetAction;
}

export interface DownloadResolution {
  id: string;
  text: string;
  title: string;
  parameters: { width: number; height: number; watermark?: boolean };
}
