/*
 * Draws a display as a square card that opens its remote when pressed. The card compares its id
 * with the current display in the store, and the answer decides whether it may show the playing
 * artwork. That picture is drawn twice, blurred across the whole card and sharp inside a small
 * drawn screen on a stand. Without a picture the small screen holds the icon of the device, or a
 * loader while the artwork is loading.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { openDisplayRemote } from '@/actions/displays/open-display-remote';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useIsDisplayOnline } from '@/hooks/use-is-display-online';
import { usePlayingArtwork } from '@/hooks/use-playing-artwork';
import type { DisplayDevice } from '@/models/display';
import { detectTVType, getDeviceIcon } from '@/models/display-platforms';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';
import { getArtworkImage } from '@/view-models/artwork-media';

import { getGen2TVAppName } from './gen2-tv-app-name';

/** One of the user's displays; the current one shows what it plays. */
export function DisplayCard({ data }: { data: DisplayDevice }) {
  const { id, platform } = data;
  const { width: windowWidth } = useWindowDimensions();
  // Up to MAX_SCREEN_WIDTH one and a half cards share the window less 40: a window of 400 gives
  // (400 - 40) / 1.5 = 240. A wider window gets cards of the fixed size MAX_SCREEN_WIDTH. The
  // height is the same number.
  const width = windowWidth > MAX_SCREEN_WIDTH ? MAX_SCREEN_WIDTH : (windowWidth - 40) / 1.5;
  const isTvApp = detectTVType(platform).isNewTVPlatform;
  // Returns a boolean, so this selector causes a render only when the card becomes the current one
  // or stops being it.
  const isCurrent = useAppSelector(({ remote }) => remote.current.id === id);
  const isOnline = useIsDisplayOnline(data);
  const { artwork, isLoading } = usePlayingArtwork(isCurrent);
  const name = isTvApp ? getGen2TVAppName(data.name, id) : data.name;
  const { deviceOnline, deviceOffline } = translate('placeholders');
  // Stays undefined for a display that is neither a TV app nor the current one; the label and the
  // head of the card then leave the state out.
  const state = isTvApp || isCurrent ? (isOnline ? deviceOnline : deviceOffline) : undefined;
  // Tests isCurrent again, so a card that isn't current never shows an artwork, whatever the hook
  // returns.
  const picture = isCurrent && artwork ? getArtworkImage(artwork.thumbnail) : undefined;

  // The blurred picture and the veil come first, so that the head, the screen and the name are
  // painted over them. The veil has a color only over a picture. In the label, filter drops a
  // missing state, which leaves the name without a trailing comma.
  return (
    <PressableOpacity
      aria-label={[name, state].filter(Boolean).join(', ')}
      activeOpacity={0.8}
      onPress={() => openDisplayRemote(data)}
      style={[styles.card, { width, height: width }]}
    >
      {picture && <Picture source={picture} blurRadius={20} style={StyleSheet.absoluteFill} />}
      <View style={[StyleSheet.absoluteFill, picture !== undefined && styles.veil]} />
      <View style={styles.head}>
        <Icon name={getDeviceIcon(platform, true)} size={28} color={BASE_COLORS.whiteText} />
        {state && (
          <View style={styles.state}>
            <Icon name="info-Inverse" size={10} color={isOnline ? BASE_COLORS.green : BASE_COLORS.red} />
            <Text style={styles.stateText}>{state}</Text>
          </View>
        )}
      </View>
      <View style={styles.screen}>
        <View style={styles.frame}>
          {picture && <Picture source={picture} style={StyleSheet.absoluteFill} />}
          {!picture && !isLoading && (
            <Icon name={getDeviceIcon(platform)} size={36} color={BASE_COLORS.whiteText} />
          )}
          {isLoading && <Loader size="medium" />}
        </View>
        <View style={styles.stand} />
      </View>
      <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {name}
      </Text>
    </PressableOpacity>
  );
}

/**
 * These colors don't depend on the theme, so one sheet serves all cards. The hidden overflow clips
 * the blurred picture to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    padding: 14,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: BASE_COLORS.charcoalGray,
  },
  veil: { backgroundColor: BASE_COLORS.semiTransparent },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  state: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  stateText: { fontFamily: FONTS.medium, fontSize: 13, color: BASE_COLORS.whiteText },
  screen: { alignItems: 'center' },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    aspectRatio: 16 / 9,
    borderWidth: 2,
    borderColor: BASE_COLORS.displayImageBorder,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: BASE_COLORS.black,
  },
  stand: { width: '30%', height: 3.5, marginTop: 5, backgroundColor: BASE_COLORS.displayImageBorder },
  name: { fontFamily: FONTS.medium, fontSize: 16, color: BASE_COLORS.whiteText },
});
