/*
 * Draws the strip with the work on the player: an arrow back to the controls, the picture with a
 * sound badge, the running names, and a button for details. `useNowPlaying` supplies the work, and
 * a loader stands in until there is one. Pressing the middle calls `onScrollToNowDisplaying`. The
 * details sheet works on its own copy of the work, so it doesn't change when the player moves on.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { MarqueeText } from '@/components/basics/marquee-text';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { selectPlayerSettings } from '@/store/display-settings-selectors';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { BOTTOM_CONTROLS_HEIGHT } from '../../remote-controls/layout';
import { InfoPopup } from '../info-popup/info-popup';
import { selectPreview } from '../playing';
import { WorkPicture } from '../work-picture';
import { useNowPlaying } from './use-now-playing';

interface NowPlayingProps {
  /**
   * Attached to the view around the picture and its badge, so the owner can measure where the
   * picture is. It is unset while the loader is shown.
   */
  pictureRef: Ref<View>;
  onScrollToNowDisplaying: () => void;
  openControls: () => void;
}

/** What the player shows; takes the place of the small buttons. */
export function NowPlaying({ pictureRef, onScrollToNowDisplaying, openControls }: NowPlayingProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const work = useNowPlaying();
  // The selector returns a boolean, so changes inside the preview cause no render here, only its
  // start and end.
  const isPreview = useAppSelector((state) => selectPreview(state) !== null);
  // Either sign is enough: a volume of exactly 0 or the mute flag. If the settings are missing,
  // both are undefined and the badge shows sound.
  const isMute = useAppSelector((state) => {
    const { Volume, VolumeMute } = selectPlayerSettings(state)?.Appearance ?? {};
    return Volume === 0 || VolumeMute === true;
  });
  // The sheet keeps the work that it was opened for.
  const [told, setTold] = useState(work);
  const [isInfoOpen, setIsInfoOpen] = useState(false);

  // Has to stay below all hooks, as React needs the same hooks in every render. The loader gets
  // the height of the row as its size.
  if (!work) return <Loader size={BOTTOM_CONTROLS_HEIGHT} />;

  // `told` is undefined if there was no work at mount and the sheet hasn't been opened since. Once
  // it was opened for work 5 and the player goes on to 6, the sheet still tells of 5, and
  // `isCurrent` becomes false because 5 is not 6.
  const shown = told ?? work;
  const texts = translate('screens.remote');
  // Players report null for missing fields.
  const name = work.name ?? '';
  // Must be a string, as the lengths set the duration of the marquee: 10 letters of artist and 14
  // of name give 150 * 24 = 3600. Both are also its key, so a new work starts the text afresh.
  const artist = work.artist ?? '';
  // Copies the work before opening; otherwise the sheet would show the one it was last opened for.
  const openInfo = () => {
    setTold(work);
    setIsInfoOpen(true);
  };
  return (
    <View style={styles.row}>
      <PressableOpacity
        aria-label={translate('controls').showControls}
        onPress={openControls}
        style={styles.arrow}
      >
        <Icon name="chevron-left" size={26} color={colors.icon} />
      </PressableOpacity>
      <PressableOpacity onPress={onScrollToNowDisplaying} style={styles.work}>
        <View ref={pictureRef}>
          <WorkPicture thumb={work.thumb} style={styles.picture} />
          <View style={styles.badge}>
            <Icon name={isMute ? 'volume-x' : 'volume-2'} size={12} color={colors.grey} />
          </View>
        </View>
        <View style={styles.texts}>
          <View style={styles.state}>
            <Icon name="play" size={12} color={accentColor} />
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.stateText}>
              {`${texts.nowDisplaying} ${isPreview ? `${translate('videoPlayer').preview} ${texts.fromDiscover}` : ''}`}
            </Text>
          </View>
          <MarqueeText key={`${artist} ${name}`} duration={150 * (artist.length + name.length)}>
            <Text numberOfLines={1} style={styles.names}>
              <Text style={styles.artist}>{artist}</Text>
              {`, ${name}`}
            </Text>
          </MarqueeText>
        </View>
      </PressableOpacity>
      <PressableOpacity
        aria-label={`${translate('controls').more}: ${name}`}
        onPress={openInfo}
        style={styles.arrow}
      >
        <Icon name="more-horizontal" size={28} color={colors.icon} />
      </PressableOpacity>
      <InfoPopup
        isOpen={isInfoOpen}
        onClose={() => setIsInfoOpen(false)}
        awInfo={{ ...shown, isCurrent: shown.id === work.id }}
      />
    </View>
  );
}

/**
 * The badge hangs over the lower right corner of the picture through its negative offsets, so the
 * picture's parent must not clip.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', height: BOTTOM_CONTROLS_HEIGHT },
    arrow: { justifyContent: 'center', height: BOTTOM_CONTROLS_HEIGHT, paddingHorizontal: 8 },
    work: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
    picture: { width: 88, height: 44, borderRadius: 7, backgroundColor: colors.imageBackground },
    badge: {
      position: 'absolute',
      right: -6,
      bottom: -4,
      alignItems: 'center',
      justifyContent: 'center',
      width: 20,
      height: 20,
      borderRadius: 10,
      backgroundColor: colors.whiteBackground,
    },
    texts: { flex: 1 },
    state: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    stateText: { flexShrink: 1, fontFamily: FONTS.bold, fontSize: 13, color: colors.accentColor },
    names: { fontFamily: FONTS.bookItalic, fontSize: 14, color: colors.text },
    artist: { fontFamily: FONTS.bold, fontStyle: 'normal' },
  });
