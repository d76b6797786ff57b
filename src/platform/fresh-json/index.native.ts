import { readJsonFile } from './read-json-file';

/** On phones `fetch` keeps files and ignores `cache`, so each reading asks for an address of its own. */
export const readFreshJson = <Content>(url: string): Promise<Content> =>
  readJsonFile(`${url}${url.includes('?') ? '&' : '?'}_=${Date.now()}`);
