// The user's records contain the session token, too. They are in plain storage, so the token is removed before a
// write and put back after a read.

type Fields = Record<string, unknown>;

/** The keys of these records, with the token's format in each. */
const RECORDS: Record<string, (token: string) => unknown> = {
  userData: (token) => token,
  // The persisted slice stores each field as JSON.
  'persist:userDataReducer': (token) => JSON.stringify(token),
};

export const holdsToken = (key: string) => key in RECORDS;

function changeRecord(text: string, change: (record: Fields) => Fields) {
  try {
    const record: unknown = JSON.parse(text);
    const isRecord = typeof record === 'object' && record !== null && !Array.isArray(record);
    return isRecord ? JSON.stringify(change(record as Fields)) : text;
  } catch {
    return text;
  }
}

export const withoutToken = (text: string) => changeRecord(text, ({ token, ...rest }) => rest);

export function withToken(key: string, text: string, token: string) {
  return changeRecord(text, (record) => ({ ...record, token: RECORDS[key](token) }));
}
