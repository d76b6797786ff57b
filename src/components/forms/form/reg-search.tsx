/*
 * Wraps RegInput as a controlled search field: the text lives in the parent, and both typing and
 * clearing go through `onChangeText`. The clear icon is there only while there is text.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { SEARCH_SUBMIT, type TextInputHandle } from '@/components/basics/text/text-input';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

import { RegInput, type RegInputProps } from './reg-input';

interface RegSearchProps extends RegInputProps {
  value: string;
  onChangeText: (text: string) => void;
}

/** Search field above a list of choices. */
export function RegSearch({ value, onChangeText, ...rest }: RegSearchProps) {
  const input = useRef<TextInputHandle>(null);
  // Focus goes back to the input after clearing, so that a new search can be typed without another
  // tap. The field itself empties only when the parent passes the new `value`.
  const clear = () => {
    onChangeText('');
    input.current?.focus();
  };
  // `rest` is spread last, so a caller's props win over the defaults set here.
  return (
    <RegInput
      ref={input}
      label={translate('screens').search.searchTitle}
      value={value}
      onChangeText={onChangeText}
      onPress={clear}
      icon={value ? <Icon name="x-circle" size={22} color={BASE_COLORS.grey} /> : undefined}
      iconLabel={translate('controls').clearText}
      submitBehavior={SEARCH_SUBMIT}
      autoCorrect={false}
      labelStyle={styles.font}
      style={styles.font}
      borderColor={BASE_COLORS.mutedSilver}
      activeBorderColor={BASE_COLORS.mutedSilver}
      activeBorderHeight={1}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({ font: { fontFamily: FONTS.book } });
