/*
 * Renders submit and action buttons in a range of states, such as inactive, loading, with an icon,
 * or with a title too long to fit. `SubmitButtons` writes its cases out as JSX, while
 * `ActionButtons` walks the `BARS` table and spreads each entry into a button. Neither holds
 * state, and presses end in a shared no-op.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { ActionButton } from '@/components/controls/action-button';
import { SubmitButton } from '@/components/controls/submit-button';

const nothing = () => {};

export function SubmitButtons() {
  return (
    <View style={styles.column}>
      <SubmitButton title="Sign up" onPress={nothing} />
      <SubmitButton title="Inactive" isActive={false} />
      <SubmitButton title="Loading" loading />
      <SubmitButton title="Loading, small" loading indicatorSize={23} />
      <SubmitButton title="Play on screen" icon="send-to-screen" onPress={nothing} />
      <SubmitButton
        title="Yearly"
        subtitle="Two months free"
        subtitleStyle={styles.subtitle}
        onPress={nothing}
      />
      <SubmitButton
        title="A title that is much longer than its button is wide"
        numberOfLines={1}
        adjustsFontSizeToFit
        onPress={nothing}
      />
    </View>
  );
}

/**
 * `as const` keeps values such as 'white' and 'plus-circle' as literal types. Without it they
 * would widen to string and no longer fit props that accept a fixed set of names.
 */
const BARS = {
  pink: { text: 'Save', additionalText: '3 changes' },
  white: { text: 'Save', btnStyle: 'white' },
  inactive: { text: 'Save', isActive: false },
  loading: { text: 'Save', loading: true },
  loadingWhite: { text: 'Save', loading: true, btnStyle: 'white' },
  icon: { text: 'Add content', iconName: 'plus-circle', iconColor: 'white' },
  iconWhite: { text: 'Add content', iconName: 'plus-circle', btnStyle: 'white' },
} as const;

export function ActionButtons() {
  // The slot is picked by whether the `loading` key exists, not by its value: `loading` and
  // `loadingWhite` get 150, the rest 68, and an entry with `loading: false` would get 150 too.
  return Object.entries(BARS).map(([name, props]) => (
    <View key={name} style={'loading' in props ? styles.tallSlot : styles.slot}>
      <ActionButton {...props} onPress={nothing} />
    </View>
  ));
}

const styles = StyleSheet.create({
  column: { gap: 14, maxWidth: 460 },
  subtitle: { color: 'white', fontFamily: FONTS.book, fontSize: 12 },
  slot: { height: 68 },
  tallSlot: { height: 150 },
});
