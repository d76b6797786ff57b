import { StyleSheet, View } from 'react-native';

import { SubmitButton } from '@/components/controls/submit-button';
import type { TourWork } from '@/models/art-tour-params';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { ART_TOUR_BAR_HEIGHT, hs, vs } from '@/theme/metrics';

import { Fading } from './fading';
import { SIDE } from './layout';
import { playOnDisplay } from './tour-actions';

/** The button that plays the work on a display. Shorter beside the in-app player, and hidden while that is wide. */
export function PlayBar({ work }: { work: TourWork }) {
  const hasPlayer = useAppSelector(({ videoPlayer }) => Boolean(videoPlayer.currentArtwork));
  const isPlayerWide = useAppSelector(({ videoPlayer }) => videoPlayer.isRowWide);
  return (
    <View style={[styles.bar, hasPlayer && styles.besidePlayer]}>
      <Fading isGone={hasPlayer && isPlayerWide}>
        <SubmitButton
          title={translate('buttons').sendToScreen}
          icon="send-to-screen"
          iconSize={vs(26)}
          onPress={() => playOnDisplay(work)}
          style={hasPlayer ? styles.shortButton : styles.button}
          titleStyle={styles.text}
        />
      </Fading>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: ART_TOUR_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  button: { width: hs(334) },
  // The player covers the right half.
  besidePlayer: { alignItems: 'flex-start', paddingLeft: SIDE / 2 },
  shortButton: { width: hs(190), paddingHorizontal: 0 },
  text: { textTransform: 'none' },
});
