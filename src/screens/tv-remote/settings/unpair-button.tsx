/*
 * Shows the button that unpairs the steered TV and runs the unpairing after an alert. A press only
 * opens the alert; its callback passes through `whileSteered` and `run` to `unpair`. The button's
 * loading state comes from the same `useOneRun`, so it covers the request but not the time in
 * which the alert is open.
 */
import { StyleSheet } from 'react-native';

import { unpairDisplay } from '@/actions/displays/unpair-display';
import { whileSteered } from '@/actions/displays/while-steered';
import { showUnpairDisplayAlert } from '@/alerts/alert-presets';
import { SubmitButton } from '@/components/controls/submit-button';
import { useOneRun } from '@/hooks/use-one-run';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { usePlatformName } from '../platform-texts';

/** Needs no lock code: unpairing is the way out for people who forgot it. */
export function UnpairButton() {
  const [styles, accentColor] = useStyles(createStyles);
  const { isRunning: isUnpairing, run } = useOneRun();
  const platform = usePlatformName();

  // Reads the id from the store when it runs, not when the button renders, so the component needs
  // no subscription to the steered display. Without a numeric id it ends silently and sends
  // nothing.
  const unpair = async () => {
    const { id } = store.getState().remote.current;
    if (typeof id !== 'number') return;
    await unpairDisplay(id, 'Tabs');
  };
  // Both texts have the platform's name filled in, so they follow the TV that is steered when the
  // button is pressed.
  const ask = () =>
    showUnpairDisplayAlert(
      fillIn(translate('alerts').unpairSubtitle, { platform }),
      fillIn(translate('appleTVRemote').settingsScreen.logout, { platform }),
      whileSteered(() => void run(unpair)),
    );

  return (
    <SubmitButton
      title={translate('buttons').unpairDisplay}
      loading={isUnpairing}
      indicatorColor={accentColor}
      onPress={ask}
      style={styles.button}
      titleStyle={styles.title}
    />
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH - hs(40),
      marginVertical: vs(30),
      borderWidth: 1,
      borderColor: colors.accentColor,
      backgroundColor: colors.background,
    },
    title: { color: colors.accentColor },
  });
