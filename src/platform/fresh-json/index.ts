import { readJsonFile } from './read-json-file';

/** Reads a JSON file as it stands now, whatever a cache holds. Rejects when it doesn't arrive or is no JSON. */
export const readFreshJson = <Content>(url: string): Promise<Content> =>
  readJsonFile(url, { cache: 'no-cache' });
