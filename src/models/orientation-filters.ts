/*
 * Lists the choices of an orientation filter with translated names, the unrestricted one first.
 */
import { translate } from '@/strings/translate';

/**
 * Looked up once, when the module loads, and not again afterwards.
 */
const { all, landscape, portrait } = translate('filters');

export interface OrientationFilter {
  /** The service's portrait parameter: null finds both orientations. */
  key: boolean | null;
  name: string;
  type: 'all' | 'orientation';
}

export const ORIENTATION_FILTERS: readonly OrientationFilter[] = [
  { key: null, name: all, type: 'all' },
  { key: false, name: landscape, type: 'orientation' },
  { key: true, name: portrait, type: 'orientation' },
];
