import type { Artwork } from '@/models/artwork';
import type { DisplayGroup } from '@/models/display';
import type { Member } from '@/models/member';

/** Creates a new store from what is in storage, and waits until it is restored. */
async function start() {
  jest.resetModules();
  const { store, persistor, reset } = await import('./store');
  await new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });
  return { store, persistor, reset };
}

const display = { id: 5, name: 'Hall', platform: 'tvOS' } as const;
const artwork = { id: 7, title: 'Tide' } as Artwork;
const member = { id: 9, display_name: 'Ada' } as Member;

async function fill() {
  const app = await start();
  const { setDevices, setCurrent, setStatus, updateRecentDevices } = await import('./remote');
  const { addArtworkToPlaylist, setRepeatMode, setPaused } = await import('./video-player');
  const { toggleGetStartedCarousel, toggleModalGuides } = await import('./get-started-modal');
  const { addContentToRecentlyPlayed } = await import('./recently-played-content');
  const { setUserData } = await import('./user-data');
  const { setVoiceActingStyle } = await import('./settings');
  const { replaceOwnLists, setLoaded, setRemembered } = await import('./my-area');
  const { showToast } = await import('./toast');
  const { openModal } = await import('./modals');
  [
    setUserData({ id: 3, token: 'secret', verified: true }),
    setDevices([{ id: '0', name: '', devices: [display] }] as DisplayGroup[]),
    setCurrent(display),
    setStatus({ is_online: true }),
    updateRecentDevices(5),
    addArtworkToPlaylist(artwork),
    setRepeatMode('auto'),
    setPaused(false),
    toggleGetStartedCarousel(),
    toggleModalGuides(),
    addContentToRecentlyPlayed(artwork),
    setVoiceActingStyle('voice-1'),
    setLoaded(true),
    replaceOwnLists({ wishlist: [artwork], subscribedMembers: [member] }),
    setRemembered(true),
    showToast({ text: 'Saved' }),
    openModal('QR_READER'),
  ].forEach((action) => app.store.dispatch(action));
  await app.persistor.flush();
  return app;
}

beforeEach(() => localStorage.clear());

test('a restart brings back the persisted fields and nothing else', async () => {
  await fill();
  const state = (await start()).store.getState();

  expect(state.userData).toEqual({ id: 3, token: 'secret', verified: true, restricted: 'T' });
  expect(state.remote).toMatchObject({ current: display, recentDevices: [5], devices: null, status: {} });
  expect(state.videoPlayer).toMatchObject({
    playlist: { artworks: [artwork], channels: [] },
    repeatMode: 'auto',
    paused: true,
  });
  expect(state.getStartedModal).toMatchObject({
    isGetStartedCarouselVisible: false,
    isModalGuidesOpen: false,
  });
  expect(state.recentlyPlayedContent).toEqual({ channels: [], artworks: [artwork] });
  expect(state.settings.voiceActingStyle).toBe('voice-1');
  expect(state.myArea).toMatchObject({
    subscribedMembers: [member],
    isRemembered: true,
    wishlist: [],
    loaded: false,
  });
  expect(state.toast.currentToast).toBeNull();
});

test('what a stored record lacks is initial, such as the filter for sensitive content', async () => {
  localStorage.setItem('persist:userDataReducer', JSON.stringify({ id: '3' }));
  localStorage.setItem('persist:settings', JSON.stringify({ voiceActingStyle: '"voice-1"' }));
  const { store } = await start();
  expect(store.getState().userData).toEqual({ id: 3, restricted: 'T' });
  expect(store.getState().settings).toMatchObject({ voiceActingStyle: 'voice-1', isArtTourHLSEnabled: true });
});

test('a record that can not be read costs only its own slice', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  localStorage.setItem('persist:search', '{"recentSearches": nonsense');
  localStorage.setItem('persist:userDataReducer', JSON.stringify({ id: '3' }));
  const { store } = await start();
  expect(store.getState().search.recentSearches).toEqual([]);
  expect(store.getState().userData.id).toBe(3);
});

test('what is damaged in storage is initial again, and the rest of its slice stays', async () => {
  await fill();
  const initial = (await import('./root-reducer')).rootReducer(undefined, { type: '' });
  for (const key of Object.keys(localStorage)) {
    const names = Object.keys(JSON.parse(localStorage[key] as string) as object);
    localStorage.setItem(key, JSON.stringify(Object.fromEntries(names.map((name) => [name, 'null']))));
  }
  const { userData, ...rest } = (await start()).store.getState();
  expect({ ...initial, ...rest }).toEqual(initial);
  expect(userData.restricted).toBe('T');

  const queue = { artworks: [null, artwork], channels: {} };
  const fields = { playlist: queue, repeatMode: 5, currentArtwork: 7 };
  const texts = Object.entries(fields).map(([name, value]) => [name, JSON.stringify(value)]);
  localStorage.setItem('persist:videoPlayer', JSON.stringify(Object.fromEntries(texts)));
  expect((await start()).store.getState().videoPlayer).toMatchObject({
    playlist: { artworks: [artwork], channels: [] },
    repeatMode: 'none',
    currentArtwork: 7,
  });
});

test('a reset empties what belongs to the session, on the device too', async () => {
  const { store, persistor, reset } = await fill();
  const initial = (await import('./root-reducer')).rootReducer(undefined, { type: '' });
  store.dispatch(reset());

  const { artTour, landingLoader, getStartedModal, toast, notification, alert, ...session } =
    store.getState();
  expect({ ...initial, ...session }).toEqual(initial);
  expect(getStartedModal).toMatchObject({ isGetStartedCarouselVisible: false, isModalGuidesOpen: true });
  expect(toast.currentToast).toEqual({ text: 'Saved' });

  await persistor.flush();
  const afterRestart = (await start()).store.getState();
  expect(afterRestart.userData).toEqual({ restricted: 'T' });
  expect(afterRestart.videoPlayer).toEqual(initial.videoPlayer);
  expect(afterRestart.remote).toEqual(initial.remote);
  expect(afterRestart.getStartedModal.isGetStartedCarouselVisible).toBe(false);
});
