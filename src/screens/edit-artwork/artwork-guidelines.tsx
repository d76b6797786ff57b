/*
 * Lets the user choose landscape, portrait or both and, for portrait, which side is up. The
 * component keeps no state: each press works out a complete guidelines object and hands it to
 * `setData`, and the next render shows what comes back as `data`. The two rows use toggles that
 * keep at least one orientation chosen, while the radio buttons replace just the submode.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RoundCheckbox } from '@/components/controls/checkbox/checkbox';
import { CheckRow } from '@/components/forms/form/check-row';
import { FormHeading } from '@/components/forms/form/form-heading';
import type { DisplayGuidelines } from '@/models/artwork';
import { ARTWORK_PORTRAIT_SUBMODES } from '@/models/artwork-codes';
import { toggleLandscape } from '@/models/guidelines';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { toggleArtworkPortrait } from './artwork-form';

interface ArtworkGuidelinesProps {
  title: string;
  /**
   * Either mode may be missing, as in the empty object that the form has for a work without
   * guidelines. A missing mode shows as unchecked.
   */
  data: DisplayGuidelines;
  /**
   * Receives the whole object, not a patch, so each caller must carry over the fields that it
   * doesn't change. It may get the current object itself, when the last chosen orientation is
   * pressed.
   */
  setData: (guidelines: DisplayGuidelines) => void;
}

/** The display orientations that a work is meant for, and which side is up in portrait. */
export function ArtworkGuidelines({ title, data, setData }: ArtworkGuidelinesProps) {
  const [styles] = useStyles(createStyles);
  const { landscape, portrait } = translate('buttons');

  return (
    <View>
      <FormHeading>{title}</FormHeading>
      <CheckRow
        label={landscape}
        isChecked={Boolean(data.landscape_mode)}
        onPress={() => setData(toggleLandscape(data))}
      />
      <CheckRow
        label={portrait}
        isChecked={Boolean(data.portrait_mode)}
        onPress={() => setData(toggleArtworkPortrait(data))}
      />
      {data.portrait_mode && (
        <View role="radiogroup" aria-label={portrait} style={styles.submodes}>
          {ARTWORK_PORTRAIT_SUBMODES.map(({ id, label }) => (
            <PortraitSubmodeButton
              key={id}
              label={label}
              selected={id === data.portrait_submode}
              onPress={() => setData({ ...data, portrait_submode: id })}
            />
          ))}
        </View>
      )}
    </View>
  );
}

interface PortraitSubmodeButtonProps {
  label: string;
  /**
   * Follows from comparing ids with the stored submode, so no button is selected if the submode
   * matches none of them. Switching portrait on sets the submode to 1 if there was none.
   */
  selected: boolean;
  onPress: () => void;
}

/**
 * The whole row is the radio button: it takes the press and carries the role, state and name for
 * screen readers, while the circle inside gets only the state to draw.
 */
function PortraitSubmodeButton({ label, selected, onPress }: PortraitSubmodeButtonProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity
      role="radio"
      aria-checked={selected}
      aria-label={label}
      onPress={onPress}
      style={styles.row}
    >
      <RoundCheckbox checked={selected} scale={0.9} />
      <Text style={styles.label}>{label}</Text>
    </PressableOpacity>
  );
}

/**
 * Used by both components above. The minimum height of 44 keeps a row easy to touch although its
 * label is only one line of 21.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
    label: { flex: 1, fontFamily: FONTS.medium, fontSize: 16, lineHeight: 21, color: colors.text },
    submodes: { gap: 4, paddingLeft: 20 },
  });
