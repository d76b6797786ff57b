/*
 * Offers three invented people and three ways for a sign-in to end, and posts the choice to the
 * window that opened it before closing itself. The message carries a profile when the sign-in is
 * granted; after a cancel or a failure it holds just the result.
 */
import { LINKED_IDENTITY } from '../world/members';
import { escapeHtml, page } from './layout';

/**
 * Keys are matched exactly: "Google" with a capital finds no name, and the route answers with 404.
 */
const NAMES: Record<string, string> = { google: 'Google', apple: 'Apple', facebook: 'Facebook' };

/** Stands in for a provider's sign-in window: it grants, denies or fails, and tells the page that opened it. */
export function socialPage(provider: string) {
  const name = NAMES[provider];
  if (!name) return undefined;
  // The middle person has the same ID with each provider, while the other two get one per
  // provider, such as "google-new".
  const people = [
    {
      id: `${provider}-new`,
      email: 'sky.rivers@social.example',
      firstName: 'Sky',
      lastName: 'Rivers',
      about: 'has no account yet',
    },
    {
      id: LINKED_IDENTITY,
      email: 'demo@orvo.test',
      firstName: 'Noa',
      lastName: 'Lindqvist',
      about: 'has an account',
    },
    {
      id: `${provider}-taken`,
      email: 'secure@orvo.test',
      firstName: 'Theo',
      lastName: 'Vidal',
      about: 'signs in by e-mail so far',
    },
  ];
  // The value of a radio button is an index into people, so the list in the script below has to
  // keep this order. Index 0 is checked at first.
  const choices = people.map(
    ({ firstName, lastName, about }, index) =>
      `<label><input type="radio" name="person" value="${index}"${index ? '' : ' checked'}> ${escapeHtml(`${firstName} ${lastName}`)} <span class="soft">${about}</span></label>`,
  );
  // The script's list leaves out "about", which is meant for the page alone. The opener gets the
  // message only if it has the same origin as this page.
  return page(
    `Sign in with ${name}`,
    `<p class="soft">This page takes the place of ${name} while the app runs with the local service.</p>
<form>${choices.join('')}</form>
<button class="main" data-result="granted">Continue</button>
<button data-result="denied">Cancel</button>
<button data-result="failed">Let it fail</button>
<script>
  const people = ${JSON.stringify(people.map(({ about: _, ...person }) => person))};
  document.querySelectorAll('button').forEach((button) => {
    button.onclick = () => {
      const { result } = button.dataset;
      const person = people[new FormData(document.forms[0]).get('person')];
      const profile = { ...person, accessToken: 'local-' + person.id };
      const message = { source: 'orvo-social', provider: '${provider}', result, ...(result === 'granted' && { profile }) };
      if (window.opener) window.opener.postMessage(message, location.origin);
      window.close();
    };
  });
</script>`,
  );
}
