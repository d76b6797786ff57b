import { readSentJson } from '../sent-json';

/** On phones `fetch` keeps files and ignores `cache`, so each reading asks for an address of its own. */
export async function readFreshJson<Content>(url: string): Promise<Content> {
  return readSentJson(await fetch(`${url}${url.includes('?') ? '&' : '?'}_=${Date.now()}`));
}
