/*
 * Offers a button for each alert and toast, so that they can be opened by hand. Pressing one calls
 * a preset with sample arguments, and the message appears in the `AlertModal` or `Toast` mounted
 * beside the buttons. No props link the two, so a specimen without its host would have nowhere of
 * its own to show the message.
 */
import { StyleSheet, View } from 'react-native';

import { ALERT_CONTEXTS } from '@/alerts/alert-contexts';
import { showAlert, showContentHiddenAlert, showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import {
  showAddToFavoritesToast,
  showCommandSentToGen2TVToast,
  showRotationNotSupportToast,
  showTizenSettingsChangedToast,
} from '@/alerts/toast-presets';
import { SubmitButton } from '@/components/controls/submit-button';
import { AlertModal } from '@/components/messages/alert-modal';
import { Toast } from '@/components/messages/toast/toast';

const ALERTS = {
  plain: () => showAlert('Alert with a title alone'),
  error: () => void showSomeErrorHappenedAlert(ALERT_CONTEXTS.LOGIN),
  hidden: () => showContentHiddenAlert({ awID: 1 }),
  // The last entry has no text, only a `state`: it is the box to tick, and it starts unticked.
  full: () =>
    showAlert('Three ways on', 'And a box to tick', [
      { text: 'First', icon: 'send-to-screen' },
      { text: 'Second' },
      { text: 'Third' },
      { state: false },
    ]),
  input: () =>
    showAlert('Name it', 'At least three letters', [{ text: 'Save' }], {
      input: {
        // More than two characters pass, so "abc" is accepted and "ab" gives "Too short".
        validationFunciton: (text) => text.length > 2,
        validationError: 'Too short',
        inputProps: { placeholder: 'Name' },
      },
    }),
};

const TOASTS = {
  // Wrapped so that the press event is not passed on: this preset takes a flag as its first
  // argument, and an event object would count as true.
  saved: () => showAddToFavoritesToast(),
  inactive: () => showAddToFavoritesToast(true),
  long: showRotationNotSupportToast,
  free: showTizenSettingsChangedToast,
  top: () => showCommandSentToGen2TVToast('PlayerShuffleOn'),
};

/**
 * Each key is both the button's title and its React key.
 */
function Buttons({ actions }: { actions: Record<string, () => void> }) {
  return (
    <View style={styles.column}>
      {Object.entries(actions).map(([name, action]) => (
        <SubmitButton key={name} title={name} onPress={action} />
      ))}
    </View>
  );
}

export function Alerts() {
  return (
    <>
      <Buttons actions={ALERTS} />
      <AlertModal />
    </>
  );
}

export function Toasts() {
  return (
    <>
      <Buttons actions={TOASTS} />
      <Toast />
    </>
  );
}

const styles = StyleSheet.create({ column: { gap: 10, maxWidth: 300 } });
