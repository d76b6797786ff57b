/*
 * Collects a new address and a reason, turns them into one text with toEmailRequest and hands it
 * to useRequest, which sends it and closes the page. Both inputs live in local state, while the
 * sender's own data comes from the store. The address on the account isn't changed here; it is
 * merely quoted as the current one.
 */
import { useState } from 'react';

import { ModalInput } from '@/components/forms/form/modal-input';
import { isEmail } from '@/models/validators';
import { translate } from '@/strings/translate';

import { RequestEmailField } from './email-field';
import { FormText } from './form-text';
import { RequestScreen } from './request-screen';
import { toEmailRequest } from './request-texts';
import { SenderFields } from './sender-fields';
import { useRequest } from './use-request';

/** Asks the staff for another e-mail address. */
export function ChangeEmail() {
  const texts = translate('editProfile');
  const [email, setEmail] = useState('');
  const [message, setMessage] = useState('');
  // Either input alone counts as something to lose when leaving.
  const { user, isSending, sendAndClose, leave } = useRequest(Boolean(email || message));
  // The button wants a valid address and at least two characters of message: "a" is too short,
  // "ok" is enough.
  return (
    <RequestScreen
      title={texts.changeRequest}
      onBackPress={leave}
      submitText={texts.send}
      onSubmit={() => void sendAndClose({ text: toEmailRequest(user, email, message) })}
      isActive={isEmail(email) && message.length > 1}
      isSending={isSending}
    >
      <FormText>{texts.headerEmail}</FormText>
      <RequestEmailField required label={texts.emailPlaceholder} value={email} onChangeText={setEmail} />
      <FormText required>{texts.report}</FormText>
      <ModalInput
        aria-label={texts.report}
        placeholder={texts.placeholderRequest}
        value={message}
        onChangeText={setMessage}
        maxLength={1500}
        height={150}
      />
      <SenderFields emailLabel={texts.yourCurrentEmail} />
    </RequestScreen>
  );
}
