import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegInput, type RegInputProps } from '@/components/forms/form/reg-input';
import { translate } from '@/strings/translate';
import { hs } from '@/theme/metrics';

export const SHORTEST_PRESET_NAME = 3;

/** The name of a preset. Only shows the error for a short name; the form's save has to refuse it. */
export function RemoteScheduleNameInput({ value = '', ...field }: RegInputProps) {
  const [isTold, setIsTold] = useState(false);
  return (
    <View style={styles.row}>
      <RegInput
        {...field}
        value={value}
        label={translate('titles').name}
        autoCapitalize="none"
        autoCorrect={false}
        error={isTold ? translate('errors').nameIsNotValid : ''}
        onFocus={() => setIsTold(false)}
        onBlur={() => setIsTold(value.length < SHORTEST_PRESET_NAME)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: hs(20) } });
