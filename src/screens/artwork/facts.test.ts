import type { TransferParams } from '@/models/transfer';
import { formatArtwork } from '@/view-models/artwork';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { getEditionsLine, getLoanText, getPriceText, getSizeText } from './facts';

const OWNER = 7;
const base = {
  price: 1200,
  currency: 'USD',
  loan_price: 25,
  uploader: { user_id: OWNER, display_name: 'Ada' },
};
const link: TransferParams = {
  type: 'artworkTransfer',
  publishUniqueSeq: 'x',
  actionId: 'share',
  actionParameters: [{ id: '3', name: 'rent', parameters: '{}', price: '$30', timeLimit: ' / 3 mo' }],
};
const freeLoan: TransferParams = {
  ...link,
  actionParameters: [{ id: '2', name: 'loan', parameters: '{}', timeLimit: ' / 2 mo' }],
};

it.each([
  ['its own', {}, {}, undefined, '$1,200'],
  ['with cents', { price: 1234.5678 }, {}, undefined, '$1,234.5678'],
  ['hidden by its owner', { hide_price: true }, {}, undefined, undefined],
  ['hidden from others only', { hide_price: true }, {}, OWNER, '$1,200'],
  ['hidden by the channel', {}, { isPriceHidden: true }, OWNER, undefined],
  ['of a private link', {}, { transferParams: link }, undefined, '$30'],
  ['not that of a work lent for free', {}, { transferParams: freeLoan }, undefined, undefined],
  ['none', { price: null }, {}, undefined, undefined],
])('the price is %s', (_, changes, opening, userId, expected) => {
  const artwork = createArtwork({ ...base, ...changes });
  expect(getPriceText(formatArtwork(artwork), artwork, { artwork, ...opening }, userId)).toBe(expected);
});

it('tells what a loan costs where the work is lent, and how long one over a link lasts', () => {
  const artwork = createArtwork(base);
  const loanIn = (opening: object) => getLoanText(formatArtwork(artwork), artwork, { artwork, ...opening });
  const inChannel = (commercial_rule: 'loan' | 'sell') => ({
    channel: createChannel({ type: 'CT', commercial_rule }),
  });
  expect(loanIn(inChannel('loan'))).toBe('$25mo');
  expect(loanIn({ ...inChannel('loan'), isPriceHidden: true })).toBeUndefined();
  expect(loanIn(inChannel('sell'))).toBeUndefined();
  expect(loanIn({})).toBeUndefined();
  expect(loanIn({ transferParams: link })).toBe(' / 3 mo');
  expect(loanIn({ transferParams: freeLoan })).toBe('2 mo');
});

it('names the size and the editions', () => {
  const file = { media_type: 'VIDEO' as const };
  expect(getSizeText({ file_metadata: { ...file, width: 1920, height: 1080, video_fps: 30 } })).toBe(
    '1920x1080 30 fps',
  );
  expect(getSizeText({ file_metadata: { ...file, video_fps: 25 } })).toBe('25 fps');

  const editions = [2, 5].map((edition_number) => ({ id: edition_number, edition_number }));
  const artwork = createArtwork({ total_copies: 10, editions });
  expect(getEditionsLine(artwork, 'My Vault')).toBe('Editions 2, 5 of 10');
  expect(getEditionsLine(artwork)).toBe('Editions of 10');
  expect(getEditionsLine(createArtwork({ total_copies: 10, editions: undefined }), 'My Vault')).toBe(
    'Edition of 10',
  );
});
