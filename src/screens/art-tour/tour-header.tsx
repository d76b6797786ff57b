import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import type { TourWork } from '@/models/art-tour-params';
import { NavigationService } from '@/routes/navigation-service';
import { setArtTourMuted } from '@/store/art-tour';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { toHashtag } from '@/strings/words';
import { BASE_COLORS } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { BackButton } from './back-button';
import { Fading } from './fading';
import { HEADER_HEIGHT, SHADOW, SIDE } from './layout';

interface TourHeaderProps {
  work: TourWork;
  tag?: string;
  title?: string;
  /** Hides everything except the back button. */
  isBare: boolean;
}

export function TourHeader({ work: { channel }, tag, title, isBare }: TourHeaderProps) {
  const { top, left, right } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const isMuted = useAppSelector(({ artTour }) => artTour.muted);
  const { mute, unmute } = translate('controls');

  const openChannel = () =>
    channel &&
    NavigationService.push(channel.type === 'CT' ? 'Catalog' : 'Devozor', {
      data: channel,
      origin: ANALYTICS_ORIGINS.ART_TOUR_TITLE,
      closeButton: true,
    });
  const shownTitle = title || channel?.name;

  return (
    <View style={[styles.header, { marginTop: top, marginLeft: left, marginRight: right }]}>
      <BackButton style={styles.back} />
      <Fading isGone={isBare} style={styles.controls}>
        <View style={styles.middle}>
          {channel?.type === 'AC' && <Text style={styles.label}>{translate('screensNames').artcast}</Text>}
          {tag ? (
            <ScreenTitle numberOfLines={1} style={styles.tag}>
              {toHashtag(tag)}
            </ScreenTitle>
          ) : (
            <PressableOpacity disabled={Boolean(title) || !channel} onPress={openChannel}>
              <ScreenTitle numberOfLines={1} style={styles.title}>
                {shownTitle}
              </ScreenTitle>
            </PressableOpacity>
          )}
        </View>
        <PressableOpacity
          aria-label={isMuted ? unmute : mute}
          hitSlop={10}
          onPress={() => dispatch(setArtTourMuted(!isMuted))}
        >
          <Icon
            name={isMuted ? 'volume-x' : 'volume-2'}
            size={28}
            color={BASE_COLORS.whiteText}
            style={SHADOW}
          />
        </PressableOpacity>
      </Fading>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIDE,
    paddingHorizontal: SIDE,
  },
  back: { marginLeft: -hs(10) },
  controls: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SIDE },
  middle: { flex: 1, alignItems: 'center' },
  label: {
    paddingHorizontal: hs(6),
    borderRadius: 2,
    overflow: 'hidden',
    fontFamily: FONTS.bold,
    fontSize: 9,
    textTransform: 'uppercase',
    color: BASE_COLORS.whiteText,
    backgroundColor: BASE_COLORS.black,
  },
  title: {
    fontFamily: FONTS.medium,
    fontSize: vs(18),
    textAlign: 'center',
    color: BASE_COLORS.whiteText,
    // A larger radius would be cut off at the edges of the line.
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 4,
  },
  tag: {
    paddingVertical: vs(6),
    paddingHorizontal: hs(14),
    borderRadius: vs(16),
    overflow: 'hidden',
    fontFamily: FONTS.medium,
    fontSize: vs(17),
    color: BASE_COLORS.whiteText,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
