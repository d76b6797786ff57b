import type { World } from '../world/world';
import { escapeHtml, page } from './layout';

/** Pays for one work with a card, as far as a card can be had here. The endings of its addresses tell the app how it went. */
export function paymentPage({ artworks }: World, query: Record<string, string>) {
  const artwork = artworks.get(Number(query.artworkId))?.record;
  if (!artwork) return page('Payment', '<p>This artwork is not available.</p>');
  const isRent = query.type === 'rent';
  const ending = isRent ? '-rent' : '';
  const price = isRent ? `${artwork.loan_price} a month` : artwork.price;
  return page(
    isRent ? 'Rent this artwork' : 'Buy this artwork',
    `<img src="${escapeHtml(artwork.thumbnail_path)}" alt="">
<h2>${escapeHtml(artwork.title)}</h2>
<p class="soft">${escapeHtml(artwork.artist.display_name)}</p>
<p>No card is charged: the local service only writes down that you paid.</p>
<p id="problem" role="alert"></p>
<button class="main" id="pay">Pay $${escapeHtml(price)}</button>
<a class="button" href="/buy/pending${ending}">Pay later</a>
<a class="button" href="/buy/failure${ending}">Let the card be refused</a>
<a class="button" href="/buy?afterPurchaseBack=true">Back to the artwork</a>
<script>
  const order = ${JSON.stringify({ artworkId: artwork.id, type: isRent ? 'rent' : 'artwork' })};
  document.getElementById('pay').onclick = async () => {
    const token = JSON.parse(localStorage.getItem('ngStorage-token') || 'null');
    const form = new FormData();
    Object.entries(order).forEach(([name, value]) => form.append(name, value));
    const reply = await fetch('/Server/billing/payByCard', { method: 'POST', body: form, headers: token ? { 'X-MyApiTokenHeader': token } : {} });
    if (reply.ok) location.href = '/buy/success${ending}';
    else document.getElementById('problem').textContent = 'Please sign in to the app first.';
  };
</script>`,
  );
}

const OUTCOMES = {
  success: 'Thank you. The artwork is yours.',
  pending: 'Your payment is on its way.',
  failure: 'The payment was refused.',
};

export const outcomePage = (outcome: string) =>
  page('Payment', `<p>${OUTCOMES[outcome.replace('-rent', '') as keyof typeof OUTCOMES] ?? ''}</p>`);
