import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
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
import { createDrag, unlessDragged } from '@/components/basics/pressable-opacity/drag-or-press';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { CloseCross } from '@/components/messages/close-cross';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { announceShown } from '@/platform/screen-reader';
import { TopLayer } from '@/platform/top-layer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { showNextToast } from '@/store/toast';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, isAndroid, MAX_CARD_WIDTH, SAVE_BUTTON_HEIGHT, vs } from '@/theme/metrics';

import { pressToast } from './press-toast';

const SLIDE_MS = 350;
const SLIDE = { duration: SLIDE_MS, reduceMotion: ReduceMotion.System };
const APPEARANCE_TIME = 5000;
const REST_MARGIN = 25;
/** How far to swipe to dismiss the toast, as a fraction of the window's height. */
const SWIPE_AWAY = 0.025;

interface ToastProps {
  /** A second copy inside a modal sheet, for Android, where the sheet covers the root's copy. */
  isDuplicate?: boolean;
  androidBottomIndent?: number;
}

/** Shows the first entry of the toast queue; a newer entry replaces it. */
export function Toast({ isDuplicate = false, androidBottomIndent = 0 }: ToastProps) {
  const toast = useAppSelector((state) => state.toast.currentToast);
  const queue = useAppSelector((state) => state.toast.queue);
  const dispatch = useAppDispatch();
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { height } = useDebouncedWindowDimensions();
  const frame = useSafeAreaFrame();
  const insets = useSafeAreaInsets();

  const rest = insets.bottom + REST_MARGIN + (toast?.isAboveSaveBar ? SAVE_BUTTON_HEIGHT : 0);
  const offset = useSharedValue(-height);
  const isFromTop = Boolean(toast?.isAppearFromTop);

  const takeNext = () => {
    // Slides also end while the app is busy: two may have ended for the same entry.
    if (store.getState().toast.currentToast === toast) dispatch(showNextToast());
  };
  /** `whenCut`: take the next entry even if another animation interrupts the slide. */
  const slideOut = (takesNext: boolean, whenCut = false) =>
    withTiming(-height, SLIDE, (hasEnded) => {
      'worklet';
      if (takesNext && (hasEnded || whenCut)) scheduleOnRN(takeNext);
    });
  const appear = () => {
    const slideIn = withTiming(rest, SLIDE);
    if (toast?.disableAutoHide) return slideIn;
    const reading = Math.max(0, (toast?.appearanceTime ?? APPEARANCE_TIME) - SLIDE_MS);
    // The reading time isn't motion: it also applies with reduced motion.
    const hideLater = withDelay(reading, slideOut(!isDuplicate), ReduceMotion.Never);
    return withSequence(ReduceMotion.Never, slideIn, hideLater);
  };
  const hide = () => offset.set(slideOut(true, true));

  useEffect(() => {
    if (!toast) return;
    offset.set(appear());
    if (!isDuplicate) announceShown([toast.text, toast.actionText].filter(Boolean).join('. '));
    // Restarts for another entry only, not after a resize or a change of theme.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [toast]);
  useEffect(() => {
    if (queue.length) offset.set(slideOut(!isDuplicate));
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [queue]);

  const drag = createDrag()
    .onChange(({ changeY }) => {
      const next = offset.get() + (isFromTop ? changeY : -changeY);
      if (next < (isFromTop ? insets.top : rest)) offset.set(next);
    })
    .onEnd(({ translationY }) => {
      const limit = height * SWIPE_AWAY;
      const isSentAway = isFromTop ? translationY <= limit : translationY >= limit;
      offset.set(isSentAway ? slideOut(true) : appear());
    });
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: isFromTop ? offset.get() : -offset.get() - androidBottomIndent }],
  }));

  if (!toast || (isDuplicate && !isAndroid)) return null;
  const press = (isActionLine: boolean) =>
    unlessDragged(() => {
      hide();
      pressToast(toast, isActionLine);
    });
  const card = (
    <GestureDetector gesture={drag}>
      <Animated.View
        role="status"
        style={[
          styles.card,
          { width: Math.min(frame.width - hs(20), MAX_CARD_WIDTH) },
          isFromTop ? styles.fromTop : styles.fromBottom,
          !toast.unlimitedHeight && styles.fixedHeight,
          place,
        ]}
      >
        {/* For touch only: the action line and the cross do the same for keyboards and screen readers. */}
        <PressableOpacity
          role="none"
          style={styles.row}
          onPress={() => press(false)}
          disabled={toast.disabledAction}
        >
          {toast.image && (
            <PressableOpacity role="none" onPress={() => press(false)} style={styles.circle}>
              <Image source={toast.image} accessibilityIgnoresInvertColors style={styles.picture} />
            </PressableOpacity>
          )}
          {toast.icon && (
            <View style={[styles.circle, { backgroundColor: toast.iconBackground ?? accentColor }]}>
              <Icon name={toast.icon} size={vs(40)} color={toast.iconColor ?? colors.whiteText} />
            </View>
          )}
          <View style={styles.texts}>
            <Text
              style={styles.text}
              numberOfLines={toast.unlimitedHeight ? undefined : 3}
              adjustsFontSizeToFit={!toast.unlimitedHeight}
            >
              {toast.text}
            </Text>
            {toast.actionText ? (
              <PressableOpacity onPress={() => press(true)} disabled={toast.disabledAction}>
                <Text
                  style={[styles.action, toast.disabledAction && styles.disabledAction]}
                  numberOfLines={1}
                >
                  {toast.actionText}
                </Text>
              </PressableOpacity>
            ) : null}
          </View>
        </PressableOpacity>
        <CloseCross onPress={hide} />
      </Animated.View>
    </GestureDetector>
  );
  return isDuplicate ? card : <TopLayer>{card}</TopLayer>;
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    card: {
      position: 'absolute',
      alignSelf: 'center',
      paddingVertical: vs(20),
      paddingLeft: hs(20),
      paddingRight: hs(30),
      borderRadius: 10,
      backgroundColor: isDarkTheme ? colors.componentBackground : colors.background,
      boxShadow: `0 2px 4px ${colors.componentShadow}99`,
    },
    fromTop: { top: 0 },
    fromBottom: { bottom: 0 },
    fixedHeight: { height: vs(120) },
    row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: vs(60),
      height: vs(60),
      marginRight: hs(18),
      borderRadius: vs(30),
      overflow: 'hidden',
    },
    picture: { width: '100%', height: '100%' },
    texts: { flex: 1 },
    text: {
      marginBottom: vs(5),
      fontFamily: FONTS.bold,
      fontSize: vs(21),
      color: isDarkTheme ? colors.text : colors.taupeGrey,
    },
    action: { fontFamily: FONTS.medium, fontSize: vs(16), color: colors.accentColor },
    disabledAction: { color: colors.dark, opacity: 0.5 },
  });
