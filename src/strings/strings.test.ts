import { english } from './english';
import { setI18nConfig, translate } from './translate';
import { fillIn } from './words';

const textsUnder = (node: unknown, path: string): [path: string, text: unknown][] =>
  typeof node === 'object' && node !== null
    ? Object.entries(node).flatMap(([key, child]) => textsUnder(child, `${path}.${key}`))
    : [[path.slice(1), node]];

const PLACEHOLDER = /\{\{\w+\}\}|\{entity\}/g;

test('every text can be shown: it is not blank, and its placeholders are whole', () => {
  const texts = textsUnder(english, '');
  const faulty = texts.filter(
    ([, text]) => typeof text !== 'string' || !text.trim() || /[{}]/.test(text.replace(PLACEHOLDER, '')),
  );
  expect(texts.length).toBeGreaterThan(1900);
  expect(faulty).toEqual([]);
});

test('a scope gives its group or its text, the same object at every call', () => {
  const tabs = translate('tabs');
  expect(tabs).toEqual({ discover: 'Discover', search: 'Search', myArea: 'My Area' });
  expect(translate('tabs')).toBe(tabs);
  expect(translate('alerts.pleaseNote')).toBe('Please Note');
  expect(translate('screens.remote.months')[8]).toBe('Sept');

  setI18nConfig();
  expect(translate('tabs')).toBe(tabs);
});

test('values stand in a text as they are, whatever signs they hold', () => {
  const values = { name: '$& {{deviceName}}', deviceName: 'Lobby' };
  expect(fillIn(translate('appleTVRemote.sendToTV'), values)).toBe('Send $& {{deviceName}} to Lobby');
  expect(fillIn(translate('shareQR').title, { entity: 'artwork' })).toContain('Share this artwork using');
  expect(fillIn('{{unknown}}', values)).toBe('{{unknown}}');
});

test('a misspelt scope or key does not compile', () => {
  // @ts-expect-error no such scope
  expect(() => translate('allerts')).not.toThrow();
  // @ts-expect-error no such key
  expect(translate('alerts').pleasNote).toBeUndefined();
});
