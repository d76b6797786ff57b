/*
 * Draws a square preview of a work and decides what a press does with it. A normal press opens the
 * work along with its list, a press in the playback queue expands the player, and a long press
 * outside the queue opens the work's menu. The menu's open state is local to each thumbnail.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { openArtwork } from '@/components/cards/artwork-card/open-artwork';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { AWPopup } from '@/components/menus/artwork-popup/artwork-popup';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import { showShortToast } from '@/platform/short-toast';
import { useAppDispatch } from '@/store/hooks';
import { setCollapsed } from '@/store/video-player';
import { translate } from '@/strings/translate';
import { listed } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getArtworkImage, isProcessing } from '@/view-models/artwork-media';

import { CARD_SIZE } from './card-strip';

interface ArtworkThumbnailProps {
  data: Artwork;
  /** The list that contains it. */
  artworks: Artwork[];
  /**
   * Also changes behaviour: the playback queue's value switches the press action and turns off the
   * long press.
   */
  context?: string;
  /** For analytics. */
  origin?: string;
}

/** A work as a small square. Those of the player's queue open the player. */
export function ArtworkThumbnail({ data, artworks, context, origin }: ArtworkThumbnailProps) {
  const [styles] = useStyles(createStyles);
  const dispatch = useAppDispatch();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const { title, artist, thumbnail_path, filename, status, restricted } = data;
  // Tells the image helper whether the file is a zip archive; without a filename the optional call
  // passes undefined.
  const image = getArtworkImage(thumbnail_path, filename?.endsWith('.zip'), status);
  const isInQueue = context === APP_CONTEXTS.MY_AREA.MY_AREA_PLAYBACK_QUEUE;
  // Serves both to open the menu on a long press and to close it from the popup.
  const toggleMenu = () => setIsMenuOpen(!isMenuOpen);

  const open = () => {
    // Checked first, so a work that is still processing shows a toast in the queue as well and
    // opens nothing.
    if (isProcessing(status)) return showShortToast(translate('alerts').processingArtwork);
    // Un-collapsing is all that happens here: the pressed work isn't passed on, so this doesn't
    // select it for playing.
    if (isInQueue) dispatch(setCollapsed(false));
    else openArtwork(data, { artworks, context, origin });
  };

  return (
    <>
      <PressableOpacity
        aria-label={listed(title, artist.display_name)}
        activeOpacity={0.8}
        onPress={open}
        onLongPress={isInQueue ? undefined : toggleMenu}
      >
        <View style={styles.frame}>
          <Picture source={image} recyclingKey={String(data.id)} contentFit="cover" style={styles.picture} />
          <SensitiveContent source={image} contentRestricted={restricted} previewOnly />
        </View>
      </PressableOpacity>
      <AWPopup isOpen={isMenuOpen} onClose={toggleMenu} awInfo={data} context={context} />
    </>
  );
}

/**
 * The frame clips its content, which rounds the corners of the picture and of the
 * sensitive-content layer alike. The picture's background colour fills the square until an image
 * covers it.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    frame: { borderRadius: 5, overflow: 'hidden' },
    picture: { width: CARD_SIZE, height: CARD_SIZE, backgroundColor: colors.previewBackground },
  });
