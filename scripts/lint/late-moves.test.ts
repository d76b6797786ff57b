/** @jest-environment node */
import { Linter } from 'eslint';

import rule from './late-moves';

/** The rule's messages for the body of an async function. */
const judge = (body: string) =>
  new Linter()
    .verify(`async function press() { ${body} }`, [
      { plugins: { orvo: { rules: { late: rule } } }, rules: { 'orvo/late': 'error' } },
    ])
    .map(({ messageId, message }) => messageId ?? message);

test.each([
  ["NavigationService.navigate('Home'); await load();", []],
  ["await load(); NavigationService.navigate('Home');", ['late']],
  ['await load(); close(navigation.goBack);', ['late']],
  ['load().then(() => navigation.goBack());', ['late']],
  ['askToDeleteArtwork(work, () => NavigationService.back());', ['late']],
  // The handler runs on a later press, not after the wait.
  ['await load(); return { onPress: () => NavigationService.back() };', []],
  ["await load(); here()?.navigate('Home'); fromAnywhere.navigate('Home');", []],
  ['await load(); openTour(tour);', ['unasked']],
  ['await load(); if (here()) openTour(tour);', []],
  ['if (!here()) return; await load(); openTour(tour);', ['unasked']],
])('%s', (body, expected) => expect(judge(body)).toEqual(expected));
