// Makes the marks on the buttons that sign in with an account elsewhere: node scripts/pictures/sign-in-marks.mjs
import { Buffer } from 'node:buffer';
import { join } from 'node:path';

import sharp from 'sharp';
import { siApple, siFacebook, siGoogle } from 'simple-icons';

import { root } from '../setup.mjs';

const SIZE = 24;

/** A slice of a disc around the middle of the G, from one angle to another. */
function slice(from, to, color) {
  const corner = (degrees) => {
    const angle = (degrees * Math.PI) / 180;
    return `${12.5 + 40 * Math.cos(angle)} ${12 + 40 * Math.sin(angle)}`;
  };
  return `<path fill="${color}" d="M12.5 12 L${corner(from)} L${corner((from + to) / 2)} L${corner(to)}Z"/>`;
}

const MARKS = {
  'apple-icon': `<path fill="#000" d="${siApple.path}"/>`,
  'facebook-login-icon': `<path fill="#0866FF" d="${siFacebook.path}"/>`,
  'google-icon': `<clipPath id="g"><path d="${siGoogle.path}"/></clipPath><g clip-path="url(#g)">
    ${slice(-50, 48, '#4285F4')}${slice(48, 153, '#34A853')}${slice(153, 207, '#FBBC05')}${slice(207, 320, '#EA4335')}
    <path fill="#4285F4" d="M12 10h12v5H12z"/></g>`,
};

for (const [name, drawing] of Object.entries(MARKS)) {
  for (const scale of [1, 2, 3]) {
    const suffix = scale === 1 ? '' : `@${scale}x`;
    await sharp(Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${drawing}</svg>`), {
      density: 72 * 4,
    })
      .resize(SIZE * scale, SIZE * scale)
      .png({ compressionLevel: 9 })
      .toFile(join(root, `src/assets/${name}${suffix}.png`));
  }
}
