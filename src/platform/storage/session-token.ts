// The session token also travels inside the user's records. Those lie in plain storage, so the token is
// taken out before they are written and put back when they are read.

type Fields = Record<string, unknown>;

/** Records that hold the token, with the form that it has there. */
const RECORDS: Record<string, (token: string) => unknown> = {
  userData: (token) => token,
  // The persisted slice keeps each of its fields as JSON text of its own.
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
