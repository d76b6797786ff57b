/*
 * Builds the chips of a channel for one viewer, in the order they are pushed. Visibility and the
 * featured mark go to staff and the creator only, then comes the kind of channel, which every list
 * has. Channels of type "AC" end with the holder's chip; the others can also show their commercial
 * rule.
 */
import { isPlaylistContext } from '@/models/app-contexts';
import type { Channel } from '@/models/channel';
import { isAdmin, isCurator } from '@/models/roles';
import { translate } from '@/strings/translate';

import { LABEL_STYLES, visibilityChip, type LabelChip, type Viewer } from './label-chip';

/**
 * Leads from the service's codes to the keys of the label texts, so `sell_loan` finds
 * `texts.sellLoan`.
 */
const COMMERCIAL_RULES = { sell: 'sell', loan: 'loan', sell_loan: 'sellLoan', inquire: 'inquire' } as const;

/** The chips of a channel for the person who looks at it; `showHiddenLabel` marks hidden ones in lists. */
export function getLabels(
  channel: Channel,
  viewer: Viewer,
  showHiddenLabel = false,
  context?: string,
): LabelChip[] {
  const texts = translate('labels');
  const isPrivileged = isAdmin(viewer.role_id) || isCurator(viewer.role_id);
  // A visitor without an id must not match a channel without a creator, where both sides would be
  // undefined.
  const isCreator = Boolean(viewer.id) && channel.creator?.user_id === viewer.id;
  const isCatalog = channel.type === 'CT';

  const chips: LabelChip[] = [];
  const add = (condition: unknown, text: string, style: LabelChip['style']) => {
    if (condition) chips.push({ text, style });
  };

  if (isPrivileged || isCreator) {
    chips.push(visibilityChip(channel.visible, texts));
    add(channel.featured, texts.featured, LABEL_STYLES.lightGreen);
  }
  // The same channel can be named differently: its creator sees a playlist anywhere, others only
  // in a playlist context. A catalogue keeps its name in both cases.
  const isPlaylist = isPlaylistContext(context) || isCreator;
  add(true, isCatalog ? texts.catalog : isPlaylist ? texts.playlist : texts.artcast, LABEL_STYLES.black);
  add(isCreator, texts.curator, LABEL_STYLES.white);
  // Staff are left out because their visibility chip already says so.
  add(!channel.visible && showHiddenLabel && !isPrivileged, texts.hidden, LABEL_STYLES.red);
  const guidelines = channel.display_guidelines;
  add(
    guidelines?.portrait_mode,
    guidelines?.landscape_mode ? texts.portraitLandscape : texts.portrait,
    LABEL_STYLES.black,
  );

  // Returning here means that a commercial rule on such a channel is not shown.
  if (channel.type === 'AC') {
    add(viewer.isHolder, texts.addedHiRes, LABEL_STYLES.pink);
    return chips;
  }
  add(viewer.isHolder, texts.added, LABEL_STYLES.blue);
  const rule = channel.commercial_rule && COMMERCIAL_RULES[channel.commercial_rule];
  if (rule) add(true, texts[rule], LABEL_STYLES.white);
  return chips;
}
