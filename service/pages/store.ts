/*
 * Plays the phone's store, with purchases kept in the storePurchases of the current world. The app
 * lists products and opens the sheet, whose Buy button creates a purchase and posts it to the
 * opener. From then on the purchase is listed as unfinished for its device until the app calls
 * finish, so one that was interrupted can be picked up again.
 */
import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import { PACKS } from '../resources/credits';
import type { World } from '../world/world';
import { escapeHtml, page } from './layout';

/** The store's payment sheet. */
const sheet = (name: string, query: string) =>
  page(
    'Store',
    `<p class="soft">This page takes the place of the phone's store. No money is charged.</p>
<h2>${escapeHtml(name)}</h2>
<button class="main" id="buy">Buy</button>
<button id="cancel">Cancel</button>
<button id="fail">Let it fail</button>
<script>
  const answer = (reply) => {
    if (window.opener) window.opener.postMessage({ source: 'orvo-store', ...reply }, location.origin);
    window.close();
  };
  document.getElementById('buy').onclick = async () =>
    answer({ purchase: await (await fetch('/store/purchases?${query}', { method: 'POST' })).json() });
  document.getElementById('cancel').onclick = () => answer({});
  document.getElementById('fail').onclick = () => answer({ error: 'Your card was declined.' });
</script>`,
  );

/** Stands in for the phone's store in a browser: lists a purchase as unfinished until the app finishes it. */
export function store(getWorld: () => World) {
  const app = new Hono();
  return app
    .get('/store/products', (c) => {
      // Without ids the list holds one empty text, which equals no product ID, and the answer is
      // an empty array.
      const ids = (c.req.query('ids') ?? '').split(',');
      // A price of 10 is shown as "9.00 €".
      return c.json(
        PACKS.map(({ value, price }) => ({
          productId: `credits_${value}`,
          currency: 'EUR',
          localizedPrice: `${(price * 0.9).toFixed(2)} €`,
        })).filter(({ productId }) => ids.includes(productId)),
      );
    })
    .get('/store/buy', (c) =>
      c.html(sheet(c.req.query('productId') ?? '', new URLSearchParams(c.req.query()).toString())),
    )
    .post('/store/purchases', (c) => {
      // The sheet repeats its own query in this call, so what the app gave to "/store/buy" arrives
      // here.
      const { productId = '', buyer, device = '' } = c.req.query();
      const purchase = {
        productId,
        buyer,
        transactionId: randomUUID(),
        transactionDate: Date.now(),
        transactionReceipt: randomUUID(),
      };
      // The device is stored for the unfinished list but left out of the answer, as it is when
      // that list is sent.
      getWorld().storePurchases.set(purchase.transactionId, { ...purchase, device });
      return c.json(purchase);
    })
    .get('/store/unfinished', (c) =>
      c.json(
        [...getWorld().storePurchases.values()]
          .filter(({ device, isFinished }) => device === c.req.query('device') && !isFinished)
          .map(({ device: _, isCredited: _isCredited, ...purchase }) => purchase),
      ),
    )
    .post('/store/finish', (c) => {
      const purchase = getWorld().storePurchases.get(c.req.query('transactionId') ?? '');
      // Changes the stored object itself, which takes it off the unfinished list but keeps it in
      // the map. Finishing it twice therefore answers done: true both times, and an unknown ID
      // answers false.
      if (purchase) purchase.isFinished = true;
      return c.json({ done: Boolean(purchase) });
    });
}
