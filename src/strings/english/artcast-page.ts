/**
 * Texts for saving an artcast, crediting its curator and casting it.
 */
export const artcastPage = {
  subscribed: 'Saved',
  curatedBy: 'Curated by',
  subscribe: 'Save',
  featured: 'Featured',
  portrait: 'Portrait',
  googleCast: 'Google Cast',
  airPlay: 'AirPlay',
};
