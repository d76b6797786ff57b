/*
 * Draws one row of the settings menu: a title that opens the section's screen, with either a
 * chevron or a switch at the end. The section key picks the title text, the route and the extras,
 * so one component serves each kind of row. The appearance row can also carry a note, worked out
 * by comparing the saved settings with the edited and the previous ones from the store.
 */
import isEqual from 'fast-deep-equal';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { Switcher } from '@/components/controls/switcher/switcher';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { selectPlayerSettings } from '@/store/display-settings-selectors';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { toggleAgeFilter } from '../age-filter';
import { getRotations } from '../rotations';
import { usePlayerSettings } from '../use-player-settings';

/** The screen that each row opens. */
export const SECTIONS = {
  elementsOnScreen: 'ElementsOnScreen',
  appearance: 'Appearance',
  schedulePresets: 'SchedulePresets',
  playbackDuration: 'PlaybackDuration',
  ageRestriction: 'AgeRestriction',
  lockAndControls: 'LockAndControls',
  timeZoneSettings: 'TimeZoneSettings',
  storageSettings: 'StorageSettings',
  advancedSettings: 'AdvancedSettings',
} as const satisfies Record<string, RouteName>;

/**
 * These keys also index the mainScreen texts, so a new section needs a text under the same key as
 * well as a route.
 */
export type Section = keyof typeof SECTIONS;

/** Note in the appearance row; unsaved edits come first. */
function useAppearanceNote(): string | undefined {
  const { saved, edited } = usePlayerSettings();
  // The settings held in the store as prevSettings; they serve only to detect a changed rotation.
  const before = useAppSelector((state) => selectPlayerSettings(state, 'prevSettings'));
  if (!isEqual(saved?.Appearance, edited?.Appearance)) return '*Edited Settings - please save';
  const rotation = saved?.Appearance.RotationDegrees;
  // The rotation is mentioned only if it differs from the previous settings. With 0 before and 90
  // saved, the note goes on to look up the label for 90; with 90 in both, or no previous settings,
  // there is no note.
  if (!before || before.Appearance?.RotationDegrees === rotation) return undefined;
  // A rotation that isn't in the list has no label, and the row then shows no note instead of half
  // a sentence.
  const label = getRotations().find(({ key }) => key === rotation)?.label;
  return label && `${translate('screens.remote.settingsScreen.appearance').displayRotation} ${label}`;
}

export function SettingsSection({ section }: { section: Section }) {
  const [styles, , colors] = useStyles(createStyles);
  const { edited } = usePlayerSettings();
  // Hooks can't be called conditionally, so each row computes the note, though only the appearance
  // row shows it.
  const note = useAppearanceNote();
  const title = translate('screens.remote.settingsScreen.mainScreen')[section];
  // Age restriction can be switched without opening its page. The switch sits beside the pressable
  // area, not inside it, so flipping it doesn't navigate, while pressing the title still opens the
  // page.
  const hasSwitch = section === 'ageRestriction';
  return (
    <View style={styles.row}>
      <PressableOpacity onPress={() => NavigationService.navigate(SECTIONS[section])} style={styles.button}>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          {section === 'appearance' && note && <Text style={styles.note}>{note}</Text>}
        </View>
        {!hasSwitch && (
          <View style={styles.circle}>
            <Icon name="chevron-right" size={20} color={colors.icon} />
          </View>
        )}
      </PressableOpacity>
      {hasSwitch && (
        <Switcher
          value={edited?.PlayerControls?.AgeRestriction?.IsChecked}
          onChange={toggleAgeFilter}
          aria-label={title}
        />
      )}
    </View>
  );
}

/**
 * The button stretches over the full row height and whatever width the switch leaves, so the whole
 * title area reacts to a press. The circle's radius has to stay half its width and height.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 96,
      paddingRight: 20,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
    },
    button: { flex: 1, flexDirection: 'row', alignItems: 'center', height: '100%', paddingLeft: 20 },
    texts: { flex: 1, gap: 4 },
    title: { fontFamily: FONTS.medium, fontSize: 20, color: colors.title },
    note: { fontFamily: FONTS.bookItalic, fontSize: 14, color: colors.accentColor },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 32,
      height: 32,
      borderRadius: 16,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorColor,
    },
  });
