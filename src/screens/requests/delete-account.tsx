/*
 * Warns about the deletion, offers freezing as another way, and sends the request after a
 * confirmation. The button opens the alert, the alert's "yes" runs remove, and remove signs out
 * and moves to Landing after a successful send. It uses send from useRequest rather than
 * sendAndClose, because the person is led to another place instead of back to the page before. The
 * account itself isn't deleted here; the staff get a text.
 */
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { logout } from '@/actions/account/sign-out';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { TextLink } from '@/components/basics/text/text-link';
import { FormBar } from '@/components/forms/form/form-bar';
import { FormScreen } from '@/components/forms/form/form-screen';
import { ModalInput } from '@/components/forms/form/modal-input';
import { Header } from '@/components/headers/header/header';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import { fromAnywhere } from '@/routes/place';
import { translate } from '@/strings/translate';
import { useAppearance, useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';

import { FormText } from './form-text';
import { toDeletionRequest } from './request-texts';
import { SenderFields } from './sender-fields';
import { useRequest } from './use-request';

/** Asks the staff to delete the account, and signs out once the request was sent. */
export function DeleteAccount() {
  const [styles] = useStyles(createStyles);
  const { accentColor, changeAccentColor } = useAppearance();
  const texts = translate('manageMyAccount');
  const buttons = translate('buttons');
  const [message, setMessage] = useState('');
  // The reason is optional, so it matters for the leave guard but doesn't hold back the button.
  const { user, isSending, send, leave } = useRequest(message !== '');

  // The order matters: a failed send returns early, so the person stays signed in with the typed
  // reason, and useRequest has already shown the error. The sign-out isn't awaited, so navigation
  // follows without waiting for it to end. user was captured when this function was created, hence
  // user.id still names the old account even if the store has been cleared by then.
  const remove = async () => {
    if (!(await send({ text: toDeletionRequest(user, Platform.OS, message) }))) return;
    void logout(accentColor, changeAccentColor);
    // If this person signs in again, Home says that the request is being processed.
    fromAnywhere.navigate('Landing', { isDeleteModalShow: true, userID: user.id });
  };
  // Nothing is sent until "yes" is pressed; "cancel" has no handler and changes nothing here.
  const ask = () =>
    systemAlert(translate('alerts').questionDeleteAccount, '', [
      { text: buttons.cancel, style: 'cancel' },
      { text: buttons.yes, style: 'destructive', onPress: () => void remove() },
    ]);

  return (
    <FormScreen
      header={
        <Header title={translate('editProfile').deleteAccount} back={buttons.back} onBackPress={leave} />
      }
      footer={<FormBar text={buttons.deleteMyAccount} onPress={ask} loading={isSending} />}
    >
      <View style={styles.fields}>
        <View style={styles.sign}>
          <Icon name="alert-triangle" size={40} color={BASE_COLORS.warningRed} />
        </View>
        <Text style={styles.warning}>{texts.warningDeleteMessage}</Text>
        <Text style={[styles.warning, styles.bold]}>{texts.warningDeleteNote}</Text>
        <View style={styles.options}>
          <FormText>{texts.otherOptions}</FormText>
          <TextLink onPress={() => NavigationService.navigate('FreezeAccount')} style={styles.link}>
            {buttons.freezeMyAccount}
          </TextLink>
        </View>
        <FormText>{texts.weAreSorry}</FormText>
        <ModalInput
          title={texts.whyDoYouWish}
          placeholder={texts.deleteInputPlaceholder}
          value={message}
          onChangeText={setMessage}
          maxLength={1500}
          height={150}
        />
        <SenderFields emailLabel={translate('editProfile').yourCurrentEmail} />
        <FormText>{texts.deleteFooter}</FormText>
      </View>
    </FormScreen>
  );
}

/**
 * Half of 70 as the radius makes the sign a circle. The "14" appended to the red is a hex alpha,
 * 20 of 255 or about 8 percent, which needs warningRed to be a six-digit hex colour.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    fields: { gap: 20, paddingTop: 15, paddingHorizontal: 12 },
    sign: {
      width: 70,
      height: 70,
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 35,
      backgroundColor: `${BASE_COLORS.warningRed}14`,
    },
    warning: {
      fontFamily: FONTS.medium,
      fontSize: 16,
      lineHeight: 22,
      color: BASE_COLORS.warningRed,
    },
    bold: { fontFamily: FONTS.bold },
    link: { fontFamily: FONTS.medium, fontSize: 16, lineHeight: 22, color: colors.accentColor },
    options: { alignItems: 'flex-start', gap: 8 },
  });
