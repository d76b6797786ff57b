import { TAGS_FOOTER, type TourWork } from '@/models/art-tour-params';
import { chain, endless, held, pagedSupply, type Supply } from './supply';
import { Tour } from './tour';

const work = (id: number) => ({ id }) as TourWork;
const works = (...ids: number[]) => ids.map(work);
const idsOf = (tour: Tour) => tour.getState().pages.map((page) => ('id' in page ? page.id : 'footer'));

test('a lost answer ends nothing, and what was shown does not come again', async () => {
  const read = jest
    .fn()
    .mockResolvedValueOnce(works(1, 2, 3, 4, 5))
    .mockResolvedValueOnce(undefined)
    .mockResolvedValueOnce(works(6, 7))
    .mockResolvedValueOnce([]);
  const tour = new Tour(chain(held(works(2, 9)), pagedSupply(read, works(2, 9)), held([TAGS_FOOTER])));
  await tour.see(0);
  expect(idsOf(tour)).toEqual([2, 9, 1, 3, 4, 5]);
  await tour.see(1);
  expect(tour.getState()).toMatchObject({ hasFailed: true, hasEnded: false });
  await tour.see(2);
  expect(idsOf(tour)).toEqual([2, 9, 1, 3, 4, 5, 6, 7]);
  await tour.see(3);
  expect(idsOf(tour).at(-1)).toBe('footer');
  expect(read.mock.calls).toEqual([
    [5, 0],
    [5, 5],
    [5, 5],
    [5, 7],
  ]);
});

test('an endless tour begins anew, unless there is nothing to show', async () => {
  const tour = new Tour(endless(held(works(1, 2, 3))));
  await tour.see(0);
  expect(idsOf(tour)).toEqual([1, 2, 3, 1, 2, 3]);
  await tour.see(5);
  expect(idsOf(tour)).toHaveLength(12);

  const empty = new Tour(endless((async () => 'end') as Supply));
  await empty.see(0);
  expect(empty.getState()).toMatchObject({ pages: [], hasEnded: true });
});

test('a service that only repeats itself is not asked for ever', async () => {
  const read = jest.fn().mockResolvedValue(works(1, 2, 3, 4, 5));
  const tour = new Tour(pagedSupply(read));
  await tour.see(4);
  expect(idsOf(tour)).toEqual([1, 2, 3, 4, 5]);
  expect(tour.getState().hasEnded).toBe(true);
  expect(read).toHaveBeenCalledTimes(2);
});
