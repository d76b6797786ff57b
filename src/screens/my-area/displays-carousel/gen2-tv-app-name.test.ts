/*
 * Digits don't hide a default name, but the K left over from "Apple TV 4K" does.
 */
import { getGen2TVAppName } from './gen2-tv-app-name';

test.each([
  ['Apple TV', 'Apple TV #12'],
  ['Apple TV 4', 'Apple TV 4 #12'],
  ['Chromecast2', 'Chromecast2 #12'],
  ['Apple TV 4K', 'Apple TV 4K'],
  ['Living Room', 'Living Room'],
])('%s is shown as %s', (name, shown) => expect(getGen2TVAppName(name, 12)).toBe(shown));
