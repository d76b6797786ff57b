/*
 * Asks for the current password and twice for a new one, then sends the change and closes the page
 * on success. The submit button stays inactive until the fields fit together, and one runner
 * guards the request. If an answer gets lost, the passwords sent are remembered in a ref, so that
 * a later attempt can still succeed when the change had in fact gone through.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { updatePassword } from '@/api/profile';
import { PasswordChecker } from '@/components/forms/account-form/password-checker';
import { FormHeading } from '@/components/forms/form/form-heading';
import { RegInput } from '@/components/forms/form/reg-input';
import { useOneRun } from '@/hooks/use-one-run';
import { isPasswordValid } from '@/models/validators';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { closePage } from '@/routes/close-routes';
import { translate } from '@/strings/translate';

import { RequestScreen } from '../requests/request-screen';

export function ChangePassword() {
  const navigation = useNavigation();
  // Names this very page, so the close after the answer is aimed at it and not at whatever is on
  // top by then.
  const { key } = useRoute();
  const texts = translate('editProfile');
  // Not validated: the current password may be older than the rules.
  const [current, setCurrent] = useState('');
  const [wanted, setWanted] = useState('');
  const [confirmed, setConfirmed] = useState('');
  const { isRunning: isSending, run } = useOneRun();
  /** Sent, but the answer was lost: the wanted password may be the current one by now. */
  const unanswered = useRef({ current: '', wanted: '' });

  // Say the change from A to B went through but its answer was lost. Typing A again with C as the
  // new password is refused, so the change is tried once more from B to C.
  const change = async () => {
    let reply = await updatePassword(current, wanted, confirmed);
    // A reply without a message is no refusal: the outcome is unknown then, and nothing is
    // retried.
    const isRefused = reply?.message && reply.message.type !== 'info';
    const sent = unanswered.current;
    // Only for those who type the old password again, as others may have the phone by now.
    if (isRefused && sent.current === current) reply = await updatePassword(sent.wanted, wanted, confirmed);
    // Looks at the last reply, so a retry without an answer is remembered too. A ref is enough, as
    // nothing rendered depends on it.
    if (!reply?.message) unanswered.current = { current, wanted };
    if (reply?.message?.type === 'info') {
      showShortToast(translate('toastMessages').passwordChanged);
      closePage(key);
    } else if (reply?.message?.text) {
      // After a retry this is the text of the second refusal, not of the first.
      systemAlert(reply.message.text);
    } else {
      showSomeErrorHappenedAlert();
    }
  };

  // The const assertion keeps the autoComplete values as literal types instead of plain strings.
  // Labels serve as keys below, so they must differ.
  const fields = [
    { label: texts.currentPassword, value: current, set: setCurrent, autoComplete: 'current-password' },
    { label: texts.newPassword, value: wanted, set: setWanted, autoComplete: 'new-password' },
    { label: texts.confirmPassword, value: confirmed, set: setConfirmed, autoComplete: 'new-password' },
  ] as const;

  return (
    <RequestScreen
      title={texts.changeRequest}
      onBackPress={() => navigation.goBack()}
      submitText={texts.changePassword}
      onSubmit={() => run(change)}
      isActive={current !== '' && isPasswordValid(wanted) && wanted === confirmed}
      isSending={isSending}
    >
      <FormHeading>{texts.changePassword}</FormHeading>
      {fields.map(({ label, value, set, autoComplete }) => (
        <RegInput
          key={label}
          type="password"
          label={label}
          value={value}
          onChangeText={set}
          autoComplete={autoComplete}
          textContentType="password"
          autoCapitalize="none"
          autoCorrect={false}
        />
      ))}
      <PasswordChecker value={wanted} />
    </RequestScreen>
  );
}
