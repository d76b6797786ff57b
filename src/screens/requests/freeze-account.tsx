/*
 * Takes an optional explanation and sends it, worded by toFreezeRequest, through useRequest, which
 * closes the page once the text was accepted. The account's state isn't touched here. The name and
 * address shown below the input come from the store by way of SenderFields and can't be edited.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormBar } from '@/components/forms/form/form-bar';
import { FormScreen } from '@/components/forms/form/form-screen';
import { ModalInput } from '@/components/forms/form/modal-input';
import { Header } from '@/components/headers/header/header';
import { translate } from '@/strings/translate';

import { FormText } from './form-text';
import { toFreezeRequest } from './request-texts';
import { SenderFields } from './sender-fields';
import { useRequest } from './use-request';

/** Asks the staff to freeze the account. */
export function FreezeAccount() {
  const texts = translate('menu');
  const buttons = translate('buttons');
  const [message, setMessage] = useState('');
  // An untouched form has no input to guard, so hasInput is false until something is typed.
  const { user, isSending, sendAndClose, leave } = useRequest(message !== '');
  // The form sets no condition on the message: sent empty, the text ends with "message user's: .".
  return (
    <FormScreen
      header={<Header title={buttons.freezeMyAccount} back={buttons.back} onBackPress={leave} />}
      footer={
        <FormBar
          text={buttons.send}
          onPress={() => void sendAndClose({ text: toFreezeRequest(user, message) })}
          loading={isSending}
        />
      }
      isSaving={isSending}
    >
      <View style={styles.fields}>
        <FormText>{texts.yourContentWillBeSaved}</FormText>
        <ModalInput
          title={texts.tellUsMore}
          placeholder={texts.freezePlaceholder}
          value={message}
          onChangeText={setMessage}
          maxLength={500}
          height={150}
        />
        <SenderFields emailLabel={translate('editProfile').yourCurrentEmail} />
      </View>
    </FormScreen>
  );
}

/**
 * No colour of the theme is used, so these styles can be created once, outside the component.
 */
const styles = StyleSheet.create({ fields: { gap: 24, paddingTop: 15 } });
