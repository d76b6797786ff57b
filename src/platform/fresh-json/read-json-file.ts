import { cancelWhenLate } from '../cancel-when-late';
import { readSentJson } from '../sent-json';

/** A host that fails can say so in JSON, too, which is not the file. */
export const readJsonFile = <Content>(url: string, options?: RequestInit): Promise<Content> =>
  cancelWhenLate(async (signal) => {
    const reply = await fetch(url, { ...options, signal });
    if (!reply.ok) throw new Error(`${url} answers ${reply.status}`);
    return readSentJson(reply);
  });
