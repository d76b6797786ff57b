/*
 * Checks which actions a person gets for a work, and in which order, by the three ways of reaching
 * it: directly, in a channel or over a private link. Each table row changes a few fields of a
 * default record and compares the resulting ids. Separate cases look at the parameters that go
 * with an entry.
 */
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { TransferParams, TransferPresetAction } from '@/models/transfer';

import { getArtworkActions } from './artwork-actions';
import { createArtwork, createChannel } from './testing/records';

const USER = 5;
/**
 * A catalogue finds its loan terms by the preset id '3', not by the name. The empty periodType is
 * there to trigger the fallback to months.
 */
const LOAN = { id: '3', name: 'rent', parameters: '{"price":4,"periodInMonths":3,"periodType":""}' };
const LENT = { uploader_type: 'ARTIST', default_preset_actions: [LOAN] };

/**
 * Joins the ids with spaces, so a comparison covers order and repeated ids as well; an empty
 * string means no actions.
 */
const idsOf = (fields: Partial<Artwork>, channel?: Partial<Channel>, share?: TransferParams) =>
  getArtworkActions(createArtwork(fields), channel && createChannel(channel), USER, share)
    .map(({ id }) => id)
    .join(' ');

describe('without a channel', () => {
  // Ids repeat where two steps report the same state: an accepted work gets one discard from the
  // states held and another from the rules for works without a channel.
  it.each<[string, Partial<Artwork>, string]>([
    ['the owner needs nothing', { user_id: USER }, ''],
    ['an edition is left', {}, 'buy'],
    ['no list of editions', { editions: undefined }, ''],
    ['sold out', { purchased_copies: '10' }, 'inquire'],
    ['in progress', { sale_type: 'WIP' }, 'inquire'],
    ['free', { sale_type: 'FRE' }, 'add'],
    ['free and added', { sale_type: 'FRE', is_added: true }, 'remove'],
    ['accepted', { is_accepted: true, sale_type: 'PRE' }, 'discard discard'],
    ['rented', { is_rented: true, editions: undefined }, 'endBorrow endBorrow'],
  ])('%s', (_, fields, expected) => expect(idsOf(fields)).toBe(expected));
});

describe('in a channel', () => {
  // For the work lent already, endLoan comes from the states held and endBorrow from the loan
  // rule, which then offers no new borrowing.
  it.each<[string, Partial<Artwork>, Partial<Channel>, string]>([
    ['an artcast only takes inquiries', {}, { type: 'AC' }, 'inquire'],
    ['sells', {}, { commercial_rule: 'sell' }, 'buy'],
    ['lends', LENT, { commercial_rule: 'loan' }, 'borrow'],
    ['lends and sells', LENT, { commercial_rule: 'sell_loan' }, 'borrow buy'],
    [
      'lends nothing more',
      { ...LENT, BusinessRestrictions: { maxLoans: 0 } },
      { commercial_rule: 'loan' },
      '',
    ],
    ['lent already', { ...LENT, is_loaned: true }, { commercial_rule: 'loan' }, 'endLoan endBorrow'],
    ['of another owner', {}, { commercial_rule: 'sell', user_id: 3 }, 'inquire'],
    ['takes inquiries', {}, { commercial_rule: 'inquire' }, 'inquire'],
    ['free', { sale_type: 'FRE' }, { commercial_rule: 'inquire' }, 'add'],
    [
      'terms that nobody can read',
      { ...LENT, default_preset_actions: [{ ...LOAN, parameters: '{' }] },
      { commercial_rule: 'loan' },
      '',
    ],
  ])('%s', (_, fields, channel, expected) => expect(idsOf(fields, channel)).toBe(expected));

  it('lends by the month unless it says otherwise', () => {
    const [borrow] = getArtworkActions(createArtwork(LENT), createChannel({ commercial_rule: 'loan' }), USER);
    expect(borrow.params).toEqual({ price: 4, periodInMonths: 3, periodType: 'M' });
  });
});

describe('over a private link', () => {
  const preset = (name: string): TransferPresetAction => ({
    id: '1',
    name,
    parameters: '{"specificEdition":2}',
  });
  const share = (...names: string[]): TransferParams => ({
    type: 'artworkTransfer',
    publishUniqueSeq: 'abc',
    password: 'key',
    isActive: true,
    actionId: 'share',
    actionParameters: names.map(preset),
  });

  // A preset name without a case of its own, such as sendPreview, adds nothing. Held states end
  // the search before any preset is read, and only the first is returned. With another actionId
  // the presets are skipped, and the link still keeps out the ordinary offers, so no inquire
  // appears for PRE.
  it.each<[string, Partial<Artwork>, TransferParams, string]>([
    ['what it offers, in its order', {}, share('share', 'sendPreview', 'loan'), 'accept loan'],
    [
      'the first thing that the person holds',
      { is_accepted: true, is_loaned: true },
      share('loan'),
      'discard',
    ],
    ['a link for something else', { sale_type: 'PRE' }, { ...share('loan'), actionId: 'view' }, ''],
  ])('%s', (_, fields, link, expected) => expect(idsOf(fields, undefined, link)).toBe(expected));

  // The edition comes out of the preset's JSON text, and isArtworkTransfer takes its value from
  // the link's isActive.
  it('hands over what buying needs', () => {
    const [buy] = getArtworkActions(createArtwork(), undefined, USER, share('buy'));
    expect(buy.params).toMatchObject({
      publishUniqueSeq: 'abc',
      password: 'key',
      totalCopies: 10,
      specificEdition: 2,
      isArtworkTransfer: true,
    });
  });
});
