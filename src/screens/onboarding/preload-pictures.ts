/*
 * Collects the addresses of the welcome slides' pictures and of some artcast covers, then hands
 * them to the image cache in one call.
 */
import { getAtmospheres } from '@/api/atmospheres';
import { BUSINESS_ONBOARDING_CAROUSEL_URL, readPublishedFile } from '@/api/configuration-files';
import { preloadImages } from '@/platform/image-cache';
import { getCoverImages } from '@/view-models/channel';

import type { WelcomeFile } from './welcome-file';

/**
 * Slide types that have a picture to preload; a slide of type "video" adds nothing, nor does one
 * without a `uri`.
 */
const PICTURES = ['image', 'large-image'];

export const ATMOSPHERES = 3;
export const ARTCASTS_OF_EACH = 2;

/** Preloads the pictures of the last steps while the questions are answered. */
export async function preloadBusinessSignUpImages() {
  // Callers don't await this, so a failure has to end here.
  try {
    const { data = [] } = await readPublishedFile<WelcomeFile>(BUSINESS_ONBOARDING_CAROUSEL_URL);
    const slides = data.flatMap(({ type, uri }) => (uri && PICTURES.includes(type) ? [uri] : []));
    const atmospheres = (await getAtmospheres(ATMOSPHERES)) ?? [];
    const covers = atmospheres
      .flatMap(({ artcasts }) => artcasts.slice(0, ARTCASTS_OF_EACH))
      .flatMap(({ cover, cover_extra }) => getCoverImages(cover, cover_extra))
      .map(({ uri }) => uri);
    preloadImages([...slides, ...covers]);
  } catch {
    // Ignored: the pictures load when they are shown.
  }
}
