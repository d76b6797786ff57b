/*
 * Plays a card payment across four pages. The payment page sends the buyer to the bank page on
 * another host, with the address to return to in "back". From there the confirmed page, again on
 * the first host, posts the order to the billing call with the token from localStorage, and then
 * moves on to the success page. Paying later or being refused leads straight to an outcome page.
 */
import type { Artwork } from '@/models/artwork';

import { priceOf } from '../world/prices';
import type { World } from '../world/world';
import { escapeHtml, page } from './layout';

/**
 * Yields one of two fixed texts, so the result can go into links and scripts without being
 * escaped.
 */
const endingOf = ({ type }: Record<string, string>) => (type === 'rent' ? '-rent' : '');

const findArtwork = ({ artworks }: World, query: Record<string, string>): Artwork | undefined =>
  artworks.get(Number(query.artworkId))?.record;

/** Stands in for a card payment. The app reads the result from the URL that the page goes to. */
export function paymentPage(world: World, query: Record<string, string>) {
  const artwork = findArtwork(world, query);
  if (!artwork) return page('Payment', '<p>This artwork is not available.</p>');
  const ending = endingOf(query);
  return page(
    ending ? 'Rent this artwork' : 'Buy this artwork',
    `<img src="${escapeHtml(artwork.thumbnail_path)}" alt="">
<h2>${escapeHtml(artwork.title)}</h2>
<p class="soft">${escapeHtml(artwork.artist.display_name)}</p>
<p>No card is charged: the local service only writes down that you paid.</p>
<button class="main" id="pay">Pay $${priceOf(world, artwork, query)}</button>
<a class="button" href="/buy/pending${ending}">Pay later</a>
<a class="button" href="/buy/failure${ending}">Let the card be refused</a>
<a class="button" href="/buy?afterPurchaseBack=true">Back to the artwork</a>
<script>
  // Another host, as banks are.
  const bank = location.origin.replace('localhost', '127.0.0.1');
  document.getElementById('pay').onclick = () => {
    location.href = bank + '/bank?' + new URLSearchParams({ back: location.origin + '/buy/confirmed' + location.search });
  };
</script>`,
  );
}

/** The bank's page, where the buyer confirms the payment. */
export const bankPage = (back = '') =>
  page(
    'Your bank',
    `<p class="soft">This page takes the place of the bank that confirms a payment.</p>
<p id="known"></p>
<a class="button main" href="${escapeHtml(/^https?:/.test(back) ? back : '')}">Confirm the payment</a>
<script>
  let known = [];
  try {
    known = Object.keys(localStorage).filter((key) => key.startsWith('ngStorage'));
  } catch {
    // A browser can keep other hosts from storing anything.
  }
  document.getElementById('known').textContent = known.length ? 'The app told us: ' + known.join() : 'The app told us nothing.';
</script>`,
  );

/** The page after the bank's: records the payment. */
export const confirmedPage = (query: Record<string, string>) =>
  page(
    'Payment',
    `<p id="state">One moment …</p>
<script>
  const order = ${JSON.stringify({ artworkId: Number(query.artworkId), type: query.type === 'rent' ? 'rent' : 'artwork' })};
  const token = JSON.parse(localStorage.getItem('ngStorage-token') || 'null');
  const form = new FormData();
  Object.entries(order).forEach(([name, value]) => form.append(name, value));
  fetch('/Server/billing/payByCard', { method: 'POST', body: form, headers: token ? { 'X-MyApiTokenHeader': token } : {} }).then(({ ok }) => {
    if (ok) location.replace('/buy/success${endingOf(query)}');
    else document.getElementById('state').textContent = 'Please sign in to the app first.';
  });
</script>`,
  );

/**
 * The keys are the last part of the "/buy/" addresses, without the "-rent" that a rental adds.
 */
const OUTCOMES = {
  success: 'Thank you. The artwork is yours.',
  pending: 'Your payment is on its way.',
  failure: 'The payment was refused.',
};

/**
 * "success-rent" loses its ending and shows the same text as "success". An unknown outcome gives a
 * page with an empty paragraph.
 */
export const outcomePage = (outcome: string) =>
  page('Payment', `<p>${OUTCOMES[outcome.replace('-rent', '') as keyof typeof OUTCOMES] ?? ''}</p>`);
