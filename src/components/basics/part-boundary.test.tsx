import { render } from '@testing-library/react';

import type { DiscoverLayoutItem } from '@/models/discover-layout-item';

import { PartBoundary } from './part-boundary';

jest.mock('@/platform/crash-reports');

function Section({ data }: { data: DiscoverLayoutItem }) {
  return data.title!.en;
}

const home = (...sections: DiscoverLayoutItem[]) =>
  sections.map((data, index) => (
    <PartBoundary key={index} data={data}>
      <Section data={data} />
    </PartBoundary>
  ));

it('leaves out a part that can’t be drawn, until its record is mended', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const stories = { type: 'editorial-carousel', title: { en: 'Stories' } };
  const { rerender } = render(home({ type: 'banner' }, stories));
  expect(document.body.textContent).toBe('Stories');
  rerender(home({ type: 'banner', title: { en: 'Banner, ' } }, stories));
  expect(document.body.textContent).toBe('Banner, Stories');
});
