/*
 * Draws a bar 42 high below the top inset, with a centred title, a back button at the left and a
 * step counter at the right, and sets the status bar to suit the theme. Title and counter are
 * positioned absolutely, so neither moves when another part is absent. Going back is handled here
 * through NavigationService, so screens pass no handler.
 */
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface AuthHeaderProps {
  title?: string;
  /** Shows the title in the accent colour. */
  pinkTitle?: boolean;
  /** The current step, such as "2/4". */
  counter?: string;
  /**
   * Only an explicit false hides the button; the title stays centred without it.
   */
  backButton?: boolean;
  /**
   * Colours the bar alone: the inset above it and the status bar keep colors.background.
   */
  backgroundColor?: string;
}

/** The header of screens for people who are not signed in. */
export function AuthHeader({
  title,
  pinkTitle = false,
  counter,
  backButton = true,
  backgroundColor,
}: AuthHeaderProps) {
  const [styles, accentColor, colors, isDarkTheme] = useStyles(createStyles);
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.container, { paddingTop: top }]}>
      <StatusBar
        barStyle={isDarkTheme ? 'light-content' : 'dark-content'}
        backgroundColor={colors.background}
      />
      <View style={[styles.bar, backgroundColor ? { backgroundColor } : null]}>
        <View style={styles.titleBox}>
          {title ? (
            <ScreenTitle numberOfLines={1} style={[styles.title, pinkTitle && styles.pinkTitle]}>
              {title}
            </ScreenTitle>
          ) : null}
        </View>
        {backButton && (
          <PressableOpacity
            aria-label={translate('buttons.back')}
            onPress={() => NavigationService.back()}
            style={styles.back}
          >
            <Icon name="chevron-left" size={25} color={accentColor} />
          </PressableOpacity>
        )}
        {counter && <Text style={styles.counter}>{counter}</Text>}
      </View>
    </View>
  );
}

/**
 * The title box covers the whole bar but comes before the back button in the tree, so the button
 * lies on top and gets the touches. Its padding of 66 equals the button's width, which keeps a
 * long title from running under the chevron; change the two together.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    container: { minWidth: '100%', backgroundColor: colors.background },
    bar: { flexDirection: 'row', alignItems: 'center', height: 42, backgroundColor: colors.background },
    back: { justifyContent: 'center', width: 66, height: 42, paddingLeft: 18 },
    titleBox: {
      position: 'absolute',
      inset: 0,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 66,
    },
    title: { fontFamily: FONTS.medium, fontSize: 18, color: colors.text },
    pinkTitle: { color: colors.accentColor },
    counter: {
      position: 'absolute',
      right: 26,
      fontFamily: FONTS.medium,
      fontSize: 18,
      color: colors.accentColor,
    },
  });
