/** A fake service for tests: records each call and returns the given replies. */
export interface SentCall {
  method: string;
  /** Path and query. */
  address: string;
  headers: Record<string, string>;
  fields: Field[];
}

type Answer = { status?: number; date?: string; json: unknown } | 'no reply' | 'not JSON';

/**
 * Throws for 'not JSON' only when the caller reads the body: inside the async `json` this becomes
 * a rejection, while the fetch itself has already resolved with status 200.
 */
const bodyOf = (answer: Exclude<Answer, 'no reply'>) => {
  if (answer === 'not JSON') throw new SyntaxError('Unexpected token <');
  return answer.json;
};

type Field = [name: string, value: string | File];

/** React Native's types don't declare `FormData` as iterable. */
export const fieldsOf = (form: unknown) =>
  form instanceof FormData ? [...(form as unknown as Iterable<Field>)] : [];

export function fakeService() {
  const calls: SentCall[] = [];
  // Stays in force for every later call until `answer` replaces it; at first each call gets status
  // 200 with an empty object.
  let answer: Answer = { json: {} };

  globalThis.fetch = (async (input: string, init: RequestInit = {}) => {
    const url = new URL(input);
    calls.push({
      method: init.method ?? 'GET',
      address: url.pathname + url.search,
      headers: init.headers as Record<string, string>,
      fields: fieldsOf(init.body),
    });
    // Holds on to the answer of this call, so a body that is read after the test has set the next
    // answer is still the right one.
    const given = answer;
    // The call is already recorded here, so tests can inspect requests that failed, too.
    if (given === 'no reply' || init.signal?.aborted) throw new TypeError('Network request failed');
    const { status = 200, date } = given === 'not JSON' ? {} : given;
    const headers = new Headers(date ? { Date: date } : undefined);
    return { status, ok: status < 400, url: input, headers, json: async () => bodyOf(given) };
  }) as unknown as typeof fetch;

  return {
    calls,
    answer: (next: Answer) => {
      answer = next;
    },
  };
}
