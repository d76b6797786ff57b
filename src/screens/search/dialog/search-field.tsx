import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { SEARCH_SUBMIT, TextInput, type TextInputHandle } from '@/components/basics/text/text-input';
import { moveCaretToEnd } from '@/platform/caret';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isIOS } from '@/theme/metrics';

/** Except on iOS, a field can't get the focus until its dialog has opened. */
const FOCUS_DELAY = isIOS ? 0 : 100;

interface SearchFieldProps {
  value: string;
  isPending: boolean;
  onChangeText: (text: string) => void;
  onClear: () => void;
  onSubmit?: () => void;
}

export function SearchField({ value, isPending, onChangeText, onClear, onSubmit }: SearchFieldProps) {
  const [styles, , colors] = useStyles(createStyles);
  const field = useRef<TextInputHandle>(null);
  const { searchPlaceholder } = translate('screens').search;
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const clear = () => {
    onClear();
    field.current?.focus();
  };
  return (
    <View style={styles.field}>
      <View style={styles.sign}>
        {isPending ? (
          <Loader size={34} loaderColor={colors.text} />
        ) : (
          <Icon name="search" size={20} color={colors.icon} />
        )}
      </View>
      <TextInput
        ref={field}
        aria-label={searchPlaceholder}
        placeholder={searchPlaceholder}
        placeholderTextColor={colors.inputPlaceholder}
        value={value}
        onChangeText={onChangeText}
        onFocus={() => !isIOS && value && moveCaretToEnd(field.current, value)}
        onSubmitEditing={onSubmit}
        submitBehavior={SEARCH_SUBMIT}
        autoCorrect={false}
        autoCapitalize="none"
        returnKeyType="search"
        style={styles.input}
      />
      {value !== '' && (
        <PressableOpacity aria-label={translate('controls').clearText} hitSlop={10} onPress={clear}>
          <Icon name="plus" size={28} color={colors.icon} style={styles.clear} />
        </PressableOpacity>
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 40,
      marginVertical: 10,
      marginHorizontal: 20,
      paddingHorizontal: 10,
      borderRadius: 10,
      backgroundColor: colors.searchInputBackground,
    },
    sign: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
    input: {
      flex: 1,
      minWidth: 0,
      height: 40,
      marginHorizontal: 8,
      padding: 0,
      fontFamily: FONTS.medium,
      fontSize: 16,
      color: colors.inputText,
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    clear: { transform: [{ rotate: '45deg' }] },
  });
