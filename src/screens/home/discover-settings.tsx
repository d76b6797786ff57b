/*
 * Shows a sheet with two lists of choices, layout presets and industries, both read from the
 * `layouts` slice of the store. A press dispatches the new choice and closes the sheet; nothing is
 * kept in local state, so the marks in both lists follow the store. A preset can only be replaced
 * by another one, while an industry can also be unset, which brings back the user's own.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { AdaptedModal } from '@/components/sheets/bottom-modals/adapted-modal';
import { ORGANIZATION_INDUSTRY } from '@/models/organization-industries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setDiscoverLayoutPresetKey, setSelectedOrganizationIndustry } from '@/store/layouts';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/**
 * `isCurrent` adds the "(current)" mark and `isDimmed` fades the name. They are separate because
 * the user's own industry can be in effect without having been selected here: it is then marked,
 * but not dimmed.
 */
interface ChoiceProps {
  name: string;
  isCurrent: boolean;
  isDimmed: boolean;
  disabled?: boolean;
  onPress: () => void;
}

function Choice({ name, isCurrent, isDimmed, disabled, onPress }: ChoiceProps) {
  const [styles] = useStyles(createStyles);
  // The name stays on one line and its font shrinks to fit. A false `isCurrent` renders as nothing
  // after the space.
  return (
    <PressableOpacity aria-selected={isCurrent} disabled={disabled} onPress={onPress} style={styles.choice}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.name, isDimmed && styles.dimmed]}>
        {name} {isCurrent && '(current)'}
      </Text>
    </PressableOpacity>
  );
}

interface DiscoverSettingsProps {
  isOpen: boolean;
  onClose: () => void;
}

/** For staff only: chooses Home's layout preset and the industry of its atmospheres. */
export function DiscoverSettings({ isOpen, onClose }: DiscoverSettingsProps) {
  const [styles] = useStyles(createStyles);
  const dispatch = useAppDispatch();
  const presets = useAppSelector(({ layouts }) => layouts.discoverLayoutPresets);
  const selectedKey = useAppSelector(({ layouts }) => layouts.selectedDiscoverLayoutPresetKey);
  const selectedIndustry = useAppSelector(({ layouts }) => layouts.selectedOrganizationIndustry);
  const ownIndustry = useAppSelector(({ userData }) => userData.industry);

  const choosePreset = (key: string) => {
    dispatch(setDiscoverLayoutPresetKey(key));
    onClose();
  };
  // Works as a toggle: a press on the selected industry stores null. With "A" as the user's own
  // industry and "B" selected, pressing "B" gives null, and `selectedIndustry ?? ownIndustry`
  // marks "A" again. That is why the selected industry, unlike the selected preset, must not be
  // disabled.
  const chooseIndustry = (industry: string) => {
    dispatch(setSelectedOrganizationIndustry(industry === selectedIndustry ? null : industry));
    onClose();
  };

  return (
    <AdaptedModal isOpen={isOpen} onClose={onClose} applyText={translate('buttons').close}>
      <Text role="heading" style={styles.title}>
        Discover Setting
      </Text>
      <View style={styles.separator} />
      <ScrollView style={styles.scroll}>
        <Text style={styles.text}>Selecting a discover preset</Text>
        {Object.keys(presets).map((key) => (
          <Choice
            key={key}
            name={key}
            isCurrent={key === selectedKey}
            isDimmed={key === selectedKey}
            disabled={key === selectedKey}
            onPress={() => choosePreset(key)}
          />
        ))}
        <View style={styles.separator} />
        <Text style={styles.text}>Choosing an industry for atmospheres</Text>
        {ORGANIZATION_INDUSTRY.map((industry) => (
          <Choice
            key={industry}
            name={industry}
            isCurrent={industry === (selectedIndustry ?? ownIndustry)}
            isDimmed={industry === selectedIndustry}
            onPress={() => chooseIndustry(industry)}
          />
        ))}
      </ScrollView>
    </AdaptedModal>
  );
}

/**
 * `scroll` takes the height of its content but may shrink, so that long lists scroll inside the
 * sheet instead of pushing its other parts out.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: { fontFamily: FONTS.bold, fontSize: 18, textAlign: 'center', color: colors.title },
    separator: { height: 1, marginVertical: 12, backgroundColor: colors.title },
    scroll: { flexGrow: 0, flexShrink: 1 },
    text: {
      marginBottom: 4,
      fontFamily: FONTS.book,
      fontSize: 14,
      textAlign: 'center',
      color: colors.text,
    },
    choice: { minHeight: 40, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 10 },
    name: { fontFamily: FONTS.medium, fontSize: 16, color: colors.accentColor },
    dimmed: { opacity: 0.5 },
  });
