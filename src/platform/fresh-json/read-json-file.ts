import { cancelWhenLate } from '../cancel-when-late';
import { readSentJson } from '../sent-json';

/** Checks the status first, because error responses can be JSON too. */
export const readJsonFile = <Content>(url: string, options?: RequestInit): Promise<Content> =>
  cancelWhenLate(async (signal) => {
    const reply = await fetch(url, { ...options, signal });
    if (!reply.ok) throw new Error(`${url} answers ${reply.status}`);
    return readSentJson(reply);
  });
