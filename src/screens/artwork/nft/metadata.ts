/** The metadata document of a token, made ready to be read: texts with their links, and groups of them. */

export interface MetadataText {
  title: string;
  text: string;
  /** Stands last, wherever it stood in the value. */
  link?: string;
}

export interface MetadataGroup {
  title: string;
  nodes: MetadataNode[];
}

export type MetadataNode = MetadataText | MetadataGroup;

const LINK = /(https?:\/\/|www\.)\S+/;

const capitalise = (title: string) => title.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function toText(title: string, value: string): MetadataText {
  const link = LINK.exec(value)?.[0];
  return { title: capitalise(title), text: link ? value.replace(link, () => '') : value, link };
}

function toNodes(title: string, value: unknown): MetadataNode[] {
  if (['string', 'number', 'boolean'].includes(typeof value)) return [toText(title, String(value))];
  if (Array.isArray(value)) {
    // The fields of listed records follow each other; what else is listed needs no names.
    const nodes = value.flatMap((item) => (isRecord(item) ? fieldsOf(item) : toNodes('', item)));
    return nodes.length ? [{ title, nodes }] : [];
  }
  return isRecord(value) ? [{ title, nodes: fieldsOf(value) }] : [];
}

const fieldsOf = (record: Record<string, unknown>) =>
  Object.entries(record).flatMap(([key, value]) => toNodes(key, value));

/** Nothing for a document that says nothing. */
export function readMetadata(document: unknown): MetadataNode[] | undefined {
  if (!document) return undefined;
  return isRecord(document) ? fieldsOf(document) : toNodes('', document);
}

/** Links without a scheme open too. */
export const toAddress = (link: string) => (link.startsWith('www.') ? `https://${link}` : link);
