import { readJsonFile } from './read-json-file';

/** Fetches a JSON file past all caches. Rejects if the request fails or the content is no JSON. */
export const readFreshJson = <Content>(url: string): Promise<Content> =>
  readJsonFile(url, { cache: 'no-cache' });
