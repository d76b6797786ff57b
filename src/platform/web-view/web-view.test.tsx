import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';

import { leaveFrameEntries } from '../way-back/history-reserve';
import { WebView, type WebViewHandle } from '.';

jest.mock('../way-back/history-reserve');

test('a page that has no element yet when the view opens doesn’t break the screen', () => {
  const arriving = document.implementation.createDocument(null, '');
  const getPage = jest.spyOn(HTMLIFrameElement.prototype, 'contentDocument', 'get');
  getPage.mockReturnValue(arriving);
  const { unmount } = render(
    <WebView url="http://localhost/page" title="A page" renderError={() => <p />} />,
  );
  expect(screen.getByTitle('A page')).toBeTruthy();
  unmount();
  getPage.mockRestore();
});

/** What an iframe does to the window's history. */
const addEntry = () => window.history.pushState(window.history.state, '');

test.each([
  ['nothing if people only read it', [], 0],
  ['nothing if it loaded anew with their session', ['replace'], 0],
  ['nothing if they came back from its links', ['follow', 'return'], 0],
  ['a new reserve if they left it further on', ['follow'], 1],
  ['a new reserve if they came back and went on', ['follow', 'return', 'replace'], 1],
  ['a new reserve if they followed a link within it', ['jump'], 1],
])('a closed page costs the browser’s history %s', (_, steps, reserves) => {
  jest.mocked(leaveFrameEntries).mockClear();
  jest.spyOn(window.history, 'back').mockReturnValue();
  const view = createRef<WebViewHandle>();
  const { unmount } = render(
    <WebView ref={view} url="http://other.test/" title="A page" renderError={() => <p />} />,
  );
  const load = () => fireEvent.load(screen.getByTitle('A page'));
  load();
  for (const step of steps) {
    if (step === 'return') act(() => view.current?.goBack());
    else if (step !== 'replace') addEntry();
    if (step !== 'jump') load();
  }
  unmount();
  expect(leaveFrameEntries).toHaveBeenCalledTimes(reserves);
});

test('the back button closes what lies above a page that people have gone on in, or that goes on there', () => {
  jest.mocked(leaveFrameEntries).mockClear();
  const draw = (isCovered: boolean) => (
    <WebView url="http://other.test/" title="A page" isCovered={isCovered} renderError={() => <p />} />
  );
  const goOn = () => {
    addEntry();
    fireEvent.load(screen.getByTitle('A page'));
  };
  const { rerender } = render(draw(false));
  fireEvent.load(screen.getByTitle('A page'));
  goOn();
  expect(leaveFrameEntries).not.toHaveBeenCalled();
  rerender(draw(true));
  expect(leaveFrameEntries).toHaveBeenCalledTimes(1);
  goOn();
  expect(leaveFrameEntries).toHaveBeenCalledTimes(2);
  rerender(draw(false));
  expect(leaveFrameEntries).toHaveBeenCalledTimes(2);
});
