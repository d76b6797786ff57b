/*
 * Finds the recipe for a picture from its kind and number. Works bring their own recipe from the
 * world, members mostly get a portrait, the tour has a fixed list, and the other kinds compute
 * style, palette and seed from the number. An unknown kind, number or work gives undefined.
 */
import type { World } from '../world/world';
import type { Recipe } from './draw';
import { PALETTE_NAMES } from './palettes';
import { STYLE_NAMES } from './styles';

/** The size at which lists and pages show a work. */
const SHOWN = 720;

/**
 * Fits the longer side and keeps the proportions, but does not enlarge. A work of 1600 by 1000
 * with a limit of 720 has scale 0.45 and becomes 720 by 450.
 */
const shrink = (recipe: Recipe, longest: number): Recipe => {
  const scale = Math.min(1, longest / Math.max(recipe.width, recipe.height));
  return { ...recipe, width: Math.round(recipe.width * scale), height: Math.round(recipe.height * scale) };
};

/** Neighbouring numbers give pictures that look nothing alike. */
const numbered = (id: number, width: number, height = width): Recipe => ({
  style: STYLE_NAMES[(id * 7) % STYLE_NAMES.length],
  palette: PALETTE_NAMES[(id * 5) % PALETTE_NAMES.length],
  seed: id + 50_000,
  width,
  height,
});

/** What the landing screen and the intro tour show between their films. */
const TOUR: readonly Recipe[] = [
  { style: 'phone', palette: 'coral', seed: 15, width: 1600, height: 1000 },
  { style: 'tv', palette: 'sorbet', seed: 5, width: 1600, height: 1000 },
  { style: 'wall', palette: 'lagoon', seed: 4, width: 1600, height: 1000 },
];

/** How a picture of the service is drawn: `/pictures/<kind>/<id>.jpg`. */
export function findRecipe({ artworks, accounts }: World, kind: string, name: string): Recipe | undefined {
  // Names that are no whole number, such as "abc" or "1.5", end here, as do negative ones.
  const id = Number(name);
  if (!Number.isInteger(id) || id < 0) return undefined;
  const artwork = artworks.get(id)?.recipe;
  switch (kind) {
    case 'artworks':
      return artwork && shrink(artwork, SHOWN);
    case 'originals':
      return artwork;
    case 'members': {
      // An account that isn't found counts as no organisation and so gets a portrait too.
      const isOrganisation = accounts.get(id)?.user.titles[0] === '5';
      return { ...numbered(id, 320), ...(!isOrganisation && { style: 'portrait' }) };
    }
    case 'channels':
      return numbered(id, 960, 600);
    case 'moods':
      return { ...numbered(id, 480), isDimmed: true };
    // The added number keeps kinds apart: channel 3 is "fields" in "dawn", while theme 3, counted
    // as 303, is "truchet" in "noir".
    case 'themes':
      return numbered(id + 300, 480);
    case 'categories':
      return numbered(id + 400, 480);
    case 'guides':
      return numbered(id + 700, 1080, 720);
    // The same sum as for guides, so a guide and its banner share style, palette and seed and
    // differ in their height.
    case 'guide-banners':
      return numbered(id + 700, 1080, 327);
    case 'landing':
      return numbered(id + 502, 1600, 1000);
    case 'tour':
      // Undefined past the end of the list.
      return TOUR[id];
    case 'banners':
    case 'random':
      return numbered(id + 600, 960, 600);
    default:
      return undefined;
  }
}
