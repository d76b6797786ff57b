import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { Icon } from '@/components/icon/icon';
import { PressableOpacity } from '@/components/pressable-opacity/pressable-opacity';
import { Text } from '@/components/text/text';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showNextToast } from '@/store/toast';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, MAX_CARD_WIDTH, vs } from '@/theme/metrics';

import { pressToast } from './press-toast';

const SLIDE = 350;
const APPEARANCE_TIME = 5000;
const REST_MARGIN = 25;
/** The part of the window's height that a swipe must cover to send the toast away. */
const SWIPE_AWAY = 0.025;

interface ToastProps {
  /** A second copy inside a modal sheet: the root's copy takes the next entry, not this one. */
  isDuplicate?: boolean;
  androidBottomIndent?: number;
}

/** Shows the first entry of the toast queue; a newer one pushes it out. */
export function Toast({ isDuplicate = false, androidBottomIndent = 0 }: ToastProps) {
  const toast = useAppSelector((state) => state.toast.currentToast);
  const queue = useAppSelector((state) => state.toast.queue);
  const dispatch = useAppDispatch();
  const [styles, accentColor, colors, isDarkTheme] = useStyles(createStyles);
  const { height } = useDebouncedWindowDimensions();
  const frame = useSafeAreaFrame();
  const insets = useSafeAreaInsets();
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const rest = insets.bottom + REST_MARGIN;
  const offset = useSharedValue(-height);

  const takeNext = () => void dispatch(showNextToast());
  const slideIn = () => offset.set(withTiming(rest, { duration: SLIDE }));
  /** `whenCut`: the next entry follows even when another movement cuts the slide short. */
  const slideOut = (takesNext: boolean, whenCut = false) => {
    clearTimeout(hideTimer.current);
    offset.set(
      withTiming(-height, { duration: SLIDE }, (finished) => {
        'worklet';
        if (takesNext && (finished || whenCut)) scheduleOnRN(takeNext);
      }),
    );
  };
  const startHideTimer = () => {
    clearTimeout(hideTimer.current);
    if (toast?.disableAutoHide) return;
    hideTimer.current = setTimeout(() => slideOut(!isDuplicate), toast?.appearanceTime ?? APPEARANCE_TIME);
  };

  useEffect(() => {
    if (!toast) return;
    startHideTimer();
    slideIn();
    // Only another entry starts anew; a turned window or a new theme does not.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [toast]);
  useEffect(() => {
    if (queue.length) slideOut(!isDuplicate);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [queue]);
  useEffect(() => () => clearTimeout(hideTimer.current), []);

  const isFromTop = Boolean(toast?.isAppearFromTop);
  const drag = Gesture.Pan()
    .runOnJS(true)
    .onChange(({ changeY }) => {
      const next = offset.get() + (isFromTop ? changeY : -changeY);
      if (next < (isFromTop ? insets.top : rest)) offset.set(next);
    })
    .onEnd(({ translationY }) => {
      const limit = height * SWIPE_AWAY;
      if (isFromTop ? translationY <= limit : translationY >= limit) return slideOut(true);
      startHideTimer();
      slideIn();
    });
  const place = useAnimatedStyle(() =>
    isFromTop ? { top: offset.get() } : { bottom: offset.get() + androidBottomIndent },
  );

  if (!toast) return null;
  const press = (isActionLine: boolean) => () => {
    slideOut(true, true);
    pressToast(toast, isActionLine);
  };
  const isFree = toast.unlimitedHeight;

  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        style={[
          styles.card,
          { width: Math.min(frame.width - hs(20), MAX_CARD_WIDTH) },
          !isFree && styles.fixedHeight,
          place,
        ]}
        role="status"
      >
        <PressableOpacity style={styles.row} onPress={press(false)} disabled={toast.disabledAction}>
          {toast.image && (
            <PressableOpacity onPress={press(false)} style={styles.circle}>
              <Image source={toast.image} style={styles.picture} />
            </PressableOpacity>
          )}
          {toast.icon && (
            <View style={[styles.circle, { backgroundColor: toast.iconBackground ?? accentColor }]}>
              <Icon name={toast.icon} size={vs(40)} color={toast.iconColor ?? colors.whiteText} />
            </View>
          )}
          <View style={styles.texts}>
            <Text
              style={[styles.text, { color: isDarkTheme ? colors.text : colors.taupeGrey }]}
              numberOfLines={isFree ? undefined : 3}
              adjustsFontSizeToFit={!isFree}
            >
              {toast.text}
            </Text>
            {toast.actionText ? (
              <PressableOpacity
                onPress={press(true)}
                disabled={toast.disabledAction}
                accessibilityRole="button"
                accessibilityLabel={toast.actionText}
              >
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
        <PressableOpacity
          style={styles.close}
          hitSlop={10}
          onPress={() => slideOut(true, true)}
          accessibilityRole="button"
          accessibilityLabel={translate('buttons').close}
        >
          <Icon name="x" size={vs(20)} color={colors.text} />
        </PressableOpacity>
      </Animated.View>
    </GestureDetector>
  );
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
      shadowColor: colors.componentShadow,
      shadowOpacity: 0.6,
      shadowRadius: 4,
      shadowOffset: { width: 0, height: 2 },
      elevation: 2,
    },
    fixedHeight: { height: vs(120) },
    row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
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
    text: { marginBottom: vs(5), fontFamily: 'CentraNo2-Bold', fontSize: vs(21) },
    action: { fontFamily: 'CentraNo2-Medium', fontSize: vs(16), color: colors.accentColor },
    disabledAction: { color: colors.dark, opacity: 0.5 },
    close: { position: 'absolute', top: vs(10), right: vs(10) },
  });
