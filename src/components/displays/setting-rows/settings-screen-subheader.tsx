/*
 * Draws a bar with a back button, a title and, on request, a switch. The back button goes straight
 * to the navigation service, while the switch only reports to the owner, which keeps its value.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Switcher } from '@/components/controls/switcher/switcher';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/**
 * Fixed, so a title of two lines doesn't push the screen's content down. The back button of 44
 * leaves 22 above and below.
 */
const SUBHEADER_HEIGHT = 88;

interface SettingsScreenSubheaderProps {
  title: string;
  /** Adds a switch that turns everything on the screen on or off. */
  switcher?: boolean;
  switcherValue?: boolean;
  /**
   * Takes no value, so the owner has to derive the new state from the `switcherValue` it passed.
   */
  onSwitcherPress?: () => void;
}

/** Title of a settings screen of older players, below the remote's header. */
export function SettingsScreenSubheader({
  title,
  switcher = false,
  switcherValue,
  onSwitcherPress,
}: SettingsScreenSubheaderProps) {
  const [styles, , colors] = useStyles(createStyles);
  return (
    <View style={styles.bar}>
      <PressableOpacity
        aria-label={translate('buttons').back}
        onPress={NavigationService.back}
        style={styles.back}
      >
        <Icon name="chevron-left" size={30} color={colors.icon} />
      </PressableOpacity>
      <ScreenTitle numberOfLines={2} style={styles.title}>
        {title}
      </ScreenTitle>
      {switcher && <Switcher value={switcherValue} onChange={onSwitcherPress} aria-label={title} />}
    </View>
  );
}

/**
 * Later siblings are painted over earlier ones, so without `zIndex` the content below would cover
 * the bar's shadow. The back button is round because its radius of 22 is half its side.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    bar: {
      zIndex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 14,
      height: SUBHEADER_HEIGHT,
      paddingHorizontal: 20,
      backgroundColor: colors.extraBackground,
      boxShadow: '0px 3px 8px rgba(0, 0, 0, 0.2)',
    },
    back: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 44,
      height: 44,
      borderRadius: 22,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorColor,
    },
    title: { flex: 1, fontFamily: FONTS.bold, fontSize: 24, color: colors.title },
  });
