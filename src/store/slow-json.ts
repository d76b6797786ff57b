import { isInSight } from '@/platform/in-sight';

/** Half a frame, so that taps in between are handled at once. */
const LONGEST_STRETCH_MS = 8;

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;
const isListOfRecords = (value: unknown): value is unknown[] => Array.isArray(value) && isRecord(value[0]);

/** Lists with more records are divided. */
const SHORT_LIST = 10;

const hasLists = (value: unknown) => isRecord(value) && Object.values(value).some(Array.isArray);
/** Dividing costs more than it gains for a work's editions and keywords, but not for a channel's works. */
const isWorthDividing = (value: unknown) =>
  isListOfRecords(value) && (value.length > SHORT_LIST || value.some(hasLists));

/** Yields the JSON of a value in pieces, one for each record of a long list. */
function* toPieces(value: unknown): Generator<string> {
  if (isListOfRecords(value)) {
    for (const [index, entry] of value.entries()) {
      yield index ? ',' : '[';
      yield* toPieces(entry);
    }
    yield ']';
  } else if (isRecord(value) && Object.values(value).some(isWorthDividing)) {
    let opening = '{';
    for (const [name, field] of Object.entries(value)) {
      if (field === undefined) continue;
      yield `${opening}${JSON.stringify(name)}:`;
      yield* toPieces(field);
      opening = ',';
    }
    yield '}';
  } else {
    yield JSON.stringify(value) ?? 'null';
  }
}

/** Like `JSON.stringify`, but pauses while the app is visible, since thousands of works would block it. */
export async function stringifySlowly(value: unknown): Promise<string> {
  let text = '';
  let begin = performance.now();
  for (const piece of toPieces(value)) {
    text += piece;
    if (performance.now() - begin < LONGEST_STRETCH_MS || !isInSight()) continue;
    await new Promise((resolve) => setTimeout(resolve));
    begin = performance.now();
  }
  return text;
}
