/** Two questions that lead to the right form: what a new member will use the app for, and as whom. */
import { ENTERPRISE_CONTACT_URL } from '@/environment/settings';
import { SIGN_UP_SCREENS, USE_TYPES } from '@/messaging/analytics/names';
import { countries } from '@/models/countries';
import { REGISTRATION_ROLES, type RegistrationRole } from '@/models/registration';
import { translate } from '@/strings/translate';
import type { IconName } from '@/theme/icon-names';

import { ChoiceStep, type StepChoice } from './choice-step';

const { ART_FAN, COLLECTOR, ARTIST, CURATOR, BUSINESS, GALLERY, ORGANIZATION, OTHER_ORGANIZATION } =
  REGISTRATION_ROLES;

/**
 * Maps a role's title, read as a number, to the form that follows. Titles 2 and 4 share the
 * private form, while 5 opens the one for organisations.
 */
const FORMS = {
  1: 'SignUpSurveyArtistProfile',
  2: 'SignUpSurveyProfile',
  3: 'SignUpSurveyCuratorProfile',
  4: 'SignUpSurveyProfile',
  5: 'SignUpSurveyOrgProfile',
} as const;

/**
 * Splits a role in two: the name becomes the button's title and the analytics origin, and the rest
 * travels on as the answer. A title of 3 gives the route 'SignUpSurveyCuratorProfile'. The cast
 * hides other numbers from the type checker, so a new role title needs an entry in FORMS.
 */
const toChoice = ({ name, ...answer }: RegistrationRole, icon: IconName): StepChoice => ({
  title: name,
  origin: name,
  icon,
  route: FORMS[Number(answer.title) as keyof typeof FORMS],
  answer,
});

const PRIVATE_ROLES = [
  toChoice(ART_FAN, 'image'),
  toChoice(COLLECTOR, 'tag'),
  toChoice(ARTIST, 'pen-tool'),
  toChoice(CURATOR, 'grid'),
];

/**
 * The last entry isn't built by toChoice because it leaves the sign-up: it has no answer, and its
 * pageParams go to the browser route instead of the gathered params.
 */
const BUSINESS_ROLES: StepChoice[] = [
  { ...toChoice(BUSINESS, 'space'), isFirstChoice: true },
  toChoice(GALLERY, 'image'),
  toChoice(ORGANIZATION, 'organization'),
  {
    title: OTHER_ORGANIZATION.name,
    origin: OTHER_ORGANIZATION.name,
    icon: 'message-square',
    route: 'InnerBrowser',
    pageParams: { url: ENTERPRISE_CONTACT_URL, from: '' },
  },
];

/**
 * The first question. Both choices lead to a second ChoiceStep, which asks for the role.
 */
export function SignUpSurveyRoleType() {
  const texts = translate('screens').signupSurvey;
  // Either way the first listed country goes along as a starting value, and the params carry it
  // through the role step to the form.
  const answer = { country: countries[0] };
  return (
    <ChoiceStep
      screenName={SIGN_UP_SCREENS.ROLE}
      title={texts.typeRoleTitle}
      subtitle={texts.typeRoleSubtitle}
      choices={[
        {
          title: texts.businessUse,
          subtitle: texts.bussimessRoleDescribe,
          origin: USE_TYPES.BUSINESS,
          icon: 'space',
          isFirstChoice: true,
          route: 'SignUpSurveyBusinessRole',
          answer,
        },
        {
          title: texts.privateUse,
          subtitle: texts.privateRoleDescribe,
          origin: USE_TYPES.PRIVATE,
          icon: 'user',
          route: 'SignUpSurveyPrivateRole',
          answer,
        },
      ]}
    />
  );
}

/**
 * The role's answer is added to the params from the first question, and its title has already
 * fixed which form opens.
 */
export function SignUpSurveyPrivateRole() {
  const texts = translate('screens').signupSurvey;
  return (
    <ChoiceStep
      screenName={SIGN_UP_SCREENS.PRIVATE_ROLE}
      title={texts.privateRoleTitle}
      subtitle={texts.privateRoleSubtitle}
      choices={PRIVATE_ROLES}
    />
  );
}

/**
 * Works like the private step, except that its last choice opens a web page instead of a form.
 */
export function SignUpSurveyBusinessRole() {
  const texts = translate('screens').signupSurvey;
  return (
    <ChoiceStep
      screenName={SIGN_UP_SCREENS.BUSINESS_ROLE}
      title={texts.businessRoleTitle}
      subtitle={texts.businessRoleSubtitle}
      choices={BUSINESS_ROLES}
    />
  );
}
