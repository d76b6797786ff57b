import { readSentJson } from '../sent-json';

/** A host that fails can say so in JSON, too, which is not the file. */
export async function readJsonFile<Content>(url: string, options?: RequestInit): Promise<Content> {
  const reply = await fetch(url, options);
  if (!reply.ok) throw new Error(`${url} answers ${reply.status}`);
  return readSentJson(reply);
}
