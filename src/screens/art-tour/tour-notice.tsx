/*
 * Picks the one line of text that explains why a work or film can't be seen now, and draws it as a
 * bar. `useNotice` combines the work's status, the screen capture state and the video player's
 * state in the store into a text or undefined. `TourNotice` draws whatever text it gets, so its
 * caller decides whether the bar appears and makes room for it.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { MarqueeText } from '@/components/basics/marquee-text';
import { Text } from '@/components/basics/text/text';
import type { TourWork } from '@/models/art-tour-params';
import { useIsCaptured } from '@/platform/screen-capture';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { vs } from '@/theme/metrics';
import { isProcessing, isVideoInArtTour } from '@/view-models/artwork-media';

import { NOTICE_HEIGHT } from './layout';

/**
 * The marquee's time grows with the text, so long notices aren't rushed: 40 letters get 12,000 ms.
 */
const MS_PER_LETTER = 300;

/** The reason why the work isn't available yet or films don't play, if there is one to show. */
export function useNotice(work: TourWork) {
  const isCaptured = useIsCaptured();
  const { castingPlaceholder, playbackPlaceholder } = translate('artTour');
  return useAppSelector(({ videoPlayer }) => {
    // The checks run in order of priority: a work in processing shows its status even while
    // something is cast or playing.
    if (work.status && isProcessing(work.status)) return translate('labels').awStatuses[work.status];
    const { airplayConnected, googleCastConnected, currentArtwork, paused } = videoPlayer;
    const isOnTv = airplayConnected && !isCaptured && !googleCastConnected;
    // Pictures get no casting notice; for them the check below still applies.
    if (isOnTv && isVideoInArtTour(work)) return castingPlaceholder;
    // This depends on the player alone, whichever work it has loaded: a paused player gives no
    // notice.
    return currentArtwork && !paused ? playbackPlaceholder : undefined;
  });
}

export function TourNotice({ text }: { text: string }) {
  return (
    <View style={styles.notice}>
      <Icon name="info" size={vs(22)} color={BASE_COLORS.whiteText} />
      <View style={styles.line}>
        <MarqueeText duration={MS_PER_LETTER * text.length}>
          <Text role="status" numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        </MarqueeText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    height: NOTICE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  line: { flex: 1 },
  text: { fontFamily: FONTS.book, fontSize: vs(14), color: BASE_COLORS.whiteText },
});
