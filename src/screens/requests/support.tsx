/*
 * Serves several purposes with one form, chosen by the route's params: support or feedback by
 * type, and an inquiry when inquireData is given. The params also set the title, the button's
 * label and the text to start with. Whatever the purpose, the message ends up in sendAndClose of
 * useRequest, which closes the page after success.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenTitle } from '@/components/basics/text/screen-title';
import { FormBar } from '@/components/forms/form/form-bar';
import { FormScreen } from '@/components/forms/form/form-screen';
import { ModalInput } from '@/components/forms/form/modal-input';
import { Header } from '@/components/headers/header/header';
import { isEmail } from '@/models/validators';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';

import { RequestEmailField } from './email-field';
import { toInquiry } from './request-texts';
import { FixedField } from './sender-fields';
import { useRequest } from './use-request';

/** Writes to the support team: a question, feedback, a request or an inquiry. */
export function Support() {
  // Opened without params, this is an empty support form. A missing title makes ScreenTitle show
  // one that fits the type.
  const { type = 'support', predefinedText = '', inquireData, title } = useParams('Support');
  const texts = translate('inputs');
  const buttons = translate('buttons');
  const { contactSupport, leaveFeedback } = translate('menu');
  const [additionalEmail, setAdditionalEmail] = useState('');
  // The predefined text is just the starting value; a later change of the param wouldn't replace
  // what is in the field.
  const [message, setMessage] = useState(predefinedText);
  // Compared with the predefined text, not with an empty one: a prefilled form can be left
  // unasked, but clearing its text counts as input.
  const hasInput = message !== predefinedText || additionalEmail !== '';
  const { user, isSending, sendAndClose, leave } = useRequest(hasInput);

  // Needed for support and feedback. An inquiry may go without a message, since its text already
  // names the channel or work.
  const isComplete = message !== '' && (!additionalEmail || isEmail(additionalEmail));
  // The display name replaces the full name that useRequest would otherwise send. An inquiry wraps
  // the message in the lines of toInquiry, while other messages go out exactly as typed.
  const send = () =>
    void sendAndClose({
      name: user.display_name,
      additionalEmail,
      text: inquireData ? toInquiry(user, inquireData, additionalEmail, message) : message,
      type,
    });

  return (
    <FormScreen
      header={<Header title={title} back={buttons.back} onBackPress={leave} />}
      isSaving={isSending}
      footer={
        <FormBar
          text={inquireData ? buttons.inquire : buttons.send}
          onPress={send}
          loading={isSending}
          isActive={isComplete || Boolean(inquireData)}
        />
      }
    >
      {!title && <ScreenTitle isUnseen>{type === 'support' ? contactSupport : leaveFeedback}</ScreenTitle>}
      <View style={styles.fields}>
        <FixedField label={texts.name} value={user.display_name} />
        <FixedField label={texts.email} value={user.email} />
        <RequestEmailField
          label={texts.additionalEmail}
          value={additionalEmail}
          onChangeText={setAdditionalEmail}
        />
        <ModalInput
          required
          title={texts.message}
          placeholder={type === 'support' ? texts.supportPlaceholder : texts.feedbackPlaceholder}
          value={message}
          onChangeText={setMessage}
          maxLength={1500}
          height={140}
        />
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ fields: { gap: 24, paddingTop: 10 } });
