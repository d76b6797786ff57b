const mockConstants = { scriptURL: '' };
jest.mock('react-native-web/dist/index', () => ({
  TurboModuleRegistry: { get: () => ({ getConstants: () => mockConstants }) },
}));

it.each([
  ['http://192.168.1.20:8081/index.bundle?platform=ios&dev=true', 'http://192.168.1.20:4000'],
  ['http://10.0.2.2:8081/index.bundle?platform=android', 'http://10.0.2.2:4000'],
  ['http://[fe80::1]:8081/index.bundle', 'http://[fe80::1]:4000'],
  ['assets://index.android.bundle', 'http://localhost:4000'],
  ['file:///var/containers/Bundle/main.jsbundle', 'http://localhost:4000'],
])('a phone whose app came from %s asks %s', async (scriptURL, origin) => {
  jest.resetModules();
  mockConstants.scriptURL = scriptURL;
  expect((await import('./local-origin.native')).localOrigin).toBe(origin);
});
