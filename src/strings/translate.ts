import { I18nManager } from 'react-native';
import { english } from './english';

type Table = typeof english;
type Node = string | readonly string[] | { readonly [key: string]: Node };

/** Every dotted path through the table: "alerts", "alerts.pleaseNote"… */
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

/** The app's only language, also used to choose from texts that the service sends in several. */
export const LANGUAGE = 'en';

const found = new Map<string, Node>();

/**
 * Returns the text or the group of texts at `scope`, the same object on every call. Fill placeholders with `fillIn`.
 * To look up a text by a value from the service, which may have none, use the group as `Partial<Record<string,
 * string>>`.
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

/** Call before the first render and whenever the device's language changes. */
export function setI18nConfig() {
  found.clear();
  // Left to right on every device, because English is the only language so far.
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
}
