/*
 * Builds the page for one display, with a QR code and a link that carry its ID and pairing code to
 * /add-device. A display that has an owner gets a short notice without the code, and an unknown ID
 * gives undefined, which the route answers with 404.
 */
import QRCode from 'qrcode';

import type { World } from '../world/world';
import { escapeHtml, page } from './layout';

/** The screen of an unpaired display: its ID and code, as a QR code and as text. */
export async function displayPage({ displays }: World, id: string, origin: string) {
  const display = displays.get(Number(id));
  if (!display) return undefined;
  if (display.owner) return page(display.device.name ?? 'Display', '<p>This display is paired.</p>');
  const { platform } = display.device;
  const query = new URLSearchParams({
    deviceId: id,
    shortSecret: display.pairingCode,
    deviceName: `New ${platform}`,
    deviceType: platform,
  });
  // URLSearchParams writes a space as "+", but a real plus as "%2B", so this replacement touches
  // nothing but spaces.
  const link = `${origin}/add-device?${query.toString().replaceAll('+', '%20')}`;
  return page(
    'Pair Screen',
    `${await QRCode.toString(link, { type: 'svg', margin: 2 })}
<p>Display ID: <b>${escapeHtml(id)}</b></p><p>Code: <b>${escapeHtml(display.pairingCode)}</b></p>
<a class="button" href="${escapeHtml(link)}">Open the link of this code</a>`,
  );
}
