import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { countries, toReadableCountry } from '@/models/countries';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

import { FieldButton } from './field-button';
import type { FieldLook } from './field-frame';
import { SearchSheet } from './search-sheet';

interface RegCountrySelectProps extends FieldLook {
  /** Called when a country is selected, not for the initial one. */
  onSelect: (country: string) => void;
  defaultCountry?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

const CHOICES = countries.map((country) => ({ id: country, text: toReadableCountry(country) }));

export function RegCountrySelect({
  onSelect,
  defaultCountry = countries[0],
  containerStyles,
  ...rest
}: RegCountrySelectProps) {
  const { accentColor, colors, isDarkTheme } = useAppearance();
  const [country, setCountry] = useState(defaultCountry);
  const [isOpen, setIsOpen] = useState(false);
  const texts = translate('screens').createAccount;

  return (
    <>
      <FieldButton
        label={texts.country}
        value={toReadableCountry(country)}
        onPress={() => setIsOpen(true)}
        icon={<Icon name="chevron-right" size={24} color={colors.icon} style={{ marginRight: -6 }} />}
        error={texts.countryDescription}
        errorColor={isDarkTheme ? colors.inputLabel : colors.inputActiveBorder}
        requiredMarkColor={accentColor}
        containerStyle={[{ marginTop: 30, marginBottom: 20 }, containerStyles]}
        {...rest}
      />
      <SearchSheet
        isOpen={isOpen}
        title={texts.selectCountry}
        choices={CHOICES}
        selectedId={country}
        onPick={(picked) => {
          onSelect(picked);
          setCountry(picked);
        }}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
