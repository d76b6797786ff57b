/*
 * Shows the playing time as text and as a slider, without any state of its own. Grabs, moves and
 * releases first report a use, then go to `seek`, and the new position comes back through the
 * props.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { Slider } from '@/platform/slider';
import { secondsToText } from '@/strings/seconds-to-text';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';
import { BASE_COLORS } from '@/theme/colors';

interface PreviewTimeProps {
  /** Both in seconds. */
  position: number;
  /**
   * Zero until the film has loaded. The slider's value is capped at it: position 6.2 with duration
   * 6 puts the slider at 6, while the text is made from 6.2.
   */
  duration: number;
  seek: { grab: () => void; move: (position: number) => void; release: (position: number) => void };
  /** Called at each use, to keep the controls visible. */
  onUse: () => void;
}

/** The film's position and duration, with a slider for seeking. */
export function PreviewTime({ position, duration, seek, onUse }: PreviewTimeProps) {
  const { accentColor, colors } = useAppearance();
  // Also given to the slider as its value text, so the spoken and the visible time agree.
  const time = `${secondsToText(position)} / ${secondsToText(duration)}`;
  return (
    <View style={styles.block}>
      <Text style={styles.time}>{time}</Text>
      <Slider
        value={Math.min(position, duration)}
        maximum={duration}
        color={accentColor}
        restColor={colors.menuSeparator}
        label={translate('controls').position}
        valueText={time}
        claimsTouch
        onGrab={() => {
          onUse();
          seek.grab();
        }}
        onMove={(to) => {
          onUse();
          seek.move(to);
        }}
        onRelease={(to) => {
          onUse();
          seek.release(to);
        }}
        style={styles.slider}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flex: 1 },
  time: {
    position: 'absolute',
    top: -6,
    left: 0,
    fontFamily: FONTS.medium,
    fontSize: 13,
    color: BASE_COLORS.whiteText,
  },
  slider: { width: '100%' },
});
