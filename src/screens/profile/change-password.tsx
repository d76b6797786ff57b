import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { updatePassword } from '@/api/profile';
import { PasswordChecker } from '@/components/account-form/password-checker';
import { FormScreen } from '@/components/form/form-screen';
import { RegInput } from '@/components/form/reg-input';
import { Header } from '@/components/header/header';
import { SubmitButton } from '@/components/submit-button/submit-button';
import { Text } from '@/components/text/text';
import { isPasswordValid } from '@/models/validators';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

export function ChangePassword() {
  const [styles] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const texts = translate('editProfile');
  // The old one may come from a time with other rules.
  const [current, setCurrent] = useState('');
  const [wanted, setWanted] = useState('');
  const [confirmed, setConfirmed] = useState('');
  const [isSending, setIsSending] = useState(false);

  const change = async () => {
    setIsSending(true);
    const reply = await updatePassword(current, wanted, confirmed);
    setIsSending(false);
    if (reply?.message?.type === 'info') {
      showShortToast(translate('toastMessages').passwordChanged);
      if (navigation.isFocused()) navigation.goBack();
    } else if (reply?.message?.text) {
      systemAlert(reply.message.text);
    } else {
      showSomeErrorHappenedAlert();
    }
  };

  const fields = [
    { label: texts.currentPassword, value: current, set: setCurrent, autoComplete: 'current-password' },
    { label: texts.newPassword, value: wanted, set: setWanted, autoComplete: 'new-password' },
    { label: texts.confirmPassword, value: confirmed, set: setConfirmed, autoComplete: 'new-password' },
  ] as const;

  return (
    <FormScreen
      header={<Header title={texts.changeRequest} onBackPress={() => navigation.goBack()} />}
      footer={
        <View style={[styles.footer, { paddingBottom: bottom + 20 }]}>
          <SubmitButton
            title={texts.changePassword}
            onPress={change}
            isActive={current !== '' && isPasswordValid(wanted) && wanted === confirmed}
            loading={isSending}
          />
        </View>
      }
    >
      <Text style={styles.title}>{texts.changePassword}</Text>
      <View style={styles.fields}>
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
      </View>
    </FormScreen>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: {
      marginTop: 15,
      marginBottom: 25,
      fontFamily: 'CentraNo2-Medium',
      fontSize: 16,
      color: colors.title,
    },
    fields: { gap: 20 },
    footer: { paddingTop: 10, paddingHorizontal: 20 },
  });
