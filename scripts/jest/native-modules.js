// Mocks the native modules. Methods without a mock here resolve to null.
/* global jest */
const NativeModules = require('react-native/Libraries/BatchedBridge/NativeModules').default;

// React asks for the time at every element; the preset's mock keeps each of these calls.
globalThis.performance.now = Date.now;

const subscribe = () => ({ remove() {} });

const ANSWERS = {
  SettingsManager: { getConstants: () => ({ settings: {} }) },
  OrientationDirector: { onDeviceOrientationChanged: subscribe },
  RNPermissions: { checkNotifications: async () => ({ status: 'denied', settings: {} }) },
  RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: {} }) },
};

/** Modules that libraries look up by name; they also work without them. */
const LOOKED_UP = [
  'CaptureProtection',
  'FBAccessToken',
  'FBLoginManager',
  'FBSettings',
  'IntercomEventEmitter',
  'IntercomModule',
  'PushyModule',
  'RNAppsFlyer',
  'RNCNetInfo',
  'RNGCCastContext',
  'RNGCCastSession',
  'RNGCDiscoveryManager',
  'RNGCRemoteMediaClient',
  'RNGCSessionManager',
];

const answerNull = async () => null;

function mockNativeModule(name) {
  const answers = { getConstants: () => ({}), ...ANSWERS[name] };
  // Without `then`, as a promise that resolves to the mock would take it for another promise.
  const isCall = (key) => typeof key === 'string' && key !== 'then';
  return new Proxy(answers, { get: (_, key) => answers[key] ?? (isCall(key) ? answerNull : undefined) });
}

LOOKED_UP.forEach((name) => {
  const value = mockNativeModule(name);
  Object.defineProperty(NativeModules, name, { configurable: true, enumerable: true, value });
});

jest.mock('react-native/Libraries/TurboModule/TurboModuleRegistry', () => {
  const { get } = jest.requireActual('react-native/Libraries/TurboModule/TurboModuleRegistry');
  return { get, getEnforcing: (name) => get(name) ?? mockNativeModule(name) };
});

function mockStorage() {
  const texts = new Map();
  const getItem = async (key) => texts.get(key) ?? null;
  const setItem = async (key, text) => void texts.set(key, text);
  const removeItem = async (key) => void texts.delete(key);
  return {
    default: { getItem, setItem, removeItem, getAllKeys: async () => [...texts.keys()] },
    getItemAsync: getItem,
    setItemAsync: setItem,
    deleteItemAsync: removeItem,
  };
}

jest.mock('expo-sqlite/kv-store', () => ({ __esModule: true, ...mockStorage() }));
jest.mock('expo-secure-store', () => mockStorage());
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const mockPlayer = { addListener: subscribe, play() {}, pause() {}, replay() {} };
jest.mock('expo-video', () => ({
  clearVideoCacheAsync: async () => {},
  setVideoCacheSizeAsync: async () => {},
  useVideoPlayer: () => mockPlayer,
  VideoAirPlayButton: () => null,
  VideoView: () => null,
}));
const mockSound = {
  addListener: subscribe,
  play() {},
  pause() {},
  remove() {},
  release() {},
  seekTo: answerNull,
};
jest.mock('expo-audio', () => ({ createAudioPlayer: () => mockSound, setAudioModeAsync: async () => {} }));
jest.mock('expo-navigation-bar', () => ({ NavigationBar: { setHidden() {}, setStyle() {} } }));
jest.mock('react-native-iap', () => ({}));
const mockNotice = {
  addEventListener: subscribe,
  show: answerNull,
  hide: answerNull,
  enableControl: answerNull,
};
jest.mock('react-native-audio-api', () => ({ PlaybackNotificationManager: mockNotice }));

// Errors that the app would only report fail the test.
const mockThrow = (error) => {
  throw error;
};
jest.mock('@sentry/react-native', () => ({ init() {}, captureException: mockThrow }));
jest.mock('@amplitude/analytics-react-native', () => ({}));
