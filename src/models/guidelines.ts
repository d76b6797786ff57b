import type { DisplayGuidelines } from './artwork';

// What plays is always meant for one of the two orientations.

export const toggleLandscape = (guidelines: DisplayGuidelines): DisplayGuidelines =>
  guidelines.portrait_mode || !guidelines.landscape_mode
    ? { ...guidelines, landscape_mode: !guidelines.landscape_mode }
    : guidelines;

export const togglePortrait = (guidelines: DisplayGuidelines): DisplayGuidelines =>
  guidelines.portrait_mode
    ? { ...guidelines, portrait_mode: false, landscape_mode: true }
    : { ...guidelines, portrait_mode: true };
