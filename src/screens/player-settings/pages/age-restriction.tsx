/*
 * Lets the user choose the mildest rating to block, or block nothing. The page's switch and the
 * radio buttons change the same age filter, so each reflects the other. Choosing a rating also
 * turns the filter on, and choosing not to block turns it off but leaves the rating in place.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { SettingsRadioButton } from '@/components/displays/setting-rows/settings-radio-button';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { editAgeFilter, toggleAgeFilter, type AgeFilter } from '../age-filter';
import { SettingsPage } from '../settings-page';
import { AGE_RESTRICTION } from '../settings-parts';
import { usePlayerSettings } from '../use-player-settings';

/** Mildest first; blocking a rating also blocks the stricter ones. */
const RATINGS = ['T', 'M', 'A'] as const;

/** Which rated works the player skips. */
export function AgeRestriction() {
  const [styles] = useStyles(createStyles);
  const { edited } = usePlayerSettings();
  // Settings that aren't there yet, or hold no filter, read as switched off.
  const { IsChecked = false, Value } = (edited && AGE_RESTRICTION.read(edited)) ?? {};
  // Place of the blocked rating in RATINGS, or -1 if the filter is off or the value isn't listed.
  // For M it is 1, so M is checked and both M and A are marked, but not T. The rows test for
  // chosen >= 0 because with -1 each place would otherwise count as marked.
  const chosen = IsChecked ? RATINGS.findIndex((rating) => rating === Value) : -1;
  const texts = translate('screens.remote.settingsScreen.ageRestriction');
  // Blocking from T upwards covers the whole list, which is why the row for blocking all and the T
  // row write the same value and are checked together.
  const block = (rating: AgeFilter['Value']) =>
    editAgeFilter((held) => ({ ...held, IsChecked: true, Value: rating }));

  return (
    <SettingsPage
      title={texts.ageRestriction}
      part={AGE_RESTRICTION}
      switcherValue={IsChecked}
      onSwitcherPress={toggleAgeFilter}
    >
      {() => (
        <>
          <Text style={styles.about}>{texts.about}</Text>
          <SettingsRadioButton
            embedded
            label={texts.blockAll}
            isChecked={chosen === 0}
            onPress={() => block('T')}
          />
          {RATINGS.map((rating, place) => (
            <SettingsRadioButton
              key={rating}
              embedded
              label={texts[rating]}
              isChecked={place === chosen}
              marked={chosen >= 0 && place >= chosen}
              onPress={() => block(rating)}
            />
          ))}
          <SettingsRadioButton
            embedded
            label={texts.doNotBlock}
            isChecked={!IsChecked}
            onPress={() => editAgeFilter((held) => ({ ...held, IsChecked: false }))}
          />
        </>
      )}
    </SettingsPage>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    about: { padding: 20, fontFamily: FONTS.book, fontSize: 16, lineHeight: 23, color: colors.text },
  });
