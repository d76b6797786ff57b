/*
 * Leads the hook through one series of channels and compares all toasts at the end, with the toast
 * function mocked.
 */
import { renderHook } from '@testing-library/react';

import { showArtTourToast } from '@/alerts/toast-presets';
import type { Channel } from '@/models/channel';

import { useTellChannel } from './use-tell-channel';

jest.mock('@/alerts/toast-presets');

it('tells of each channel once it is crossed into, also after pages that belong to none', () => {
  const [dawn, dusk] = [1, 2].map((id) => ({ id }) as Channel);
  const { rerender } = renderHook((channel?: Channel) => useTellChannel(channel));
  // The first dawn is silent, gaps and the copied dusk change nothing, so two crossings remain:
  // into dusk, then back into dawn.
  [dawn, undefined, dawn, undefined, dusk, { ...dusk }, dawn].forEach((channel) => rerender(channel));
  expect(jest.mocked(showArtTourToast).mock.calls).toEqual([[dusk], [dawn]]);
});
