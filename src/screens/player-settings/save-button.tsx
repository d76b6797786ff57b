import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { useFormEdge } from '@/components/forms/form/use-form-edge';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { SAVE_BUTTON_HEIGHT } from '@/theme/metrics';

/** With the largest letters. */
export const SCROLL_HINT_HEIGHT = 75;

const SPRING = { duration: 250, dampingRatio: 1 };

interface SaveButtonProps {
  onSave: () => void;
  /** A save is running. */
  loading: boolean;
  /** There are unsaved edits. */
  show: boolean;
  /** Also asks for the lock code if only content is locked. */
  content?: boolean;
  /** False if content is saved instead of a setting. */
  setting?: boolean;
  /** Shows a hint that the list continues below, which needs a `HintShield` in the list. */
  isScrollHintShow?: boolean;
  /** Doesn't capitalise the text. */
  isPlain?: boolean;
}

/** Save bar of the settings screens of older players; slides in while there are unsaved edits. */
export function SaveButton({
  onSave,
  loading,
  show,
  content,
  setting = true,
  isScrollHintShow = false,
  isPlain = false,
}: SaveButtonProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { keyboard, inset } = useFormEdge();
  const bottom = keyboard + inset;
  const { saveSettings } = translate('screens.remote.settingsScreen');
  const isUp = show || loading;
  const rise = useSharedValue(0);

  useEffect(() => {
    rise.set(withSpring(isUp ? 1 : 0, SPRING));
  }, [isUp, rise]);

  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - rise.get()) * (SAVE_BUTTON_HEIGHT + bottom) }],
  }));

  return (
    <>
      {isScrollHintShow && (
        <View style={styles.hint}>
          {/* Fades out the last row above the hint. */}
          <LinearGradient colors={[`${colors.background}00`, colors.background]} style={styles.fadeOut} />
          <Text style={styles.hintText}>{translate('placeholders').hint}</Text>
          <Icon name="chevron-down" size={30} color={accentColor} />
        </View>
      )}
      <Animated.View style={[styles.place, { bottom }, position]}>
        {isUp && (
          <RemoteLockTouchable
            setting={setting}
            content={content}
            aria-label={saveSettings}
            onPress={onSave}
            style={styles.bar}
          >
            {loading ? (
              <Loader size={SAVE_BUTTON_HEIGHT} loaderColor={colors.whiteText} />
            ) : (
              <Text style={[styles.text, !isPlain && styles.capitals]}>{saveSettings}</Text>
            )}
          </RemoteLockTouchable>
        )}
      </Animated.View>
    </>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    place: { position: 'absolute', left: 0, right: 0, height: SAVE_BUTTON_HEIGHT },
    bar: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.accentColor },
    text: {
      fontFamily: FONTS.bold,
      fontSize: 18,
      color: colors.whiteText,
    },
    capitals: { textTransform: 'uppercase' },
    hint: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      alignItems: 'center',
      paddingBottom: 20,
      pointerEvents: 'none',
      backgroundColor: colors.background,
    },
    fadeOut: { position: 'absolute', right: 0, bottom: '100%', left: 0, height: 40 },
    hintText: { fontFamily: FONTS.bold, fontSize: 16, color: colors.accentColor },
  });
