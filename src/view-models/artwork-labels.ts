/*
 * Builds the chips laid over a work from its record and the viewer's relation to it. They are
 * returned in the order they are pushed, so moving a line moves a chip on the screen. Visibility,
 * the featured mark, token ties and the portrait turn come first, and a short list ends there. The
 * full list goes on with hiding, upload state, the viewer's ties to the work, and sale.
 */
import type { Artwork } from '@/models/artwork';
import { isAdmin, isCurator } from '@/models/roles';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

import { isFree } from './artwork-actions';
import { LABEL_STYLES, visibilityChip, type LabelChip, type Viewer } from './label-chip';

const ETHER = { iconName: 'Ether', iconColor: BASE_COLORS.whiteText } as const;

/**
 * Each tie to the token adds its own chip, so a creator who is also the owner gets two. The bare
 * chip appears only when there is no tie; a work without `nft_data` gets nothing.
 */
function nftChips({ entity_type, nft_data }: Artwork): LabelChip[] {
  if (entity_type !== 'nft' || !nft_data) return [];
  const { nft, following, creator, owner } = translate('labels');
  const chips: LabelChip[] = [];
  if (nft_data.is_following) chips.push({ text: nft, additionalText: following, style: LABEL_STYLES.grey });
  if (nft_data.is_creator)
    chips.push({ text: nft, additionalText: creator, icon: ETHER, style: LABEL_STYLES.black });
  if (nft_data.is_owner)
    chips.push({ text: nft, additionalText: owner, icon: ETHER, style: LABEL_STYLES.black });
  return chips.length ? chips : [{ text: nft, icon: ETHER, style: LABEL_STYLES.black }];
}

function portraitText({ display_guidelines: guidelines }: Artwork): string | undefined {
  if (!guidelines?.portrait_mode) return undefined;
  const { portrait, portrait90CCW, portrait90CW, portrait180 } = translate('labels');
  // Submodes count from 1: 3 picks index 2, the clockwise text. A submode of 0 or none gives index
  // -1, hence undefined, which `add` drops.
  return [portrait, portrait90CCW, portrait90CW, portrait180][(guidelines.portrait_submode ?? 0) - 1];
}

/**
 * The chips of a work for the person who looks at it; `short` leaves out those on its status for them.
 * `showHiddenLabel` marks hidden works of others.
 */
export function getArtworkLabels(
  artwork: Artwork,
  viewer: Viewer,
  showHiddenLabel = false,
  short = false,
): LabelChip[] {
  const texts = translate('labels');
  const isStaff = isAdmin(viewer.role_id) || isCurator(viewer.role_id);
  // The check on `id` keeps a visitor without one from matching a work without an uploader, as
  // undefined equals undefined.
  const isUploader = Boolean(viewer.id) && viewer.id === artwork.uploader?.user_id;
  const isOwner = Boolean(viewer.id) && viewer.id === artwork.user_id;

  const chips: LabelChip[] = [];
  const add = (condition: unknown, text: string | undefined, style: LabelChip['style']) => {
    if (condition && text) chips.push({ text, style });
  };

  if (isStaff || isUploader) chips.push(visibilityChip(artwork.visible, texts));
  add((isStaff || isUploader) && artwork.featured, texts.featured, LABEL_STYLES.lightGreen);
  chips.push(...nftChips(artwork));
  add(true, portraitText(artwork), LABEL_STYLES.white);
  if (short) return chips;

  // Staff already learn of the hiding from the visibility chip. An owner is told in either case,
  // others only with `showHiddenLabel`.
  const isHidden = !artwork.visible && !isStaff;
  add(isHidden && isOwner, texts.hidden, LABEL_STYLES.red);
  add(isHidden && !isOwner && showHiddenLabel, texts.hiddenByCreator, LABEL_STYLES.red);
  add(isUploader && artwork.status, artwork.status && texts.awStatuses[artwork.status], LABEL_STYLES.black);
  add(viewer.isHolder, texts.favorites, LABEL_STYLES.yellow);
  add(artwork.is_accepted, texts.transfered, LABEL_STYLES.white);
  add(artwork.is_consignee, texts.consignee, LABEL_STYLES.white);
  add(!isUploader && artwork.is_added, texts.added, LABEL_STYLES.blue);
  add(artwork.is_loaned || artwork.is_rented, texts.loaned, LABEL_STYLES.blue);
  add(artwork.is_purchased || artwork.purchased_date, texts.purchased, LABEL_STYLES.green);
  // The null check keeps a work with neither count from passing as sold out. The comparison is
  // strict: 0 of 0 is sold out, 10 against "10" is not.
  const isSoldOut = artwork.total_copies != null && artwork.total_copies === artwork.purchased_copies;
  add(isSoldOut, texts.soldOut, LABEL_STYLES.black);
  add(isFree(artwork), texts.free, LABEL_STYLES.green);
  return chips;
}
