import { readJsonFile } from './read-json-file';

/** On phones `fetch` caches files and ignores the `cache` option, so each request gets a unique URL. */
export const readFreshJson = <Content>(url: string): Promise<Content> =>
  readJsonFile(`${url}${url.includes('?') ? '&' : '?'}_=${Date.now()}`);
