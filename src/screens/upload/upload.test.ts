/*
 * Tests the parts of the upload that work without a screen: the page's address, the reading of its
 * messages, and the state of the files. The last group plays whole sequences of events through
 * `applyUploadEvent`, starting from no rows, and compares just the outcome at their end.
 */
import { getURL } from '@/environment/environment';

import { uploadAddress } from './upload-address';
import { readUploadMessage } from './upload-bridge';
import { applyUploadEvent, uploadOutcome, type UploadEvent, type UploadProgress } from './upload-rows';

test('the address says what the upload is for, and no value can add to it', () => {
  const address = (params: Parameters<typeof uploadAddress>[0]) =>
    uploadAddress(params).replace(getURL(), '');
  expect(address({ uploadFrom: 'portfolio' })).toBe('/home/mobile_upload?fromIframe=true&from=portfolio');
  expect(address({ artworkID: 7 })).toBe('/home/mobile_upload?fromIframe=true&artworkId=7');
  // The "&" and "=" within the value come out as %26 and %3D, so it remains one parameter.
  expect(address({ fromWalletConnect: true, cryptoAddress: '0x1&artworkId=7' })).toBe(
    '/mobile_upload_cloud?fromIframe=true&open=IPFS&returnToApp=true&address=0x1%26artworkId%3D7',
  );
});

describe('messages of the page', () => {
  // Messages come from the service's own address unless a test names another. A payload left out
  // is missing from the JSON, too.
  const read = (action: string, payload?: unknown, origin = getURL()) =>
    readUploadMessage(JSON.stringify({ action, payload }), origin);

  it('hears other hosts only when they close their window', () => {
    const other = 'https://storage.example';
    expect(read('windowClose', undefined, other)).toEqual({ action: 'windowClose' });
    for (const action of ['openInBrowser', 'open', 'updateUploadSuccess', 'filestackUploadsFinished']) {
      expect(read(action, 'https://a.example', other)).toBeUndefined();
    }
  });

  it('opens web addresses only', () => {
    expect(read('open', 'https://a.example/')).toEqual({ action: 'openOverPage', url: 'https://a.example/' });
    expect(read('open', '/site/faq')?.action).toBe('openSite');
    // The addresses have schemes that the web view must not be sent to; null stands for a payload
    // that isn't text.
    for (const address of ['file:///etc/hosts', 'sms:1', 'javascript:alert(1)', null]) {
      expect(read('openInBrowser', address)).toBeUndefined();
    }
  });
});

describe('the files under way', () => {
  const start = (uploadID: string): UploadEvent => ({
    type: 'started',
    row: { uploadID, artworkName: uploadID, uploadingArtworkID: 1 },
  });
  // One shared object, as `outcomeOf` counts the errors by comparing with it; a copy would not be
  // counted.
  const broke: UploadEvent = { type: 'broke' };
  const outcomeOf = (events: UploadEvent[]) =>
    uploadOutcome(
      events.reduce<UploadProgress[]>(applyUploadEvent, []),
      events.filter((event) => event === broke).length,
    );
  const succeeded = (uploadID: string): UploadEvent => ({ type: 'succeeded', uploadID });
  const cancelled = (uploadID: string): UploadEvent => ({ type: 'cancelled', uploadID });

  // An error marks each uploading row as failed, since it names no file. With a, b and c started,
  // one error and then b's success leave two failed rows for one error: more than it explains, so
  // the outcome is "nothing". With a alone broken and b started afterwards, one failed row matches
  // one error, and b's success gives "arrived".
  it.each<[string, UploadEvent[], ReturnType<typeof uploadOutcome>]>([
    ['one, named otherwise', [start('a'), succeeded('x')], 'arrived'],
    ['one of two', [start('a'), start('b'), succeeded('a')], 'uploading'],
    ['a known one again', [start('a'), start('a'), succeeded('a')], 'arrived'],
    [
      'one arrives, the other is cancelled',
      [start('a'), start('b'), succeeded('a'), cancelled('b')],
      'arrived',
    ],
    [
      'only a cancelled one, which the page goes on with',
      [start('a'), cancelled('a'), succeeded('a')],
      'nothing',
    ],
    ['one breaks, the next arrives', [start('a'), broke, start('b'), succeeded('b')], 'arrived'],
    [
      'another breaks, this one goes on',
      [start('a'), start('b'), broke, { type: 'progressed', uploadID: 'b', progress: 70 }],
      'uploading',
    ],
    [
      'one breaks, one arrives, and the third has reported nothing since',
      [start('a'), start('b'), start('c'), broke, succeeded('b')],
      'nothing',
    ],
    [
      'a late report of progress',
      [start('a'), succeeded('a'), { type: 'progressed', uploadID: 'a', progress: 100 }],
      'arrived',
    ],
  ])('%s', (_name, events, outcome) => expect(outcomeOf(events)).toBe(outcome));
});
