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
  /** The edition's number, the number of editions, and the number of artist's proofs. */
  edition?: string;
  editionOf?: string;
  editionAP?: string;
}

/** An action of a received link, with the texts that the app adds for price and duration. */
export interface TransferPresetAction extends PresetAction {
  price?: string;
  additionalPrice?: string;
  timeLimit?: string;
}

/** Ids that the service assigns to a transfer before it is sent. */
export interface TransferPresetIds {
  entityPresetId: number | string;
  invitationCode: string;
  publishId: number | string;
  uniqueSeq: string;
}

/** The private link through which a work or a channel was opened. */
export interface TransferParams {
  type: 'artworkTransfer' | 'channelTransfer';
  transferArtworkID?: string;
  channelUrlName?: string;
  publishUniqueSeq: string;
  isPassword?: boolean;
  password?: string;
  isActive?: boolean;
  /** The action that the link names; works only. */
  actionId?: string;
  /** All actions of a work's link, but only the first one of a channel's. */
  actionParameters?: TransferPresetAction[] | TransferPresetAction;
}

export interface DownloadResolution {
  id: string;
  text: string;
  title: string;
  parameters: { width: number; height: number; watermark?: boolean };
}
