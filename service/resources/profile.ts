/*
 * Answers for the signed-in member's own record: password, details, picture, themes and the
 * questionnaire, plus the notes of the Collect area and messages to the staff. Changes are written
 * straight to the account in the world, so other endpoints see them with their next answer. A
 * picture takes two steps: the file has to be in world.uploads under a fixed key before
 * uploadedProfilePic gives it an address of its own. The questionnaire keeps no position here; the
 * caller sends the key of the last question.
 */
import type { User } from '@/models/member';

import { info, refusal, success, type Call, type Endpoints, type Service } from '../http/call';
import { MEDIA_HOST } from '../world/media-address';
import { QUESTIONS } from '../world/questions';

/**
 * Gives the notes the same text colour and link, so that they differ only in text and background.
 */
const note = (text: string, bg: string) => ({
  visible: true,
  text,
  bg,
  textColor: '#FFFFFF',
  learnMoreURL: `http://${MEDIA_HOST}/en`,
});

/** The notes above the lists of the Collect area. */
const COLLECT_NOTES = {
  artworks: note(
    'Every work here can be yours: buy an edition, rent it for a month or ask the artist.',
    '#1763BC',
  ),
  catalogs: note('Catalogues are collections for sale, put together by galleries and curators.', '#489000'),
};

/** The app sends the whole record; members can change only these fields. */
const EDITABLE = [
  'visible',
  'first_name',
  'last_name',
  'about',
  'organization_type',
  'organization_type_other',
  'username',
  'city',
  'country',
  'url',
  'gender',
  'age_range',
  'contact_phone',
  'restricted',
] as const;

/** The signed-in member's own record, themes and questionnaire. */
export function profile({ world }: Service): Endpoints {
  // Adding and removing differ only in the change that is passed in. Ids are made numbers first,
  // because both compare them with the stored numbers, and "4" would not match 4. Without themes
  // in the call the list stays as it is.
  const themes = (change: (followed: number[], ids: number[]) => number[]) => (call: Call) => {
    const { themes: ids = [] } = call.json<{ themes: number[] }>();
    call.member.themes = change(call.member.themes, ids.map(Number));
    return { type: 'success', ...success('Themes were updated successfully') };
  };

  return {
    'POST /users/changePassword': (call) => {
      const {
        current,
        new: wanted,
        confirm,
      } = call.json<{ current: string; new: string; confirm: string }>();
      if (current !== call.member.password) return refusal('The current password is wrong.');
      // An empty new password is refused here as well, even if both entries agree.
      if (!wanted || wanted !== confirm) return refusal('The two new passwords differ.');
      call.member.password = wanted;
      return info('Your password has been changed.');
    },
    'POST /users/updateDetails': (call) => {
      const { User: changes } = call.json<{ User: Partial<User> }>();
      // This is the stored record itself, so the assignments below need no saving step.
      const { user } = call.member;
      const isTaken = [...world.accounts.values()].some(
        (other) => other.user !== user && other.user.url === changes?.url,
      );
      if (isTaken) return { errors: 'This address is taken.', ...refusal('This address is taken.') };
      EDITABLE.forEach((field) => {
        // Tests for presence, not for a value: a field sent empty is cleared, while one left out
        // keeps its value. Fields outside EDITABLE, such as display_name, are passed over
        // silently.
        if (changes && field in changes) Object.assign(user, { [field]: changes[field] });
      });
      if (changes?.first_name !== undefined || changes?.last_name !== undefined) {
        // Has to follow the loop, since it joins the stored names: sending only the last name
        // "Berg" for a stored "Noa" gives "Noa Berg". An empty name is filtered out, so no stray
        // space remains.
        user.display_name = [user.first_name, user.last_name].filter(Boolean).join(' ');
      }
      return { ...success('Your details were saved.'), data: user };
    },

    'GET /users/getS3UsersAssets': () => ({
      s3: { folder: 'users', profile: 'profile', bucket: 'orvo-assets' },
    }),
    'GET /Users/getUserProfileS3AccessToken/profile/:userId': (call) => ({
      key: 'local-key',
      policy: 'local-policy',
      signature: `local-signature-${call.param('userId')}`,
    }),
    'POST /users/uploadedProfilePic': ({ member }) => {
      if (!world.uploads.has('users/profile')) return refusal('No picture has arrived.');
      // A new URL for each picture: phones cache the old one.
      const name = `users/${member.user.id}-${world.newId()}`;
      // The file is now under two keys. The shared one is overwritten by the next upload, while
      // this one stays with the member; the check above makes the cast hold.
      world.uploads.set(name, world.uploads.get('users/profile') as File);
      member.user.profile_path = `//${MEDIA_HOST}/storage/orvo-assets/${name}`;
      return { path: member.user.profile_path };
    },

    'POST /users/reSendConfirmationMail': () => success('We have sent you a link.'),

    'POST /onboardingQuestions/getNextQuestion': (call) => {
      const answered = call.field('questionKey');
      // A missing or unknown key gives -1, and so the question at index 0. The key at index 2
      // leads to index 3, and the last key leads past the end, which brings the thanks below.
      const question = QUESTIONS[QUESTIONS.findIndex(({ question_key }) => question_key === answered) + 1];
      return question ? { question } : info('Thank you. That was the last question.');
    },
    'POST /onboardingQuestions/saveUserResponse': () => success('Thank you.'),

    'GET /themes/getAll': () => ({ data: world.themes }),
    'GET /themes/getOfUser': ({ member }) => ({
      data: world.themes.filter(({ id }) => member.themes.includes(id)),
    }),
    'POST /themes/addToUser': themes((followed, ids) => [...new Set([...followed, ...ids])]),
    'POST /themes/removeFromUser': themes((followed, ids) => followed.filter((id) => !ids.includes(id))),

    'POST /system/sendContactMessage': (call) => {
      const [email, type, text] = ['email', 'type', 'message'].map((name) => call.field(name) ?? '');
      // New mails go to the front of the list. The form's address stands in the subject, and a
      // field that was not sent becomes an empty text.
      world.mails.unshift({ to: 'the staff', subject: `${type} from ${email}`, text });
      return success('Contact message sent');
    },
    'GET /channels/getDataForMobile': () => ({ data: { discoverAreaTooltips: COLLECT_NOTES } }),
  };
}
