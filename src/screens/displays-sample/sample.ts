/*
 * Supplies fixed texts for the sample displays and builds picture addresses that end in a random
 * number from 100 to 349.
 */
import { RANDOM_PICTURES_URL } from '@/environment/settings';

export const SAMPLE = {
  name: 'Living Room Display',
  location: 'Home',
  group: 'Gallery Displays (4)',
  count: '3 Devices',
};

/** A different picture on each call. */
export const getRandomImage = () => ({
  uri: `${RANDOM_PICTURES_URL}${Math.floor(Math.random() * 250) + 100}`,
});
