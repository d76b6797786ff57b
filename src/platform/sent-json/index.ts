/**
 * Reads the JSON that comes over the network. A null or a {} in a list stands for a record that got lost on its way: it is
 * left out here, so that nobody who goes through a list has to think of it.
 */
const listsWithGaps = new WeakSet<object>();

const valuesIn = (value: unknown): unknown[] =>
  typeof value === 'object' && value !== null ? Object.values(value) : [];

const isGap = (entry: unknown) =>
  entry === null || (typeof entry === 'object' && !Array.isArray(entry) && !Object.keys(entry).length);

function closeGaps(value: unknown): void {
  if (Array.isArray(value) && value.some(isGap)) {
    listsWithGaps.add(value);
    value.splice(0, value.length, ...value.filter((entry) => !isGap(entry)));
  }
  valuesIn(value).forEach(closeGaps);
}

/** What `read` makes of the entries; those that it can make nothing of are gaps of the new list, too. */
export function readEntries<Entry, Read>(list: Entry[], read: (entry: Entry) => Read | undefined): Read[] {
  const entries = list.map(read).filter((entry) => entry !== undefined);
  if (entries.length < list.length || listsWithGaps.has(list)) listsWithGaps.add(entries);
  return entries;
}

/** Rejects when the reply breaks off or is no JSON. */
export async function readSentJson<Content>(reply: Pick<Response, 'json'>): Promise<Content> {
  const content: unknown = await reply.json();
  closeGaps(content);
  return content as Content;
}

/** Whether the list came with all its entries. */
export const isWholeList = (list: unknown): list is unknown[] =>
  Array.isArray(list) && !listsWithGaps.has(list);

/** Whether no list in the record lacks an entry. Only such a record may be written back: the rest would be deleted. */
export const isWhole = (record: unknown): boolean =>
  Array.isArray(record) ? isWholeList(record) && record.every(isWhole) : valuesIn(record).every(isWhole);
