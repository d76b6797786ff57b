/*
 * Puts the web pages of the service together in one Hono app, along with its fonts, its token
 * metadata and the routes of the store. Static texts pass line by line through toHtml, while the
 * larger pages come from builders in the neighbouring modules, which return HTML, or undefined
 * where a 404 is due. Handlers call getWorld anew for each request, so that they work on the world
 * that is current at that moment.
 */
import { readFile } from 'node:fs/promises';

import { Hono } from 'hono';

import type { Artwork } from '@/models/artwork';

import { withHost } from '../world/media-address';
import { accountOfEmail } from '../world/sessions';
import type { World } from '../world/world';
import { escapeHtml, page } from './layout';
import { castPage } from './cast';
import { displayPage } from './display';
import { bankPage, confirmedPage, outcomePage, paymentPage } from './payment';
import { socialPage } from './social';
import { store } from './store';
import { STORIES, TEXT_PAGES } from './texts';
import { cloudWindow, importPage, uploadPage } from './upload';

/** A line is a heading after "# ", and a link where it begins with a path of this service or a web address. */
function toHtml(line: string) {
  if (line.startsWith('# ')) return `<h2>${escapeHtml(line.slice(2))}</h2>`;
  // "/artwork/1008 The picture that began it" splits at its first space into path and link text. A
  // path without a text after it does not match and becomes a plain paragraph.
  const [, path, text] = /^((?:\/|http:)\S+) (.*)$/.exec(line) ?? [];
  return path ? `<p><a href="${path}">${escapeHtml(text)}</a></p>` : `<p>${escapeHtml(line)}</p>`;
}

const paragraphs = (text: readonly string[]) => text.map(toHtml).join('\n');

const storyList = () =>
  Object.entries(STORIES)
    .map(
      ([name, { title, picture }]) =>
        `<a href="/blog/${name}"><img src="/pictures/${picture}.jpg" alt=""><h2>${escapeHtml(title)}</h2></a>`,
    )
    .join('\n');

/**
 * No mails join to an empty string, which is falsy, so the notice at the end takes its place.
 */
const mailList = ({ mails }: World) =>
  mails
    .map(({ to, subject, text = '', link }) => {
      const title = escapeHtml(subject);
      // A mail with a link shows its subject as a button to that link, others show it as a
      // heading.
      const head = link ? `<a class="button" href="${escapeHtml(link)}">${title}</a>` : `<h2>${title}</h2>`;
      return `<p class="soft">To ${escapeHtml(to)}</p>${head}<p style="white-space: pre-wrap">${escapeHtml(text)}</p>`;
    })
    .join('\n') || '<p class="soft">Nothing has been sent yet.</p>';

/** Token metadata with values of every type, as real tokens have them. */
const describeToken = ({ title, description, artist, tags = [] }: Artwork) => ({
  name: title,
  description,
  'created by': artist.display_name,
  external_url: 'More at www.orvo.test/art',
  decimals: 0,
  colours: ['indigo', 'rust'],
  attributes: tags.map(({ text }) => ({ trait_type: 'Subject', value: text })),
  properties: { edition: { number: 1, of: 1 }, isFrozen: true },
});

/**
 * The keys are the last part of the font addresses in the layout's style sheet. The paths are
 * resolved when this module loads, so a font package that is not installed stops the service at
 * its start rather than at the first request.
 */
const LETTERS: Partial<Record<string, string>> = {
  '400Regular': require.resolve('@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf'),
  '700Bold': require.resolve('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf'),
};

/** The app puts a back button over the upper left corner of some pages. */
const ROOM_FOR_WAY_BACK = '<style>body { padding-top: 72px }</style>';

/** The web pages that the app opens in a web view, and the mails that the service would have sent. */
export function pages(getWorld: () => World) {
  // Without strict mode, "/en/" finds the same page as "/en".
  const app = new Hono({ strict: false });
  // A path can hold a parameter, as "/profiles/:network" does; its value is ignored, and the same
  // text is shown for each network.
  Object.entries(TEXT_PAGES).forEach(([path, { title, text }]) =>
    app.get(path, (c) => c.html(page(title, ROOM_FOR_WAY_BACK + paragraphs(text)))),
  );

  // The order of the routes matters: "/buy/confirmed" has to stand before "/buy/:outcome", which
  // would otherwise take "confirmed" for an outcome and show an empty payment page.
  return app
    .route('/', store(getWorld))
    .get('/letters/:weight', async (c) => {
      const file = LETTERS[c.req.param('weight')];
      if (!file) return c.notFound();
      return c.body(new Uint8Array(await readFile(file)), 200, { 'Content-Type': 'font/ttf' });
    })
    .get('/blog', (c) => c.html(page('Stories', storyList())))
    .get('/blog/:name', (c) => {
      const story = STORIES[c.req.param('name')];
      if (!story) return c.notFound();
      const host = c.req.header('Host') ?? '';
      const html = `<img src="/pictures/${story.picture}.jpg" alt="">${paragraphs(story.text)}`;
      // To browsers, the IP address is another site than the host name.
      const otherHost = host.replace('localhost', '127.0.0.1');
      return c.html(page(story.title, withHost(html, host).replaceAll('{otherHost}', otherHost)));
    })
    .get('/buy', (c) => c.html(withHost(paymentPage(getWorld(), c.req.query()), c.req.header('Host') ?? '')))
    .get('/buy/confirmed', (c) => c.html(confirmedPage(c.req.query())))
    .get('/bank', (c) => c.html(bankPage(c.req.query('back'))))
    .get('/buy/:outcome', (c) => c.html(outcomePage(c.req.param('outcome'))))
    .get('/home/mobile_upload', (c) => c.html(uploadPage()))
    .get('/mobile_upload_cloud', (c) => c.html(importPage()))
    .get('/cloud-storage', (c) => c.html(cloudWindow()))
    .get('/mail', (c) => c.html(page('Mail', mailList(getWorld()))))
    .get('/chain/:page', (c) =>
      c.html(page('Chain', `<p>What the chain's ${escapeHtml(c.req.param('page'))} says.</p>`)),
    )
    .get('/tokens/:file', (c) => {
      // parseInt stops at the first character that is no digit, so "1008.json" gives 1008, where
      // Number would give NaN.
      const token = getWorld().artworks.get(Number.parseInt(c.req.param('file'), 10));
      return token?.record.nft_data ? c.json(describeToken(token.record)) : c.notFound();
    })
    .get('/cast', (c) => c.html(castPage()))
    .get('/display/:id', async (c) => {
      const html = await displayPage(getWorld(), c.req.param('id'), new URL(c.req.url).origin);
      return html ? c.html(html) : c.notFound();
    })
    .get('/social/:provider', (c) => {
      const html = socialPage(c.req.param('provider'));
      return html ? c.html(html) : c.notFound();
    })
    .get('/confirmEmail/:email', (c) => {
      const member = accountOfEmail(getWorld(), c.req.param('email'));
      // Has to be worked out before the next line sets the flag: the first visit gives 1, a later
      // one 2, and an address without an account 3.
      const answer = !member ? 3 : member.user.verified ? 2 : 1;
      if (member) member.user.verified = true;
      return c.redirect(`/confirmed?v=${answer}`);
    })
    .get('/confirmed', (c) => {
      // 3 has no text here, so it gets the fallback below, as does a missing or unknown v.
      const texts: Record<string, string> = {
        1: 'Your e-mail address is confirmed.',
        2: 'This address was confirmed before.',
      };
      return c.html(
        page('E-mail address', `<p>${texts[c.req.query('v') ?? ''] ?? 'This link is not valid.'}</p>`),
      );
    });
}
