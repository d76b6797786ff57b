import type { ReactNode } from 'react';
import { type ImageSourcePropType, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { BottomWindow } from '@/components/sheets/bottom-modals/bottom-window';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

const TOP_MARGIN = 20;

interface DocumentWindowProps {
  isOpen: boolean;
  onClose: () => void;
  /** Read out when it opens. */
  title: string;
  /** Beside the close button. */
  header: ReactNode;
  /** Between the header and the scrolling content. */
  heading?: ReactNode;
  /** Visible behind the translucent sheet. */
  picture?: ImageSourcePropType;
  children: ReactNode;
}

/** A sheet with a document about a work, such as its certificate. */
export function DocumentWindow({
  isOpen,
  onClose,
  title,
  header,
  heading,
  picture,
  children,
}: DocumentWindowProps) {
  const [styles, , colors] = useStyles(createStyles);
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const maxHeight =
    width > MAX_SCREEN_WIDTH ? height / 1.4 : height - insets.top - TOP_MARGIN - insets.bottom;

  return (
    <BottomWindow
      isOpen={isOpen}
      onClose={onClose}
      onBackdropPress={onClose}
      title={title}
      style={styles.screen}
    >
      {picture && (
        <View style={styles.behind}>
          <Picture source={picture} contentFit="cover" style={styles.picture} />
        </View>
      )}
      <View style={[styles.sheet, { maxHeight, marginBottom: insets.bottom || 10 }]}>
        <View style={styles.header}>
          {header}
          <PressableOpacity
            aria-label={translate('buttons').close}
            hitSlop={10}
            onPress={onClose}
            style={styles.close}
          >
            <Icon name="x" size={26} color={colors.dark} />
          </PressableOpacity>
        </View>
        {heading}
        <ScrollView style={styles.scroller} contentContainerStyle={styles.body}>
          {children}
        </ScrollView>
      </View>
    </BottomWindow>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { alignItems: 'center', paddingHorizontal: 10 },
    behind: {
      position: 'absolute',
      inset: 0,
      backgroundColor: colors.blackBackground,
      pointerEvents: 'none',
    },
    picture: { width: '100%', height: '100%', opacity: 0.5 },
    sheet: {
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      borderRadius: 15,
      overflow: 'hidden',
      backgroundColor: colors.extraBackground,
    },
    header: { flexDirection: 'row', alignItems: 'center', minHeight: 62, paddingHorizontal: 20 },
    close: { position: 'absolute', right: 16 },
    scroller: { flexGrow: 0 },
    body: { paddingHorizontal: 20, paddingBottom: 20 },
  });
