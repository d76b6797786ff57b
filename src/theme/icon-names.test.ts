/** @jest-environment node */
import { openSync } from 'fontkit';

import { ICON_CODES } from './icon-names';

test('the font draws every icon', () => {
  const font = openSync(`${__dirname}/../assets/fonts/icomoon.ttf`);
  if (!('hasGlyphForCodePoint' in font)) throw new Error('This file holds several fonts');
  // A code point can be mapped to a glyph whose outline is empty, which would show nothing, so the
  // path must hold drawing commands too.
  const missing = Object.entries(ICON_CODES).filter(
    ([, code]) => !font.hasGlyphForCodePoint(code) || !font.glyphForCodePoint(code).path.commands.length,
  );
  expect(missing).toEqual([]);
});
