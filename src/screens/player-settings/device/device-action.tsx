/*
 * Draws a button that puts a question before a command and a loader in place of its label while
 * the command runs. A press goes through ask, then whileSteered, then the run of useOneRun, which
 * finally calls the command.
 */
import { StyleSheet } from 'react-native';

import { whileSteered } from '@/actions/displays/while-steered';
import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { useOneRun } from '@/hooks/use-one-run';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface DeviceActionProps {
  label: string;
  /**
   * The loader stays until this promise settles, so it should cover the whole command.
   */
  run: () => Promise<void>;
  /** Replaces the default confirmation; calls `run` if confirmed. */
  ask?: (run: () => void) => void;
}

/**
 * Only the yes button carries the callback; the other answer sends nothing.
 */
function askWhetherSure(run: () => void) {
  const { yes, no } = translate('buttons');
  systemAlert(translate('alerts').areYouSure, translate('screens.remote.settingsScreen').areYouSure, [
    { text: no, style: 'cancel' },
    { text: yes, onPress: run },
  ]);
}

/** A command to a player, sent after a confirmation. */
export function DeviceAction({ label, run: act, ask = askWhetherSure }: DeviceActionProps) {
  const [styles, accentColor] = useStyles(createStyles);
  // The run starts after the confirmation, so the button is not yet disabled while the question is
  // open. whileSteered wraps the command at the press, before the question is answered.
  const { isRunning, run } = useOneRun();
  return (
    <RemoteLockTouchable
      setting
      aria-label={label}
      disabled={isRunning}
      onPress={() => ask(whileSteered(() => void run(act)))}
      style={styles.button}
    >
      {isRunning ? <Loader size={50} loaderColor={accentColor} /> : <Text style={styles.text}>{label}</Text>}
    </RemoteLockTouchable>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      height: 52,
      marginHorizontal: 20,
      marginTop: 20,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: colors.accentColor,
    },
    text: { fontFamily: FONTS.bold, fontSize: 17, color: colors.accentColor },
  });
