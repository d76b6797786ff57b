import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { ChoiceShield } from '@/components/basics/choice-shield';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { PagerDots } from '@/components/lists/pager/pager-dots';
import { AppleLikeModal } from '@/components/sheets/bottom-modals/apple-like-modal';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface PaginationButtonProps {
  text: string;
  onPress: () => void;
  black?: boolean;
  disabled?: boolean;
}

function PaginationButton({ text, onPress, black = false, disabled = false }: PaginationButtonProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity
      aria-label={text}
      onPress={onPress}
      disabled={disabled}
      hitSlop={10}
      style={disabled && styles.disabled}
    >
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.buttonText, black && styles.blackText]}>
        {text}
      </Text>
    </PressableOpacity>
  );
}

interface PagedSheetProps {
  isOpen?: boolean;
  page: number;
  pageCount: number;
  onPrevious: () => void;
  nextText: string;
  onNext: () => void;
  onClose: () => void;
  isFullHeight?: boolean;
  children: ReactNode;
}

/** A sheet of pages for new people. Only its own buttons close it. */
export function PagedSheet({
  isOpen = true,
  page,
  pageCount,
  onPrevious,
  nextText,
  onNext,
  onClose,
  isFullHeight = false,
  children,
}: PagedSheetProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const texts = translate('getStartedModal');
  return (
    <AppleLikeModal
      isOpen={isOpen}
      onWayBack={onClose}
      label={texts.getStartedWithOrvo}
      contentContainerStyle={isFullHeight && styles.fullHeight}
    >
      <View style={styles.header}>
        <Icon name="for-you" size={22} color={accentColor} />
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {texts.getStartedWithOrvo}
        </Text>
        <PressableOpacity aria-label={translate('buttons').close} hitSlop={12} onPress={onClose}>
          <Icon name="x" size={26} color={colors.icon} />
        </PressableOpacity>
      </View>
      {children}
      <View style={styles.footer}>
        <View style={styles.side}>
          {pageCount > 1 && (
            <PaginationButton text={texts.previous} onPress={onPrevious} disabled={page === 0} />
          )}
        </View>
        <PagerDots count={pageCount} page={page} color={accentColor} otherColor={colors.easyGrey} />
        <View style={[styles.side, styles.right]}>
          <PaginationButton text={nextText} onPress={onNext} black />
          {/* On the last page the button closes the sheet. */}
          <ChoiceShield choice={nextText} />
        </View>
      </View>
    </AppleLikeModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    fullHeight: { flexGrow: 1 },
    header: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 60, paddingHorizontal: 20 },
    title: { flex: 1, fontFamily: FONTS.bold, fontSize: 17, color: colors.title },
    footer: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 64, paddingHorizontal: 20 },
    side: { flex: 1, alignItems: 'flex-start' },
    right: { alignItems: 'flex-end' },
    buttonText: {
      fontFamily: FONTS.bold,
      fontSize: 15,
      textTransform: 'uppercase',
      color: colors.dark,
    },
    blackText: { color: colors.title },
    disabled: { opacity: 0.35 },
  });
