import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

const HINT_MS = 10_000;

interface LinkButtonProps {
  link: string;
  style?: StyleProp<ViewStyle>;
}

/** Opens the website of a web-based work. The text hides after a while; the next press only shows it again. */
export function LinkButton({ link, style }: LinkButtonProps) {
  const [styles] = useStyles(createStyles);
  const [isHintShown, setIsHintShown] = useState(true);
  const hint = translate('artworkPage').awPreviewLink;

  useEffect(() => {
    if (!isHintShown) return;
    const timer = setTimeout(() => setIsHintShown(false), HINT_MS);
    return () => clearTimeout(timer);
  }, [isHintShown]);

  const press = () => {
    if (isHintShown) NavigationService.navigate('InnerBrowser', { url: link });
    else setIsHintShown(true);
  };
  return (
    <PressableOpacity aria-label={hint} hitSlop={10} onPress={press} style={[styles.button, style]}>
      <Icon name="eye" size={24} color="#4e4e4e" />
      {isHintShown && <Text style={styles.hint}>{hint}</Text>}
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: {
      position: 'absolute',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      paddingVertical: 4,
      paddingHorizontal: 8,
      borderRadius: 6,
      backgroundColor: colors.background,
      boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.3)',
    },
    hint: { fontFamily: FONTS.medium, fontSize: 13, color: colors.text },
  });
