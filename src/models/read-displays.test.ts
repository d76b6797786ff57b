import { readDisplayGroup } from './read-displays';

const platformsIn = (id: unknown, ...devices: object[]) =>
  readDisplayGroup({
    id,
    devices: devices.map((device, index) => ({ id: index + 1, ...device })),
  })?.devices.map(({ platform }) => platform);

const [apple, lg, samsung] = ['tvOS', 'webOS', 'tizen'].map((platform) => ({ platform }));
const [tvApp, player] = [{ platform: null, is_online: false }, { platform: null }];

test.each([
  ['a TV app reports whether it is online', '0', [apple, tvApp, player], ['tvOS', 'otherTV', null]],
  ['a group is of one make', '7', [samsung, apple, tvApp, player], ['tizen', 'tvOS', 'tvOS', 'tizen']],
  ['unless it is mixed', '7', [apple, lg, tvApp, player], ['tvOS', 'webOS', 'otherTV', null]],
])('a display without a platform: %s', (_, group, devices, platforms) => {
  expect(platformsIn(group, ...devices)).toEqual(platforms);
});

test('ids are compared, so they have one type', () => {
  const sent = { id: 71, name: {}, devices: [{ id: '5', name: 7, location: {} }, { name: 'No id' }, 'text'] };
  expect(readDisplayGroup(sent)).toEqual({ id: '71', devices: [{ id: 5, name: '7' }] });
  expect(readDisplayGroup({ id: '71', devices: null })?.devices).toEqual([]);
});
