import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { TextInput } from '@/components/basics/text/text-input';
import { toReadableCountry } from '@/models/countries';
import { loadPhonePlans, type PhoneCountry, type PhoneParts, type PhonePlans } from '@/models/phone-number';
import { toDigits, toLatinDigits } from '@/models/typed-numbers';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { createFieldTextStyle, LINE_HEIGHT } from './field-frame';
import { SearchSheet } from './search-sheet';

interface PhoneNumberInputProps {
  /** As stored by the service: calling code and number, digits only. Read on mount only. */
  initialPhoneNumber?: string | null;
  /** The number without its calling code. */
  value?: string;
  onValueChange: (nationalNumber: string) => void;
  /** Also called with the initial code, so that number and code can be stored together. */
  onCountryCollingCodeChange: (callingCode: string) => void;
  title?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

/**
 * A flag emoji consists of two regional indicator letters. Many browsers have no glyphs for them, so the web shows
 * the plain code.
 */
const toFlag = (code: string) =>
  Platform.OS === 'web'
    ? code
    : String.fromCodePoint(...[...code].map((letter) => 0x1f1e6 + letter.charCodeAt(0) - 65));

export function PhoneNumberInput({
  initialPhoneNumber,
  value = '',
  onValueChange,
  onCountryCollingCodeChange,
  title,
  containerStyles,
}: PhoneNumberInputProps) {
  const [styles, accentColor, colors, isDarkTheme] = useStyles(createStyles);
  const [plans, setPlans] = useState<PhonePlans>();
  const [country, setCountry] = useState<PhoneCountry>();
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  /**
   * What was typed, shown until blur, and what was reported for it. Kept after that for another choice of country,
   * since each country cuts off other digits.
   */
  const [typed, setTyped] = useState<PhoneParts & { text: string; isLeft?: boolean }>();

  const choose = (chosen: PhoneCountry) => {
    setCountry(chosen);
    onCountryCollingCodeChange(chosen.callingCode);
  };
  const take = (parts: PhoneParts) => {
    setTyped(undefined);
    choose(parts.country);
    onValueChange(parts.nationalNumber);
  };

  // The stored number is parsed on mount only, so that it can't overwrite edits.
  const begin = useEffectEvent((loaded: PhonePlans) => {
    setPlans(loaded);
    const stored = loaded.parse(initialPhoneNumber ?? '');
    if (stored) take(stored);
    else choose(loaded.ownCountry);
  });
  useEffect(() => {
    let isGone = false;
    loadPhonePlans().then((loaded) => {
      if (!isGone) begin(loaded);
    });
    return () => {
      isGone = true;
    };
  }, []);

  if (!plans || !country) return null;

  const dialled = typed?.nationalNumber === value ? typed.text : value;
  const shown = typed?.isLeft ? value : dialled;

  const change = (text: string) => {
    const digits = toDigits(text);
    // International numbers start with "+" or "00", but not those that a deletion has made so.
    const isShortened = shown.length - text.length === 1;
    // Copied ones may have a bracket, a word or an invisible mark before the "+".
    const hasPlus = /^\D*[+＋]/.test(toLatinDigits(text));
    const isInternational = hasPlus || (digits.startsWith('00') && !isShortened);
    const international = isInternational ? plans.parse(digits.replace(/^00/, '')) : undefined;
    if (international) return take(international);
    // Reported at once: a press on "Save" doesn't blur the field.
    const parts = plans.readDialled(digits, country);
    setTyped({ ...parts, text: isInternational ? text : digits });
    onCountryCollingCodeChange(parts.country.callingCode);
    onValueChange(parts.nationalNumber);
  };
  const settle = () => {
    if (typed) setCountry(typed.country);
    setTyped(typed?.country === country ? { ...typed, isLeft: true } : undefined);
  };
  const pick = (code: string) => {
    const picked = plans.countries.find((candidate) => candidate.code === code)!;
    const parts = plans.readDialled(toDigits(dialled), picked);
    take(parts);
    setTyped({ ...parts, text: dialled, isLeft: true });
  };

  return (
    <View style={[styles.container, containerStyles]}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <View style={styles.field}>
        <PressableOpacity
          aria-label={`${translate('controls').callingCode}, ${country.name}, +${country.callingCode}`}
          onPress={() => setIsPickerOpen(true)}
          style={styles.country}
        >
          <Text style={[styles.text, styles.line]}>{toFlag(country.code)}</Text>
          <Icon
            name="chevron-down"
            size={20}
            color={isDarkTheme ? colors.whiteText : colors.inputActiveBorder}
          />
          <Text style={[styles.text, styles.line]}>+{country.callingCode}</Text>
        </PressableOpacity>
        <TextInput
          value={shown}
          onChangeText={change}
          onBlur={settle}
          aria-label={title ?? translate('screens').createAccount.phone}
          placeholder={translate('screens').createAccount.phone}
          placeholderTextColor={colors.inputPlaceholder}
          selectionColor={accentColor}
          keyboardType="phone-pad"
          returnKeyType="done"
          autoComplete="tel"
          textContentType="telephoneNumber"
          style={[styles.text, styles.number]}
        />
      </View>
      <SearchSheet
        isOpen={isPickerOpen}
        title={translate('controls').selectCallingCode}
        choices={plans.countries.map(({ code, name, callingCode }) => ({
          id: code,
          text: `${toReadableCountry(name)} (+${callingCode})`,
        }))}
        selectedId={country.code}
        onPick={pick}
        onClose={() => setIsPickerOpen(false)}
      />
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    container: { marginBottom: 40 },
    title: { marginBottom: 8, fontFamily: FONTS.medium, fontSize: 16, color: colors.inputLabel },
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      borderBottomWidth: 1,
      borderBottomColor: colors.inputActiveBorder,
    },
    country: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, paddingRight: 12 },
    text: createFieldTextStyle(colors),
    line: { lineHeight: LINE_HEIGHT },
    number: { flex: 1, minWidth: 0, minHeight: 44, outlineStyle: 'solid', outlineWidth: 0 },
  });
