/*
 * Shows an artcast as a cover with optional labels, actions and a play button, above its name,
 * work count and curator. `formatChannel` prepares the displayed values, while navigation and the
 * actions receive the raw channel. The cover and the texts below it open the same page, and a long
 * press on the cover toggles the actions popup. The small size keeps only the cover and that
 * popup.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CardActions } from '@/components/card-actions/card-actions';
import { PressableOpacity } from '@/components/pressable-opacity/pressable-opacity';
import { Text } from '@/components/text/text';
import type { Channel } from '@/models/channel';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';
import { formatChannel } from '@/view-models/channel';

import { type CardSize, getAspectRatio, TEXT_HEIGHT, TEXT_MARGIN } from './card-sizes';
import { ChannelLabels } from './channel-labels';
import { CoverMosaic } from './cover-mosaic';
import { PlayOnButton } from './play-on-button';
import { useCardWidth } from './use-card-width';

export interface ArtcastCardProps {
  data: Channel;
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  /** Marks hidden channels. */
  showHiddenLabel?: boolean;
  /** For analytics. */
  origin?: string;
  /** The label of the way back. */
  from?: string;
  /**
   * Sets the width and the cover's aspect ratio, and decides whether the details are shown.
   */
  size?: CardSize;
  isUserAuthorized?: boolean;
  /**
   * Applied after the computed width, so a width given here wins.
   */
  containerStyles?: StyleProp<ViewStyle>;
  imagesContainerStyles?: StyleProp<ViewStyle>;
}

/** An artcast in a carousel or a grid. */
export function ArtcastCard({
  data,
  context,
  showHiddenLabel,
  origin,
  from,
  size = 'large',
  isUserAuthorized = true,
  containerStyles,
  imagesContainerStyles,
}: ArtcastCardProps) {
  const [styles] = useStyles(createStyles);
  const width = useCardWidth(size);
  // Kept here rather than in `CardActions`, because the long press on the cover must toggle it as
  // well.
  const [isPopupOpen, setIsPopupOpen] = useState(false);

  // A small card has no visible actions button, so the long press is its way to the popup.
  const isSmall = size === 'small';
  const { name, curator, labels, numberOfArtworks, coverImages } = formatChannel(
    data,
    showHiddenLabel,
    context,
  );
  // Either source is enough: a channel without a total but with two loaded works still counts as
  // having some. Without works, there is no play button.
  const hasArtworks = Boolean(data.total_artworks || data.artworks?.length);
  const togglePopup = () => setIsPopupOpen(!isPopupOpen);
  // Shared by the cover and the texts, so that both lead to the same page with the same params.
  const open = () => NavigationService.push('Devozor', { data, from, context, origin });

  // The inner View wraps the cover and its overlays but not the texts. The cover's label carries
  // name and curator, since the text area is hidden from screen readers. A missing work count is
  // shown as 0.
  return (
    <View style={[{ width }, containerStyles]}>
      <View>
        <PressableOpacity
          aria-label={`${name}, ${translate('subtitles').by} ${curator}`}
          activeOpacity={0.8}
          onPress={open}
          onLongPress={togglePopup}
          style={[styles.images, { aspectRatio: getAspectRatio(size) }, imagesContainerStyles]}
        >
          <CoverMosaic images={coverImages} />
        </PressableOpacity>
        {!isSmall && <ChannelLabels data={labels} />}
        <CardActions
          chInfo={data}
          isChannel
          context={context}
          isOpen={isPopupOpen}
          togglePopup={togglePopup}
          isUserAuthorized={isUserAuthorized}
          isButtonVisible={!isSmall}
        />
        {!isSmall && hasArtworks && (
          <PlayOnButton contentId={data.id} origin={origin} isUserAuthorized={isUserAuthorized} />
        )}
      </View>
      {!isSmall && (
        // For the finger only: the picture does the same and can be heard.
        <PressableOpacity
          role="none"
          accessible={false}
          tabIndex={-1}
          activeOpacity={0.8}
          onPress={open}
          style={styles.texts}
        >
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <View style={styles.details}>
            <Text
              style={[styles.detail, styles.counter]}
              numberOfLines={1}
            >{`${numberOfArtworks ?? 0} ${translate('subtitles').artworks}`}</Text>
            <View style={styles.dot} />
            <Text style={[styles.detail, styles.curator]} numberOfLines={1}>
              {`${translate('subtitles').by} ${curator}`}
            </Text>
          </View>
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * In the details line only the curator may shrink, so a long name is cut off while the work count
 * stays whole. The text block has a fixed height, which keeps cards in a row equally tall whatever
 * their texts.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    images: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.componentBackground },
    texts: { height: TEXT_HEIGHT, marginTop: TEXT_MARGIN },
    name: { fontFamily: 'CentraNo2-Bold', fontSize: vs(18), color: colors.title },
    details: { flexDirection: 'row', alignItems: 'center' },
    detail: { fontFamily: 'CentraNo2-Book', fontSize: vs(16), color: colors.subtitle },
    counter: { flexShrink: 0 },
    curator: { flexShrink: 1 },
    dot: {
      width: 3,
      height: 3,
      marginHorizontal: hs(5),
      borderRadius: 1.5,
      backgroundColor: colors.subtitle,
    },
  });
