/*
 * Both toggles return a copy, except that landscape, when it is the only orientation, stays on in
 * the same object; switching portrait off turns landscape on.
 */
import type { DisplayGuidelines } from './artwork';

// At least one of the two orientations stays on.

export const toggleLandscape = (guidelines: DisplayGuidelines): DisplayGuidelines =>
  guidelines.portrait_mode || !guidelines.landscape_mode
    ? { ...guidelines, landscape_mode: !guidelines.landscape_mode }
    : guidelines;

export const togglePortrait = (guidelines: DisplayGuidelines): DisplayGuidelines =>
  guidelines.portrait_mode
    ? { ...guidelines, portrait_mode: false, landscape_mode: true }
    : { ...guidelines, portrait_mode: true };
