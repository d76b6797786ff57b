import { getItem, setItem } from '@/platform/storage';
import { NavigationService } from '@/routes/navigation-service';
import { reset, store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { completeReport } from './crash-reporting';

const crash = (type: string, value: string) => ({ exception: { values: [{ type, value }] } });

test('a report names who is signed in by then and their last screens, and nothing secret', async () => {
  store.dispatch(setUserData({ id: 7, email: 'a@b.test', display_name: 'Ann', token: 'x' }));
  NavigationService.recordNavigationVisitedScreen('Artwork');
  const visited = { 'Last Visited Screens': ['Artwork'] };
  const event = crash('Error', 'broken');
  expect(await completeReport(event)).toEqual({
    ...event,
    user: { id: 7, email: 'a@b.test', name: 'Ann', ...visited },
  });
  store.dispatch(reset());
  expect(await completeReport(event)).toEqual({ ...event, user: visited });
});

test('a lost connection and the first crash after a wanted restart are no news', async () => {
  expect(await completeReport(crash('TypeError', 'Network request failed'))).toBeNull();
  expect(await completeReport(crash('Error', 'fetch failed: The connection was lost.'))).toBeNull();
  await setItem('restart', 'true');
  expect(await completeReport(crash('Error', 'ended'))).toBeNull();
  expect(await getItem('restart')).toBeNull();
  expect(await completeReport(crash('Error', 'next'))).not.toBeNull();
});
