/*
 * Lets the user type an address or pick one from the contacts that match the typed text. The
 * parent owns the address, while the field keeps the text to look up, the suggestions, and whether
 * the address may be judged yet. Typing updates both the address and the lookup text; after a
 * pause the effect fetches suggestions and allows the error to show. Picking a suggestion sets the
 * address and stops the lookup.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getContacts } from '@/api/transfers';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { KEEPS_FOCUS, RegInput } from '@/components/forms/form/reg-input';
import { isEmail } from '@/models/validators';
import { showFocusedField } from '@/platform/keyboard';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface RecipientFieldProps {
  email: string;
  setEmail: (email: string) => void;
}

/**
 * In milliseconds, counted from the last change of the text.
 */
const TYPING_PAUSE = 1000;

/** The recipient's e-mail address, with suggestions from the contacts. */
export function RecipientField({ email, setEmail }: RecipientFieldProps) {
  const [styles] = useStyles(createStyles);
  // An unfocused empty field shows the sample address as its value; focus blanks it, so that the
  // user doesn't edit the sample.
  const [isFocused, setIsFocused] = useState(false);
  const [isChecked, setIsChecked] = useState(false);
  /** The last typed text; undefined once a suggestion was picked. */
  const [query, setQuery] = useState<string>();
  const [contacts, setContacts] = useState<string[]>([]);
  const { sendTo, emailPlaceholder } = translate('transfer');

  useEffect(() => {
    if (query === undefined) return;
    // Clearing the timer can't stop a lookup that has already started, so this flag drops an
    // answer that arrives after the text has changed or the field is gone.
    let isNewest = true;
    const timer = setTimeout(async () => {
      const found = await getContacts(query);
      if (!isNewest) return;
      // A missing answer empties the list instead of keeping the suggestions for older text.
      setContacts(found ?? []);
      setIsChecked(true);
    }, TYPING_PAUSE);
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [query]);

  const type = (text: string) => {
    setEmail(text);
    // Hides the error while the address is unfinished; the next finished lookup or leaving the
    // field brings the judgement back.
    setIsChecked(false);
    setQuery(text);
  };
  const pick = (contact: string) => {
    setEmail(contact);
    setIsChecked(false);
    // Changing the query runs the effect's cleanup, which cancels a pending lookup, and undefined
    // starts no new one.
    setQuery(undefined);
    setContacts([]);
  };

  return (
    <View>
      <RegInput
        placeholder={sendTo}
        value={email || (isFocused ? '' : emailPlaceholder)}
        onChangeText={type}
        onFocus={() => {
          setIsFocused(true);
          setIsChecked(false);
        }}
        onBlur={() => {
          setIsFocused(false);
          // Leaving the field judges the address without waiting for the pause, but an empty field
          // gets no error.
          setIsChecked(email !== '');
        }}
        error={isChecked && !isEmail(email) ? translate('screens').login.emailNotValid : undefined}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        style={!email && styles.sample}
      />
      {contacts.length > 0 && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          onLayout={({ nativeEvent }) => showFocusedField(nativeEvent.layout.height)}
          style={styles.contacts}
        >
          {contacts.map((contact) => (
            <PressableOpacity
              key={contact}
              {...KEEPS_FOCUS}
              onPress={() => pick(contact)}
              style={styles.contact}
            >
              <Text numberOfLines={1} style={styles.text}>
                {contact}
              </Text>
            </PressableOpacity>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    sample: { color: colors.greyText },
    contacts: {
      maxHeight: 200,
      marginTop: 8,
      borderWidth: 1,
      borderColor: colors.strokeColor,
      borderRadius: 6,
      backgroundColor: colors.extraBackground,
    },
    contact: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 14 },
    text: { fontFamily: FONTS.book, fontSize: 16, color: colors.title },
  });
