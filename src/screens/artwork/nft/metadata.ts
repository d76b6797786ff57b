/** Converts a token's metadata document for display: texts with their links, and groups of them. */

export interface MetadataText {
  title: string;
  text: string;
  /** Shown last, wherever it was in the value. */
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
    // Records in a list are flattened into their fields; other items have no title.
    const nodes = value.flatMap((item) => (isRecord(item) ? fieldsOf(item) : toNodes('', item)));
    return [{ title, nodes }];
  }
  return isRecord(value) ? [{ title, nodes: fieldsOf(value) }] : [];
}

const fieldsOf = (record: Record<string, unknown>) =>
  Object.entries(record).flatMap(([key, value]) => toNodes(key, value));

/** Undefined for an empty document. */
export function readMetadata(document: unknown): MetadataNode[] | undefined {
  if (!document) return undefined;
  return isRecord(document) ? fieldsOf(document) : toNodes('', document);
}

/** Adds the scheme that some links lack. */
export const toAddress = (link: string) => (link.startsWith('www.') ? `https://${link}` : link);
