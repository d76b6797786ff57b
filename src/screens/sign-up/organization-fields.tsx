/*
 * Two groups of inputs for the sign-up of an organisation: its type and name, and its contact
 * person. Neither group holds state of its own: values are read from the draft, and each edit goes
 * up through change as a partial draft, which the parent has to merge and pass down again.
 */
import { PhoneNumberInput } from '@/components/forms/form/phone-number-input';
import { RegInput } from '@/components/forms/form/reg-input';
import { RegOrgTypeSelect } from '@/components/forms/form/reg-org-type-select';
import { RegValidInput } from '@/components/forms/form/reg-valid-input';
import { translate } from '@/strings/translate';

import { type AccountDraft, isContactEmailWrong, OTHER_TYPE } from './account-draft';

interface DraftFieldsProps {
  draft: AccountDraft;
  /**
   * Takes just the changed fields; the rest of the draft must survive the call.
   */
  change: (news: Partial<AccountDraft>) => void;
}

interface OrganizationFieldsProps extends DraftFieldsProps {
  /** No earlier step has asked for the type. */
  asksForType: boolean;
}

/**
 * The free-text type appears while OTHER_TYPE is selected. Choosing another type removes that
 * input but leaves its text in the draft, so initialValue can bring it back if the person returns
 * to OTHER_TYPE. These entries carry text together with its validity, as the inputs report both.
 */
export function OrganizationFields({ draft, change, asksForType }: OrganizationFieldsProps) {
  return (
    <>
      {asksForType && (
        <RegOrgTypeSelect
          required
          openModal
          defaultValue={draft.orgType}
          onSelect={(orgType) => change({ orgType })}
        />
      )}
      {draft.orgType === OTHER_TYPE && (
        <RegValidInput
          label={translate('screens').createAccount.organizationType}
          required
          minLength={1}
          initialValue={draft.otherOrgType.text}
          setFieldValid={(text, isValid) => change({ otherOrgType: { text, isValid } })}
        />
      )}
      <RegValidInput
        type="organization"
        required
        minLength={1}
        autoComplete="organization"
        setFieldValid={(text, isValid) => change({ organizationName: { text, isValid } })}
      />
    </>
  );
}

/** The contact person of an organisation. */
export function ContactFields({ draft, change }: DraftFieldsProps) {
  // The contact values are plain strings without a validity flag, so the email is judged from the
  // draft on each render and its error shows or goes as the person types. The calling code is kept
  // apart from the phone number.
  const texts = translate('screens').createAccount;
  return (
    <>
      <RegInput
        label={texts.contactFullName}
        value={draft.contactName}
        onChangeText={(contactName) => change({ contactName })}
        autoComplete="name"
      />
      <RegInput
        label={texts.contactTitle}
        value={draft.contactTitle}
        onChangeText={(contactTitle) => change({ contactTitle })}
      />
      <RegInput
        label={texts.contactEmail}
        value={draft.contactEmail}
        onChangeText={(contactEmail) => change({ contactEmail })}
        error={isContactEmailWrong(draft) ? texts.errors.emailNotValid : undefined}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <PhoneNumberInput
        title={texts.phone}
        containerStyles={{ marginTop: 8 }}
        value={draft.phone}
        onValueChange={(phone) => change({ phone })}
        onCountryCollingCodeChange={(callingCode) => change({ callingCode })}
      />
    </>
  );
}
