import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getEducationPath } from '@/view-models/artwork-media';

export interface RowFacts {
  /** The work of the page; without one the page is the channel's. */
  artwork?: Artwork;
  /** The page's own, or the one that the work was opened from. */
  channel?: Channel;
  context?: string;
  /** The page was opened from a private link. */
  isTransfer?: boolean;
  // What the page can do.
  onEdit?: () => void;
  onTransfer?: () => void;
  onDelete?: () => void;
}

const LIMIT = 5;

const { MY_AREA_VAULT, MY_AREA_PORTFOLIO } = APP_CONTEXTS.MY_AREA;

const isUploader = ({ artwork }: RowFacts, userId?: number) =>
  Boolean(userId) && artwork?.uploader.user_id === userId;

const isCreator = ({ channel }: RowFacts, userId?: number) =>
  Boolean(userId) && channel?.creator.user_id === userId;

/** Each button with the condition that it shows on, first to last. */
function listButtons(facts: RowFacts, isSaved: boolean, userId?: number) {
  const { artwork, context, isTransfer, onEdit, onTransfer, onDelete } = facts;
  const isOwnList = context === MY_AREA_VAULT || context === MY_AREA_PORTFOLIO;
  const hasGuide = Boolean(getEducationPath(artwork?.educational_file));
  if (isTransfer) return { share: true, shareQR: true, audioGuide: hasGuide };
  return {
    favorite: Boolean(artwork) && (isSaved || !isUploader(facts, userId)),
    addTo: true,
    audioGuide: hasGuide,
    edit: Boolean(onEdit),
    transfer: Boolean(onTransfer) && (!artwork || (isOwnList && artwork.status === 'READY')),
    share: true,
    shareQR: true,
    // A work is deleted from the lists of one's own works only, never from a channel that holds it.
    delete:
      Boolean(onDelete) && (artwork ? isOwnList && isUploader(facts, userId) : isCreator(facts, userId)),
  };
}

export type RowAction =
  'favorite' | 'addTo' | 'audioGuide' | 'edit' | 'transfer' | 'share' | 'shareQR' | 'delete' | 'more';

/** The buttons of the row. Where they are too many, the menu behind the last one has the rest. */
export function getRowActions(facts: RowFacts, isSaved: boolean, userId?: number): RowAction[] {
  const buttons = Object.entries(listButtons(facts, isSaved, userId)) as [RowAction, boolean][];
  const shown = buttons.flatMap(([action, isShown]) => (isShown ? [action] : []));
  return shown.length > LIMIT ? [...shown.slice(0, LIMIT - 1), 'more'] : shown;
}

/** Owners learn from the next check how to make their hidden work or channel shareable. */
export const maySharePage = (facts: RowFacts, userId?: number) =>
  Boolean(facts.channel?.visible || facts.artwork?.visible) ||
  isUploader(facts, userId) ||
  isCreator(facts, userId);
