import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { createDrag, unlessDragged } from '@/components/basics/pressable-opacity/drag-or-press';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { pushNotificationHandler } from '@/messaging/notices/notice-taps';
import type { PushMessage } from '@/models/push-message';
import { announceShown } from '@/platform/screen-reader';
import { TopLayer } from '@/platform/top-layer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showNextNotification } from '@/store/notification';
import { store } from '@/store/store';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, MAX_CARD_WIDTH, vs } from '@/theme/metrics';

import { CloseCross } from './close-cross';

const SLIDE = { duration: 450, reduceMotion: ReduceMotion.System };
const SHOWN_FOR = 5000;
const REST_MARGIN = 10;
/** How far to swipe to dismiss the notification, as a fraction of the window's height. */
const SWIPE_AWAY = 0.025;

/**
 * Shows notifications that arrive while the app is open. Only a completed slide-out takes the next one from the
 * queue; a closed or tapped notification stays the current one, off screen, until another arrives.
 */
export function NotificationToast() {
  const notice = useAppSelector((state) => state.notification.currentNotification);
  const queue = useAppSelector((state) => state.notification.queue);
  const dispatch = useAppDispatch();
  const [styles, accentColor, colors] = useStyles(createStyles);
  const frame = useSafeAreaFrame();
  const rest = useSafeAreaInsets().top + REST_MARGIN;
  const away = -frame.height;
  const [opening, setOpening] = useState<PushMessage>();
  const [closed, setClosed] = useState<PushMessage>();
  const top = useSharedValue(away);

  const takeNext = () => {
    // Slides also end while the app is busy: two may have ended for the same notification.
    if (store.getState().notification.currentNotification === notice) dispatch(showNextNotification());
  };
  const slideAway = (then: () => void) =>
    withTiming(away, SLIDE, (hasEnded) => {
      'worklet';
      if (hasEnded) scheduleOnRN(then);
    });
  // The reading time isn't motion: it also applies with reduced motion.
  const slideAwayIn = (time: number) => withDelay(time, slideAway(takeNext), ReduceMotion.Never);

  useEffect(() => {
    if (!notice) return;
    const slideAwayLater = slideAwayIn(SHOWN_FOR - SLIDE.duration);
    top.set(withSequence(ReduceMotion.Never, withTiming(rest, SLIDE), slideAwayLater));
    announceShown([notice.title, notice.subTitle].filter(Boolean).join('. '));
    // Restarts for another notification only, not when the window is resized.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [notice]);
  useEffect(() => {
    if (!queue.length) return;
    if (top.get() === away) takeNext();
    else top.set(slideAway(takeNext));
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [queue]);

  const drag = createDrag()
    .onChange(({ changeY }) => {
      const next = top.get() + changeY;
      if (next < rest) top.set(next);
    })
    .onEnd(({ translationY }) =>
      top.set(-translationY >= frame.height * SWIPE_AWAY ? slideAway(takeNext) : slideAwayIn(SHOWN_FOR)),
    );
  const place = useAnimatedStyle(() => ({ top: top.get() }));

  if (!notice || notice === closed) return null;
  const isOpening = notice === opening;
  const leave = () => {
    // Another may have arrived during the slide.
    if (store.getState().notification.queue.length) takeNext();
    else setClosed(notice);
  };
  const close = () => top.set(slideAway(leave));
  const open = async () => {
    setOpening(notice);
    await pushNotificationHandler(notice);
    setOpening((current) => (current === notice ? undefined : current));
    if (store.getState().notification.currentNotification === notice) close();
  };

  return (
    <TopLayer>
      <GestureDetector gesture={drag}>
        <Animated.View
          role="alert"
          style={[styles.card, { width: Math.min(frame.width, MAX_CARD_WIDTH) - hs(20) }, place]}
        >
          <PressableOpacity
            style={styles.row}
            onPress={() => unlessDragged(open)}
            disabled={isOpening}
            withDebounce
          >
            <View style={[styles.logo, { backgroundColor: accentColor }]}>
              <Icon name="orvo-logo" size={vs(40)} color={colors.whiteText} />
              {isOpening && (
                <View style={styles.shade}>
                  <Loader size={hs(60)} loaderColor={colors.whiteText} />
                </View>
              )}
            </View>
            <View style={styles.texts}>
              {notice.title ? <Text style={styles.title}>{notice.title}</Text> : null}
              {notice.subTitle ? (
                <Text style={styles.subtitle} numberOfLines={3}>
                  {notice.subTitle}
                </Text>
              ) : null}
            </View>
          </PressableOpacity>
          <CloseCross onPress={close} disabled={isOpening} />
        </Animated.View>
      </GestureDetector>
    </TopLayer>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    card: {
      position: 'absolute',
      alignSelf: 'center',
      borderRadius: 10,
      backgroundColor: isDarkTheme ? colors.componentBackground : colors.background,
      shadowColor: colors.componentShadow,
      shadowOpacity: 0.6,
      shadowRadius: 4,
      shadowOffset: { width: 0, height: 2 },
      elevation: 2,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(15),
      padding: hs(12),
      paddingRight: hs(40),
    },
    logo: {
      alignItems: 'center',
      justifyContent: 'center',
      width: hs(73),
      height: hs(73),
      borderRadius: hs(16),
      overflow: 'hidden',
    },
    shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
    texts: { flex: 1, gap: vs(4) },
    title: { fontFamily: FONTS.bold, fontSize: vs(18), color: colors.text },
    subtitle: { fontFamily: FONTS.book, fontSize: vs(15), color: colors.text },
  });
