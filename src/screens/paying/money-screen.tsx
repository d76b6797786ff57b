import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

interface MoneyScreenProps {
  header: ReactNode;
  /** Fixed at the lower edge. */
  footer?: ReactNode;
  /** Centres the content in the free height. */
  isCentred?: boolean;
  children: ReactNode;
}

export function MoneyScreen({ header, footer, isCentred = false, children }: MoneyScreenProps) {
  const [styles] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      {header}
      <ScrollView contentContainerStyle={[styles.content, isCentred && styles.centred]}>
        {children}
      </ScrollView>
      {footer && <View style={[styles.footer, { paddingBottom: bottom || 20 }]}>{footer}</View>}
    </View>
  );
}

const column = {
  width: '100%',
  maxWidth: MAX_SCREEN_WIDTH,
  alignSelf: 'center',
  paddingHorizontal: 20,
} as const;

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    content: { ...column, flexGrow: 1, gap: 20, paddingVertical: 20 },
    centred: { alignItems: 'center', justifyContent: 'center' },
    footer: { ...column, gap: 16 },
  });
