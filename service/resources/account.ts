/*
 * Answers requests for signing in and up, password resets and signing out, working on the accounts
 * held in `world`. Accounts are found by e-mail address or by a linked provider identity, and a
 * failed check throws a `Refusal` with a status. A reset takes two calls: the first stores a code
 * on the account and puts a mail with the link into `world.mails`, the second compares that code
 * and clears it.
 */
import { randomUUID } from 'node:crypto';

import type { User } from '@/models/member';

import { Refusal, refusal, type Call, type Endpoints, type Service } from '../http/call';
import { createAccount, toSlug, type Account } from '../world/members';
import { accountOfEmail, createToken } from '../world/sessions';

interface SignInRecord {
  email?: string;
  password?: string | null;
  accessToken?: string;
  oid?: string;
  provider?: string;
  tfa_code?: string;
}

type SignUpRecord = SignInRecord & Partial<User> & { username?: string | null };

/** Signing in and up, and the session. */
export function account({ world }: Service): Endpoints {
  const { accounts } = world;

  // Provider and id must match within one identity; a provider from one and an id from another do
  // not count.
  const findSocial = (provider?: string, oid?: string) =>
    [...accounts.values()].find(({ social }) =>
      social.some((identity) => identity.provider === provider && identity.oid === oid),
    );

  // Only `owner.user` is spread, so fields of the account itself, such as `password` and
  // `secondFactor`, stay out of the reply.
  const session = (owner: Account) => ({ data: { ...owner.user, token: createToken(owner) } });

  const isUrlFree = (url: string) => ![...accounts.values()].some(({ user }) => user.url === url);

  return {
    'POST /users/signIn': (call: Call) => {
      const { User: record = {} } = call.json<{ User: SignInRecord }>();
      if (record.provider) {
        const owner = findSocial(record.provider, record.oid);
        if (!owner) throw new Refusal('No member is linked to this account.', 500);
        return session(owner);
      }
      const owner = accountOfEmail(world, record.email);
      // An unknown address and a wrong password get the same reply, which does not tell them
      // apart.
      if (!owner || owner.password !== record.password) {
        throw new Refusal('The e-mail address or the password is wrong.', 500);
      }
      // Comes before the comparison, or a missing code would be reported as a wrong one. The
      // separate status 412 lets a client tell that the password was right and a code is still
      // needed.
      if (owner.secondFactor && !record.tfa_code) throw new Refusal('Enter the code.', 412);
      if (owner.secondFactor && owner.secondFactor !== record.tfa_code) {
        throw new Refusal('The code is wrong.', 500);
      }
      return session(owner);
    },

    'POST /users/signUp': (call: Call) => {
      const { User: record = {} } = call.json<{ User: SignUpRecord }>();
      // Takes the credentials and provider data out, so that `details` keeps just what is spread
      // into the user below.
      const { email, password, accessToken: _, oid, provider, tfa_code: __, username, ...details } = record;
      if (!email || accountOfEmail(world, email)) {
        throw new Refusal('This e-mail address is taken.', 400);
      }
      // Dropping empty parts avoids a stray space when only one name is given.
      const name = [details.first_name, details.last_name].filter(Boolean).join(' ');
      // `||` also skips empty strings: without a usable url or name, the thirteenth account gets
      // `member-12`.
      const url = details.url || toSlug(name) || `member-${accounts.size}`;
      const user = { id: world.newId(), email, display_name: name, username: username ?? '', ...details };
      // A url in use gets the user's id as a suffix: `sky` with id 57 becomes `sky-57`.
      const created = createAccount(
        { ...user, url: isUrlFree(url) ? url : `${url}-${user.id}` },
        password ?? '',
      );
      if (provider && oid) created.social.push({ provider, oid });
      accounts.set(user.id, created);
      return { data: created.user };
    },

    'POST /users/isEmailAvailable': (call: Call) => ({
      available: !accountOfEmail(world, call.field('email')),
    }),

    'POST /users/isUsernameAvailable': (call: Call) => ({
      available: ![...accounts.values()].some(({ user }) => user.username === call.field('username')),
    }),

    'POST /users/isUrlAvailable': (call: Call) => {
      const url = call.field('url') ?? '';
      // For `sky` these are `sky-art`, `sky-studio` and `the-sky`, less those in use.
      const suggestions = [`${url}-art`, `${url}-studio`, `the-${url}`].filter(isUrlFree);
      return { available: isUrlFree(url), suggestions };
    },

    'POST /users/resetPassword': (call: Call) => {
      const owner = accountOfEmail(world, call.field('email'));
      if (!owner) throw new Refusal('No member has this address.', 404);
      // Replaces an earlier code, so only the latest link works.
      owner.resetCode = randomUUID();
      const { email } = owner.user;
      const link = `/reset?code=${owner.resetCode}&email=${email}`;
      world.mails.unshift({ to: email, subject: 'Set a new password', link });
      return { message: { type: 'success', text: 'We have sent you a link.' } };
    },

    'POST /users/updateNewPassword': (call: Call) => {
      const owner = accountOfEmail(world, call.field('email'));
      const password = call.field('pass');
      // The test for a stored code must stay: without a pending reset, a missing `code` would
      // equal the `undefined` on the account.
      if (!owner?.resetCode || !password || call.field('code') !== owner.resetCode) {
        throw new Refusal('This link is no longer valid.', 400);
      }
      owner.password = password;
      // Makes the link work only once.
      owner.resetCode = undefined;
      return { message: { type: 'success', text: 'Your password has been changed.' } };
    },

    'POST /users/generateNewTokenForExistingUser': (call: Call) => ({ token: createToken(call.member) }),

    'GET /users/signOut': (call: Call) => {
      const token = call.header('X-MyApiTokenHeader');
      if (token) world.endedSessions.add(token);
      return {};
    },

    'POST /app/clientPreferences': () => ({
      data: { location: { country: 'NL', city: 'Amsterdam', state: null } },
    }),

    'POST /users/getSocialProfileStatus': (call: Call) => ({
      status: findSocial(call.field('provider'), call.field('oid')) ? 1 : 0,
    }),

    'POST /users/externalSignIn': (call: Call) => {
      if (!call.field('code')) return refusal('The sign-in was not confirmed.');
      return { data: { profile: { refresh_token: `refresh-${call.field('oid')}` } } };
    },

    'POST /users/getSocialProfiles': (call: Call) => ({
      data: { family_name: 'Rivers', given_name: 'Sky', email: `${call.field('oid')}@social.orvo.test` },
    }),
  };
}
