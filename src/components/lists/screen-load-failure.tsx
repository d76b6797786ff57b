import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { useFailedLoad } from '@/hooks/use-failed-load';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

interface ScreenLoadFailureProps {
  /** The reason, if more is known than that loading failed. */
  text?: string;
  onRetry: () => void;
  /** For use below a header, which has a back button already. */
  isPartOfScreen?: boolean;
}

/** Replaces a screen whose code or content failed to load, or that crashed. */
export function ScreenLoadFailure({ text, onRetry, isPartOfScreen = false }: ScreenLoadFailureProps) {
  const [styles] = useStyles(createStyles);
  const reason = useFailedLoad(onRetry);
  return (
    <View style={styles.screen}>
      <Text style={styles.text}>{text ?? reason}</Text>
      <SubmitButton title={translate('buttons').tryAgain} onPress={onRetry} style={styles.button} />
      {!isPartOfScreen && NavigationService.getNavigator()?.canGoBack() && (
        <SubmitButton
          title={translate('buttons').back}
          onPress={NavigationService.back}
          style={styles.button}
        />
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: vs(16),
      padding: 28,
      backgroundColor: colors.background,
    },
    text: { fontFamily: FONTS.book, fontSize: vs(17), textAlign: 'center', color: colors.inverse },
    button: { alignSelf: 'stretch', maxWidth: 440, width: '100%', marginHorizontal: 'auto' },
  });
