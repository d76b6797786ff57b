/*
 * Lets a person pick a role, give a reason and optionally a second address, and sends this as one
 * text built by toRoleRequest. The picked code, not its label, is held in state and compared with
 * the code in the user data. What is derived from it decides which radio is checked, whether the
 * kind of organisation is asked for and whether the button is active.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ModalInput } from '@/components/forms/form/modal-input';
import { RegOrgTypeSelect } from '@/components/forms/form/reg-org-type-select';
import { isOrganization, type TitleKey, titlesReverse } from '@/models/roles';
import { isEmail } from '@/models/validators';
import { translate } from '@/strings/translate';

import { RequestEmailField } from './email-field';
import { FormText } from './form-text';
import { RequestScreen } from './request-screen';
import { toRoleRequest } from './request-texts';
import { RoleCheckbox } from './role-checkbox';
import { SenderFields } from './sender-fields';
import { useRequest } from './use-request';

/** Asks the staff for another role. */
export function ChangeRole() {
  const texts = translate('editProfile');
  const [title, setTitle] = useState('');
  const [organizationType, setOrganizationType] = useState('');
  const [message, setMessage] = useState('');
  const [additionalEmail, setAdditionalEmail] = useState('');
  const { user, isSending, sendAndClose, leave } = useRequest(Boolean(message || additionalEmail));

  // Pressing the current role counts as no choice: with user.title "2", picking "2" leaves every
  // radio unchecked and the button inactive.
  const isNew = title !== '' && title !== user.title;
  // A type chosen earlier stays in state when another role is picked. It does no harm there, as
  // toRoleRequest prints it for organisations alone.
  const needsType = isOrganization(title) && !organizationType;
  // The second address may stay empty, but once filled it has to be valid.
  const isEmailFine = !additionalEmail || isEmail(additionalEmail);
  // The second address goes out twice: inside the text, and as a field of its own for sendMessage.
  const request = { title, organizationType, additionalEmail, message };

  return (
    <RequestScreen
      title={texts.changeRequest}
      onBackPress={leave}
      submitText={texts.send}
      onSubmit={() => void sendAndClose({ text: toRoleRequest(user, request), additionalEmail })}
      isActive={isNew && !needsType && isEmailFine && message.length > 1}
      isSending={isSending}
    >
      <FormText required>{texts.headerRole}</FormText>
      <View role="radiogroup" aria-label={texts.headerRole}>
        {Object.entries(titlesReverse).map(([code, key]) => (
          <RoleCheckbox
            key={code}
            text={translate('roles')[key as TitleKey]}
            checked={isNew && code === title}
            current={code === user.title}
            onPress={() => setTitle(code)}
          />
        ))}
      </View>
      {isNew && isOrganization(title) && (
        <RegOrgTypeSelect defaultValue={organizationType} onSelect={setOrganizationType} />
      )}
      <FormText required>{texts.report}</FormText>
      <ModalInput
        aria-label={texts.report}
        placeholder={texts.placeholderRequest}
        value={message}
        onChangeText={setMessage}
        maxLength={1500}
        height={150}
      />
      <SenderFields emailLabel={texts.yourEmail} />
      <RequestEmailField
        label={texts.additionalEmail}
        value={additionalEmail}
        onChangeText={setAdditionalEmail}
      />
    </RequestScreen>
  );
}
