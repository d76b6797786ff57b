/*
 * Lays optional marks over a playing work, and renders the sheet in which people switch them on.
 * The sheet's check rows write to one state object, which the layer reads to show the logo, the
 * names and the code, and these three appear in full screen only. Preview marks and the offer
 * depend on the work and its channel instead, and show outside full screen too. In full screen the
 * layer is placed by `placeWhole`; otherwise it fills its parent and fades with the player's
 * sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { latePart } from '@/components/basics/late-part';
import { Text } from '@/components/basics/text/text';
import { CheckRow } from '@/components/forms/form/check-row';
import { AdaptedModal } from '@/components/sheets/bottom-modals/adapted-modal';
import { getURL } from '@/environment/environment';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { deviceType } from '@/platform/device';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

import { placeWhole, scaleOnDesktop } from './place';
import { PreviewMarks } from './preview-marks';

/**
 * Imported dynamically, so that the module isn't evaluated together with this one. The component
 * is rendered only once the code is switched on in full screen.
 */
const ArtworkCode = latePart(async () => (await import('./artwork-code')).ArtworkCode);

/** The length of the offer with its margins, as a multiple of its font size. */
const OFFER_LENGTH = 33;

interface VideoPreviewProps {
  artwork: Artwork;
  /** The channel that the work plays from. */
  channel?: Channel | null;
  isFullScreen: boolean;
  /** Width divided by height, as the work is shown. */
  aspectRatio: number;
  /** How far the player's sheet is open, from 0 to 1. */
  animationNode?: SharedValue<number>;
  /** Whether the sheet of options is open. */
  isOpen: boolean;
  onClose: () => void;
}

/** Shown over a work in full screen, as people have chosen: our logo, the work's names, and a code for its page. */
export function VideoPreview({
  artwork,
  channel,
  isFullScreen,
  aspectRatio,
  animationNode,
  isOpen,
  onClose,
}: VideoPreviewProps) {
  const screen = useSafeAreaFrame();
  // All three start switched off. The choice lasts as long as this component stays mounted, so
  // closing the options or changing `isFullScreen` keeps it.
  const [shown, setShown] = useState({ logo: false, code: false, names: false });
  const texts = translate('videoPlayer');
  // Enlarging needs both conditions: on other devices, or outside full screen, sizes keep their
  // base values, such as 14 for the names.
  const scale = isFullScreen && deviceType === 'Desktop' ? scaleOnDesktop(screen, aspectRatio) : 1;
  const place = placeWhole(screen, aspectRatio);
  // Width that the offer must fit in. At scale 1, a width of 396 gives a font size of 396 / 33 =
  // 12, while 660 would give 20 and is held at 14.
  const offerWidth = isFullScreen ? place.width : screen.width;
  const isPreview = Boolean(artwork.preview_wm);
  // With a channel the link leads to the channel's page and names the work in the query; without
  // one it leads to the work's own page. The same string goes into the code and is read out as its
  // label.
  const link = channel
    ? `${getURL()}/channel/${channel.url_name}?artworkId=${artwork.id}`
    : `${getURL()}/artwork/${artwork.id}`;

  // As an animated style, the opacity follows the sheet without a React render for each frame.
  // Half open gives 0.5; without a node the layer is fully visible.
  const opening = useAnimatedStyle(() => ({ opacity: animationNode ? animationNode.get() : 1 }));
  const nameSize = { fontSize: 14 * scale, lineHeight: 19 * scale };
  // Copies the other two choices, because the setter replaces the whole object.
  const option = (name: keyof typeof shown, label: string) => (
    <CheckRow
      label={label}
      isChecked={shown[name]}
      onPress={() => setShown({ ...shown, [name]: !shown[name] })}
    />
  );

  // Among preview works, the offer is left out for channels of type 'AC'. With no channel the type
  // is undefined, so the offer shows.
  return (
    <>
      <Animated.View style={[styles.layer, isFullScreen ? place : [styles.inPlace, opening]]}>
        {isPreview && <PreviewMarks scale={scale} />}
        {isFullScreen && shown.logo && (
          <View style={styles.logo}>
            <Icon name="orvo-full-logo" size={18 * scale} color={BASE_COLORS.whiteText} />
          </View>
        )}
        {isFullScreen && (shown.names || shown.code) && (
          <View style={styles.foot}>
            {shown.names && (
              <View style={styles.names}>
                <Text numberOfLines={1} style={[styles.text, nameSize]}>
                  {artwork.artist.display_name}
                </Text>
                <Text numberOfLines={1} style={[styles.text, styles.title, nameSize]}>
                  {artwork.title}
                </Text>
              </View>
            )}
            {shown.code && (
              <View role="img" aria-label={link} style={[styles.code, { width: 60 * scale }]}>
                <Text numberOfLines={1} style={[styles.caption, { fontSize: 8 * scale }]}>
                  {texts.artworkInfo}
                </Text>
                <View style={[styles.square, { height: 60 * scale }]}>
                  <ArtworkCode link={link} size={50 * scale} />
                </View>
              </View>
            )}
          </View>
        )}
        {isPreview && channel?.type !== 'AC' && (
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
            style={[styles.text, styles.offer, { fontSize: Math.min(14 * scale, offerWidth / OFFER_LENGTH) }]}
          >
            {texts.previewWatermarkDiscoverCT}
          </Text>
        )}
      </Animated.View>
      <AdaptedModal
        isOpen={isOpen}
        onClose={onClose}
        applyText={translate('buttons').close}
        supportedOrientations={['portrait', 'landscape']}
      >
        {option('logo', texts.showLogo)}
        {option('code', texts.showQRCode)}
        {option('names', texts.ShowName)}
      </AdaptedModal>
    </>
  );
}

/**
 * The automatic left margin of `code` keeps it at the right edge even when the names are off and
 * it is the only child of `foot`.
 */
const styles = StyleSheet.create({
  // Taps go through to the player below.
  layer: { position: 'absolute', justifyContent: 'flex-end', pointerEvents: 'none' },
  inPlace: { inset: 0 },
  logo: { position: 'absolute', top: 18, left: 18 },
  foot: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginHorizontal: 18,
    marginBottom: 10,
  },
  names: { maxWidth: '70%' },
  // Keeps the text readable over bright works.
  text: {
    fontFamily: FONTS.medium,
    color: BASE_COLORS.whiteText,
    textShadowColor: BASE_COLORS.shadowColor,
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 4,
  },
  title: { fontFamily: FONTS.lightItalic },
  code: { marginLeft: 'auto' },
  caption: {
    fontFamily: FONTS.medium,
    textAlign: 'center',
    color: BASE_COLORS.whiteText,
    backgroundColor: BASE_COLORS.blackBackground,
    opacity: 0.6,
  },
  square: { alignItems: 'center', justifyContent: 'center', backgroundColor: BASE_COLORS.whiteBackground },
  offer: { marginHorizontal: 20, marginBottom: 4, textAlign: 'center' },
});
