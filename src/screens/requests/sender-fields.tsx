/*
 * Shows who sends a request, in fields that can't be edited. SenderFields picks the name by role
 * and builds on FixedField, which the support form also uses directly.
 */
import { StyleSheet, View } from 'react-native';

import { RegInput } from '@/components/forms/form/reg-input';
import { isOrganization } from '@/models/roles';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

import { getFullName } from './request-texts';

/** A read-only value of the request. */
export const FixedField = ({ label, value }: { label: string; value?: string }) => (
  <RegInput disabled label={label} value={value} style={{ color: BASE_COLORS.steelGrey }} />
);

/** Name and e-mail address of the sender. */
export function SenderFields({ emailLabel }: { emailLabel: string }) {
  // The same user data that useRequest puts into the request, so what is shown matches what is
  // sent.
  const user = useAppSelector(({ userData }) => userData);
  const { yourName, yourOrganizationName } = translate('editProfile');
  // An organisation has its whole name in first_name; getFullName would add a space behind it.
  return (
    <View style={styles.fields}>
      {isOrganization(user.title) ? (
        <FixedField label={yourOrganizationName} value={user.first_name} />
      ) : (
        <FixedField label={yourName} value={getFullName(user)} />
      )}
      <FixedField label={emailLabel} value={user.email} />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 20, marginTop: 16 } });
