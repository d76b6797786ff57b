/*
 * Draws a round heart button that shows whether the work is saved and toggles that on a press. The
 * saved state isn't kept here but read by the work's id, so buttons for the same work agree. A
 * press either asks the person to sign in or hands the work to the action that saves or removes
 * it.
 */
import { StyleSheet } from 'react-native';

import { toggleSavedArtwork } from '@/actions/own-lists/save-artwork';
import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { AnimatedFavoriteIcon } from '@/components/basics/animated-favorite-icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { useIsSaved } from '@/hooks/use-is-saved';
import { WISHLIST_ORIGINS } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';

interface WishlistButtonProps {
  artwork: Artwork;
  isUserAuthorized?: boolean;
  /** The toast after saving has no link. */
  isDisabledNavAction?: boolean;
}

/** Button on a work's picture that saves or unsaves it. Not shown on the person's own works. */
export function WishlistButton({
  artwork,
  isUserAuthorized = true,
  isDisabledNavAction = false,
}: WishlistButtonProps) {
  const [styles] = useStyles(createStyles);
  const isSaved = useIsSaved(artwork.id);
  const isOwn = useAppSelector(({ userData }) => userData.id === artwork.uploader.user_id);
  // Has to stay below the hooks: a reused row can switch between one's own work and another's, and
  // React needs the same hooks on each render.
  if (isOwn) return null;

  const { saveArtwork, removeFromFavorites } = translate('actionButtons');
  const toggle = () => {
    if (!isUserAuthorized) return showNeedToLoginAlert();
    // Not awaited; the icon and the label change when useIsSaved gives a new value.
    void toggleSavedArtwork(artwork, WISHLIST_ORIGINS.WISHLIST_ITEM_CTA, isDisabledNavAction);
  };
  return (
    <PressableOpacity
      aria-label={`${isSaved ? removeFromFavorites : saveArtwork}: ${artwork.title}`}
      onPress={toggle}
      style={[styles.button, isSaved && styles.saved]}
    >
      {/* Lists reuse their rows: another work's state must not look like a press. */}
      <AnimatedFavoriteIcon key={artwork.id} isFavorite={isSaved} activeColor={BASE_COLORS.whiteText} />
    </PressableOpacity>
  );
}

/**
 * A radius of 22 on a 44 by 44 box makes a circle. The saved style changes only the background, so
 * it has to come after the button style in the array to win.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: {
      position: 'absolute',
      right: 10,
      bottom: 10,
      alignItems: 'center',
      justifyContent: 'center',
      width: 44,
      height: 44,
      borderRadius: 22,
      backgroundColor: colors.semiTransparent,
    },
    saved: { backgroundColor: colors.accentColor },
  });
