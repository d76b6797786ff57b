import { render, screen } from '@testing-library/react';

import { WebView } from '.';

test('a page that has no element yet when the view opens doesn’t break the screen', () => {
  const arriving = document.implementation.createDocument(null, '');
  jest.spyOn(HTMLIFrameElement.prototype, 'contentDocument', 'get').mockReturnValue(arriving);
  const { unmount } = render(
    <WebView url="http://localhost/page" title="A page" renderError={() => <p />} />,
  );
  expect(screen.getByTitle('A page')).toBeTruthy();
  unmount();
});
