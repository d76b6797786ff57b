/*
 * Renders the log hook for an active page, hides the document and expects the pause flag in the
 * shared store.
 */
import { act, renderHook } from '@testing-library/react';

import type { Artwork } from '@/models/artwork';
import { store } from '@/store/store';
import { setMiniPaused } from '@/store/video-player';

import { usePreviewLog } from './use-preview-log';

jest.mock('@react-navigation/native', () => ({ useRoute: () => ({ key: 'page' }) }));

it('a film that still loads when people turn to another tab does not start there', () => {
  store.dispatch(setMiniPaused(false));
  // `begin` isn't called, so this covers the pause that comes before the `isRunning` check.
  renderHook(() => usePreviewLog({ artwork: { id: 1 } as Artwork, channel: null }, true));
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(store.getState().videoPlayer.miniPlayerPaused).toBe(true);
});
