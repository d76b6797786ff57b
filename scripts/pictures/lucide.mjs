import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { root } from '../setup.mjs';

/** The SVG elements of a Lucide icon. */
export const strokes = (name) =>
  readFileSync(join(root, `node_modules/lucide-static/icons/${name}.svg`), 'utf8')
    .match(/<(path|circle)[^>]*>/g)
    .join('');
