/** The last sign-up form, for each kind of member. */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { signUp } from '@/actions/account/sign-up';
import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { FormPage } from '@/components/forms/account-form/form-page';
import { RegCountrySelect } from '@/components/forms/form/reg-country-select';
import { RegEmailInput } from '@/components/forms/form/reg-email-input';
import { RegStateSelect } from '@/components/forms/form/reg-state-select';
import { RegUsernameInput } from '@/components/forms/form/reg-username-input';
import { RegValidInput } from '@/components/forms/form/reg-valid-input';
import { useOneRun } from '@/hooks/use-one-run';
import { useSignUpStep } from '@/hooks/use-sign-up-step';
import { ANALYTICS_EVENTS_PROPERTIES, SIGN_UP_ACTIONS, SIGN_UP_SCREENS } from '@/messaging/analytics/names';
import { organizationTypes } from '@/models/registration';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import {
  type AccountDraft,
  confirmNames,
  isComplete,
  type MemberKind,
  nameOf,
  startDraft,
  toNewUser,
  UNITED_STATES,
} from './account-draft';
import { AuthPrivacyTerms } from './auth-privacy-terms';
import { ContactFields, OrganizationFields } from './organization-fields';
import { PageFooter } from './page-footer';
import { PersonalUrlField } from './personal-url-field';

/**
 * One form for the four kinds of member: kind decides which fields appear, and isComplete and
 * toNewUser get the same kind to judge and convert the draft. The inputs report into one draft,
 * which enables the button once complete. What earlier steps supplied comes in through params; an
 * email found there, for example, removes the email field.
 */
function ProfileForm({ kind }: { kind: MemberKind }) {
  const [styles] = useStyles(createStyles);
  const params = useParams('SignUpSurveyProfile');
  // The function form makes startDraft run on the first render alone; params that change later
  // don't reset what has been typed.
  const [draft, setDraft] = useState(() => startDraft(params));
  const { isRunning: isSending, run } = useOneRun();
  // Set at the end of createAccount; it turns logsPrevious off for the step's logging.
  const [wasSent, setWasSent] = useState(false);
  const log = useSignUpStep({
    screenName: SIGN_UP_SCREENS.ENTER_DETAILS,
    provider: params.provider,
    logsPrevious: !wasSent,
  });
  const texts = translate('screens').createAccount;
  const isOrganization = kind === 'organization';
  // Artists, curators and organisations are also asked for a personal URL and a city.
  const isPublic = kind !== 'private';
  // Derived on each render rather than stored, so it can't fall behind the draft. It sets both the
  // button's state and the hint below its title.
  const isReady = isComplete(kind, draft);

  // Merges into the latest held draft, not the one of this render. Several inputs may report
  // before the next render: change({ country }) followed at once by change({ state }) keeps both,
  // where spreading the draft variable would lose the first.
  const change = (news: Partial<AccountDraft>) => setDraft((held) => ({ ...held, ...news }));

  // Works on the draft of the render in which the button was pressed. The order matters: names are
  // confirmed first, then the account is requested, and the step is logged after that request has
  // settled.
  const createAccount = async () => {
    // A false result ends the run before anything is sent, and the form stays as it is.
    if (!(await confirmNames(draft))) return;
    // Reports its own failures, and opens the next screen on success.
    await signUp(toNewUser(kind, draft, params));
    // Undefined if no listed type has this id, as for the other kinds of member, where the value
    // isn't used.
    const orgTypeName = organizationTypes.find(({ id }) => id === draft.orgType)?.name;
    log(
      SIGN_UP_ACTIONS.NEXT,
      isOrganization ? { [ANALYTICS_EVENTS_PROPERTIES.ORIGIN]: orgTypeName } : undefined,
    );
    setWasSent(true);
  };

  return (
    <FormPage title={translate('screens').signup.title}>
      <Text style={styles.intro}>{isOrganization ? texts.fillOrganizationDetails : texts.fillDetails}</Text>
      <View style={styles.fields}>
        {isOrganization ? (
          <OrganizationFields draft={draft} change={change} asksForType={!params.orgType} />
        ) : (
          <>
            <RegValidInput
              type="fname"
              required
              minLength={1}
              initialValue={params.fname}
              autoComplete="given-name"
              setFieldValid={(text, isValid) => change({ firstName: { text, isValid } })}
            />
            <RegValidInput
              type="lname"
              required
              minLength={1}
              initialValue={params.lname}
              autoComplete="family-name"
              setFieldValid={(text, isValid) => change({ lastName: { text, isValid } })}
            />
          </>
        )}
        {!params.email && (
          <RegEmailInput
            required
            setEmailValid={(text, isValid, confirm) => change({ email: { text, isValid, confirm } })}
          />
        )}
        {isPublic && <PersonalUrlField name={nameOf(kind, draft)} onChange={(url) => change({ url })} />}
        {kind === 'artist' && (
          <RegUsernameInput
            setUsernameValid={(text, isValid, confirm) => change({ username: { text, isValid, confirm } })}
          />
        )}
        <RegCountrySelect
          required
          defaultCountry={draft.country}
          onSelect={(country) => change({ country })}
          containerStyles={styles.country}
        />
        {draft.country === UNITED_STATES && (
          <RegStateSelect required initialValue={draft.state} onSelect={(state) => change({ state })} />
        )}
        {isPublic && (
          <RegValidInput
            type="city"
            required
            minLength={1}
            setFieldValid={(text, isValid) => change({ city: { text, isValid } })}
          />
        )}
        {isOrganization && <ContactFields draft={draft} change={change} />}
      </View>
      <PageFooter>
        <AuthPrivacyTerms />
        <SubmitButton
          title={translate('screens').signup.createMyAccount}
          subtitle={isReady ? undefined : translate('placeholders').mustFillFields}
          isActive={isReady}
          loading={isSending}
          onPress={() => run(createAccount)}
          titleStyle={styles.submit}
          subtitleStyle={styles.missing}
        />
      </PageFooter>
    </FormPage>
  );
}

/** For art fans and collectors. */
export const SignUpSurveyProfile = () => <ProfileForm kind="private" />;
/**
 * Asks for first and last name, personal URL and city, and is the one kind that also gets the
 * username field.
 */
export const SignUpSurveyArtistProfile = () => <ProfileForm kind="artist" />;
/**
 * The artist's form without the username.
 */
export const SignUpSurveyCuratorProfile = () => <ProfileForm kind="curator" />;
/**
 * Replaces the first and last name with the organisation's fields and adds the contact person. The
 * type is asked for here if params bring none.
 */
export const SignUpSurveyOrgProfile = () => <ProfileForm kind="organization" />;

/**
 * The hint about missing fields takes a lighter red on the dark theme.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    intro: { marginVertical: 18, fontFamily: FONTS.medium, fontSize: 18, color: colors.text },
    fields: { gap: 14 },
    country: { marginTop: 0, marginBottom: 0 },
    submit: { textTransform: 'none' },
    missing: {
      fontFamily: FONTS.medium,
      fontSize: 12,
      lineHeight: 17,
      color: isDarkTheme ? colors.lightRed : colors.red,
    },
  });
