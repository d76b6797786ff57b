import { leaveFrameEntries } from './history-reserve';

import { followWayBack } from './index';

const goBack = () =>
  new Promise((resolve) => {
    window.addEventListener('popstate', resolve, { once: true });
    history.back();
  });

test('one click lets people go back several times, as browsers skip what is added without one', async () => {
  const close = jest.fn(() => true);
  followWayBack(close);
  document.body.click();
  const add = jest.spyOn(history, 'pushState');
  for (let times = 0; times < 5; times += 1) await goBack();
  expect(close).toHaveBeenCalledTimes(5);
  expect(add).not.toHaveBeenCalled();

  document.body.click();
  leaveFrameEntries();
  await goBack();
  expect(close).toHaveBeenCalledTimes(6);
});
