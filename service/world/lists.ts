export const without = (ids: readonly number[], id: number) => ids.filter((other) => other !== id);

/** The list with the id at its head, or without it when it was there. */
export const toggled = (ids: readonly number[], id: number) =>
  ids.includes(id) ? without(ids, id) : [id, ...ids];
