/*
 * Draws a centred title with a cross at the right, inside a safe area that pads the top and both
 * sides. What closing means is up to the owner: the cross and useCross receive the same
 * onExitPress, and nothing here navigates.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { useCross } from '@/hooks/use-cross';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface FormModalHeaderProps {
  /**
   * Without it the title element is still rendered, empty; the fixed row height keeps the cross in
   * place.
   */
  title?: string;
  onExitPress: () => void;
}

/** The header of forms in a modal: a title and a close button. */
export function FormModalHeader({ title, onExitPress }: FormModalHeaderProps) {
  const [styles, accentColor] = useStyles(createStyles);
  useCross(onExitPress);

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.container}>
      <View style={styles.row}>
        <ScreenTitle numberOfLines={1} style={styles.title}>
          {title}
        </ScreenTitle>
        <PressableOpacity
          aria-label={translate('buttons.close')}
          hitSlop={10}
          onPress={onExitPress}
          style={styles.close}
        >
          <Icon name="x" size={28} color={accentColor} />
        </PressableOpacity>
      </View>
    </SafeAreaView>
  );
}

/**
 * The cross is absolute, so it doesn't push the title off-centre. It takes up 22 + 28 = 50 from
 * the right edge, and the padding of 66 leaves 16 between it and a long title.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    container: { paddingBottom: 10, backgroundColor: colors.background },
    row: { width: '100%', height: 50, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 66 },
    title: { fontFamily: FONTS.medium, fontSize: 18, color: colors.text },
    close: { position: 'absolute', right: 22 },
  });
