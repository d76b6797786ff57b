export const without = (ids: readonly number[], id: number) => ids.filter((other) => other !== id);

/** The list with the id at its head, or without it when it was there. */
export const toggled = (ids: readonly number[], id: number) =>
  ids.includes(id) ? without(ids, id) : [id, ...ids];

/** The list with these ids at its head; those that it holds already keep their places. */
export const withAll = (ids: readonly number[], more: readonly number[]) => [
  ...more.filter((id, index) => !ids.includes(id) && more.indexOf(id) === index),
  ...ids,
];
