import { readSentJson } from '../sent-json';

/** Reads a JSON file as it stands now, whatever a cache holds. Rejects when it doesn't arrive or is no JSON. */
export async function readFreshJson<Content>(url: string): Promise<Content> {
  return readSentJson(await fetch(url, { cache: 'no-cache' }));
}
