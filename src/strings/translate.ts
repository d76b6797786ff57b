import { I18nManager } from 'react-native';
import { english } from './english';

type Table = typeof english;
type Node = string | readonly string[] | { readonly [key: string]: Node };

/** Every dotted way through the table: "alerts", "alerts.pleaseNote"… */
type Paths<Group> = {
  [Key in keyof Group & string]: Group[Key] extends string | readonly string[]
    ? `${Key}`
    : `${Key}` | `${Key}.${Paths<Group[Key]>}`;
}[keyof Group & string];

type NodeAt<Group, Path extends string> = Path extends `${infer Key}.${infer Rest}`
  ? Key extends keyof Group
    ? NodeAt<Group[Key], Rest>
    : never
  : Path extends keyof Group
    ? Group[Path]
    : never;

export type Scope = Paths<Table>;

/** The language of every text, and the one to take from texts that the service sends in several. */
export const LANGUAGE = 'en';

const found = new Map<string, Node>();

/**
 * The text or the group of texts at `scope`, the same object at every call. Whoever shows a text with
 * placeholders fills them, with `fillIn`. To look a text up by a value of the service, which may have none, take
 * the group as `Partial<Record<string, string>>`.
 */
export function translate<S extends Scope>(scope: S): NodeAt<Table, S> {
  let node = found.get(scope);
  if (node === undefined) {
    node = scope
      .split('.')
      .reduce<Node | undefined>((group, key) => (group as Record<string, Node> | undefined)?.[key], english);
    if (node !== undefined) found.set(scope, node);
  }
  return node as NodeAt<Table, S>;
}

/** Run before the first screen and whenever the device's language changes. */
export function setI18nConfig() {
  found.clear();
  // English is the only language so far, so the layout runs left to right on every device.
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
}
