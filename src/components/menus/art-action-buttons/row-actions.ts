import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getEducationPath } from '@/view-models/artwork-media';

export interface RowFacts {
  /** The page's work; undefined on a channel's page. */
  artwork?: Artwork;
  /** The page's channel, or the one that the work was opened from. */
  channel?: Channel;
  context?: string;
  /** The page was opened from a private link. */
  isTransfer?: boolean;
  // Set if the page supports the action.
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

/** Whether each button is shown, in display order. */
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
    // Works can be deleted only from the lists of the person's own works, never from a channel that contains them.
    delete:
      Boolean(onDelete) && (artwork ? isOwnList && isUploader(facts, userId) : isCreator(facts, userId)),
  };
}

export type RowAction =
  'favorite' | 'addTo' | 'audioGuide' | 'edit' | 'transfer' | 'share' | 'shareQR' | 'delete' | 'more';

/** The buttons to show. If there are too many, the last one opens a menu with the rest. */
export function getRowActions(facts: RowFacts, isSaved: boolean, userId?: number): RowAction[] {
  const buttons = Object.entries(listButtons(facts, isSaved, userId)) as [RowAction, boolean][];
  const shown = buttons.flatMap(([action, isShown]) => (isShown ? [action] : []));
  return shown.length > LIMIT ? [...shown.slice(0, LIMIT - 1), 'more'] : shown;
}

/** Also true for owners of hidden content: the next check tells them how to make it shareable. */
export const maySharePage = (facts: RowFacts, userId?: number) =>
  Boolean(facts.channel?.visible || facts.artwork?.visible) ||
  isUploader(facts, userId) ||
  isCreator(facts, userId);
