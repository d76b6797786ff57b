import { StyleSheet, View } from 'react-native';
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

import { useClearOrderToasts } from './use-clear-order-toasts';

interface GeneralHeaderProps {
  title?: string;
  /** Label of the back button; without it, only the close button is shown. */
  backTitle?: string;
  closeButton?: boolean;
}

/** Header of all payment screens. */
export function GeneralHeader({ title, backTitle, closeButton = false }: GeneralHeaderProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const { top } = useSafeAreaInsets();
  useClearOrderToasts();
  return (
    <View style={[styles.header, { paddingTop: top || 10 }]}>
      {/* Also goes back without a label. Hidden from screen readers then: the close button does the same. */}
      <PressableOpacity
        onPress={NavigationService.back}
        hitSlop={10}
        style={[styles.side, styles.back]}
        {...(!backTitle && { 'aria-hidden': true, tabIndex: -1 })}
      >
        {backTitle && (
          <>
            <Icon name="chevron-left" size={26} color={accentColor} />
            <Text style={styles.backTitle}>{backTitle}</Text>
          </>
        )}
      </PressableOpacity>
      {title && (
        <ScreenTitle numberOfLines={1} style={styles.title}>
          {title}
        </ScreenTitle>
      )}
      <View style={[styles.side, styles.end]}>
        {closeButton && (
          <PressableOpacity
            aria-label={translate('buttons').close}
            onPress={NavigationService.back}
            hitSlop={10}
          >
            <Icon name="x" size={26} color={accentColor} />
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 54,
      paddingHorizontal: 20,
      paddingBottom: 10,
      backgroundColor: colors.background,
    },
    side: { flex: 1, minHeight: 26 },
    end: { alignItems: 'flex-end' },
    back: { flexDirection: 'row', alignItems: 'center' },
    backTitle: { fontFamily: FONTS.medium, fontSize: 16, color: colors.accentColor },
    title: { fontFamily: FONTS.medium, fontSize: 18, color: colors.text },
  });
