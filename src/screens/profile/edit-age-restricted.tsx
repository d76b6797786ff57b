/*
 * Shows the chosen age filter as a row and opens a dialog with one radio button per filter. A
 * choice goes straight to the store and closes the dialog. The component keeps only whether the
 * dialog is open; the selected filter comes in as a prop, so the parent has to pass the new value
 * back for the row and the radio buttons to follow.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { RegModal } from '@/components/forms/form/reg-modal';
import { RegModalRadioButton } from '@/components/forms/form/reg-modal-radio-button';
import { userAgeRestrictedTypes } from '@/models/artwork-codes';
import type { User } from '@/models/member';
import { useAppDispatch } from '@/store/hooks';
import { setUserRestricted } from '@/store/user-data';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { EditInput } from './edit-input';

/**
 * The stored setting may be unset, but a choice never is, so the empty case is taken out of the
 * type.
 */
type Filter = NonNullable<User['restricted']>;

interface EditAgeRestrictedProps {
  /**
   * Without a value the row shows no text and no radio button is selected.
   */
  value?: Filter;
  /**
   * Read only as the initial state: changing it after mounting neither opens nor closes the
   * dialog.
   */
  autoOpen?: boolean;
}

/** Filter for sensitive content that stays covered. Applies at once, in the whole app. */
export function EditAgeRestricted({ value, autoOpen = false }: EditAgeRestrictedProps) {
  const [styles] = useStyles(createStyles);
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(autoOpen);
  const { ageRestrictionFilter, change, modals } = translate('editProfile');

  // There is no draft to confirm, which is why the button of the dialog says close instead of
  // apply.
  const choose = (filter: Filter) => {
    dispatch(setUserRestricted(filter));
    setIsOpen(false);
  };
  return (
    <>
      <EditInput
        title={ageRestrictionFilter}
        value={value && modals.userAgeRestriction[value]}
        btnText={change}
        onPress={() => setIsOpen(true)}
      />
      <RegModal
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        title={ageRestrictionFilter}
        applyText={translate('buttons').close}
      >
        <ScrollView style={styles.scroll}>
          <View role="radiogroup" aria-label={ageRestrictionFilter} style={styles.choices}>
            <Text style={styles.text}>{modals.title}</Text>
            {userAgeRestrictedTypes.map(({ id }) => {
              // The cast is unchecked: an id without an entry in the translated filter names would
              // give a button without text.
              const filter = id as Filter;
              return (
                <RegModalRadioButton
                  key={id}
                  text={modals.userAgeRestriction[filter]}
                  selected={id === value}
                  onPress={() => choose(filter)}
                />
              );
            })}
          </View>
        </ScrollView>
      </RegModal>
    </>
  );
}

/**
 * The list is as tall as its choices, but shrinks and scrolls when the dialog has less room.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    scroll: { flexGrow: 0, flexShrink: 1 },
    choices: { gap: 20, padding: 20 },
    text: {
      fontFamily: FONTS.medium,
      fontSize: 16,
      lineHeight: 22,
      textAlign: 'center',
      color: colors.title,
    },
  });
