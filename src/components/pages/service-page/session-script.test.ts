/*
 * Runs the generated session script against a fake location and storage. A page on the service's
 * host must get the entries and one reload, a second run over the same storage must change
 * nothing, and a page on another host must see no trace of the script.
 */
import { getSmallUrl } from '@/environment/environment';

import { sessionScript } from './session-script';

const PAGE = 'https://service.example/upload';

/** Runs the script in a page of this host that spies on it through a function it has replaced. */
function runAt(host: string, stored: Record<string, string> = {}) {
  const script = sessionScript(PAGE, { id: 7, token: 'secret' }, 'device');
  const read: unknown[] = [];
  // Records each callback passed to `every`. The answer comes from `filter`, because calling
  // `every` here would call this mock again.
  const every = jest.spyOn(Array.prototype, 'every').mockImplementation(function (this: unknown[], test) {
    read.push(test);
    return this.filter((item, index) => test(item, index, this)).length === this.length;
  });
  const location = { host, replace: jest.fn() };
  const localStorage = {
    getItem: (key: string) => stored[key] ?? null,
    setItem: (key: string, text: string) => void (stored[key] = text),
  };
  try {
    // The parameters shadow the globals of the same names, so the script touches only these two
    // objects.
    new Function('location', 'localStorage', script)(location, localStorage);
  } finally {
    // Runs even if the script throws, so the mock can't leak into later code.
    every.mockRestore();
  }
  return { stored, read, replace: location.replace };
}

test('the session goes to pages of the service only, and once', () => {
  const { stored, replace } = runAt(getSmallUrl());
  expect(stored).toMatchObject({ 'ngStorage-token': '"secret"', 'ngStorage-publicToken': '"device"' });
  expect(replace).toHaveBeenCalledWith(PAGE);
  // `stored` was filled by the first run, so the compared keys match and the script returns before
  // the reload.
  expect(runAt(getSmallUrl(), stored).replace).not.toHaveBeenCalled();

  const foreign = runAt('elsewhere.example');
  expect(foreign).toMatchObject({ stored: {}, read: [] });
  expect(foreign.replace).not.toHaveBeenCalled();
});
