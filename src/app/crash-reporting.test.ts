import type { User } from '@/models/member';
import { getItem, setItem } from '@/platform/storage';
import { NavigationService } from '@/routes/navigation-service';

import { createReportFilter } from './crash-reporting';

const crash = (type: string, value: string) => ({ exception: { values: [{ type, value }] } });
const report = createReportFilter({ id: 7, email: 'a@b.test', display_name: 'Ann', token: 'x' } as User);

test('a report names the person and their last screens, and nothing secret', async () => {
  NavigationService.recordNavigationVisitedScreen('Artwork');
  const visited = { 'Last Visited Screens': ['Artwork'] };
  const event = crash('Error', 'broken');
  expect(await report(event)).toEqual({
    ...event,
    user: { id: 7, email: 'a@b.test', name: 'Ann', ...visited },
  });
  expect(await createReportFilter(null)(event)).toEqual({ ...event, user: visited });
});

test('a lost connection and the first crash after a wanted restart are no news', async () => {
  expect(await report(crash('TypeError', 'Network request failed'))).toBeNull();
  await setItem('restart', 'true');
  expect(await report(crash('Error', 'ended'))).toBeNull();
  expect(await getItem('restart')).toBeNull();
  expect(await report(crash('Error', 'next'))).not.toBeNull();
});
