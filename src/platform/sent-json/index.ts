/**
 * Parses JSON responses. A null or {} in a list is a record that the service has lost: it is removed here, so that no
 * caller has to check for it. Lists that had such gaps are remembered.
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

/** Maps a list with `read` and drops undefined results; the new list then counts as one with gaps. */
export function readEntries<Entry, Read>(list: Entry[], read: (entry: Entry) => Read | undefined): Read[] {
  const entries = list.map(read).filter((entry) => entry !== undefined);
  if (entries.length < list.length || listsWithGaps.has(list)) listsWithGaps.add(entries);
  return entries;
}

/** Rejects if the response breaks off or is no JSON. */
export async function readSentJson<Content>(reply: Pick<Response, 'json'>): Promise<Content> {
  const content: unknown = await reply.json();
  closeGaps(content);
  return content as Content;
}

/** Whether the list arrived without gaps. */
export const isWholeList = (list: unknown): list is unknown[] =>
  Array.isArray(list) && !listsWithGaps.has(list);

/** Whether no list in the record had gaps. Only then may it be written back: the missing entries would be deleted. */
export const isWhole = (record: unknown): boolean =>
  Array.isArray(record) ? isWholeList(record) && record.every(isWhole) : valuesIn(record).every(isWhole);
