import { fireEvent } from '@testing-library/react';

import { followLostTouches } from '.';

test('what was around a removed element hears the rest of its touch, and nothing twice', () => {
  const stop = followLostTouches();
  document.body.innerHTML = '<main><section><button></button></section></main>';
  const [list, section, card] = ['main', 'section', 'button'].map((name) => document.querySelector(name)!);
  const heard: unknown[] = [];
  for (const type of ['touchmove', 'touchend'])
    list.addEventListener(type, (event) => heard.push([type, event.target, (event as TouchEvent).touches]));
  const touches: Touch[] = [];

  fireEvent.touchStart(card, { touches });
  fireEvent.touchMove(card, { touches });
  section.remove();
  fireEvent.touchEnd(card, { touches });
  expect(heard).toEqual([
    ['touchmove', card, touches],
    ['touchend', list, touches],
  ]);
  stop();
});
