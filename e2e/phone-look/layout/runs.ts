/*
 * Turns the text of an element into the flat list of styled runs that the typesetter measures.
 * Nested texts are walked in reading order, each handing its merged style down to those inside it.
 * A field gives a single run, taken from its props.
 */
import type { TextStyle } from 'react-native';

import { type NativeElement, styleOf } from '../elements';
import type { Run } from './typesetter';

const INHERITED = [
  ...(['color', 'fontFamily', 'fontSize', 'fontStyle', 'fontWeight', 'letterSpacing', 'lineHeight'] as const),
  ...(['textDecorationLine', 'textShadowColor', 'textShadowOffset', 'textShadowRadius'] as const),
  'textTransform' as const,
];

/**
 * A transform without an entry here leaves the text unchanged. `capitalize` raises the first
 * letter after each space: "two words" becomes "Two Words".
 */
const CASES: Record<string, (text: string) => string> = {
  uppercase: (text) => text.toUpperCase(),
  lowercase: (text) => text.toLowerCase(),
  capitalize: (text) => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase()),
};

/**
 * Keys without a value are left out, as an undefined one would overwrite the inherited value when
 * spread.
 */
const inheritable = (style: TextStyle): TextStyle =>
  Object.fromEntries(INHERITED.filter((key) => style[key] !== undefined).map((key) => [key, style[key]]));

/** What stands in a text, in pieces of one style each. */
export function runsOf(element: NativeElement, around: TextStyle = {}): Run[] {
  const style = { ...around, ...inheritable(styleOf(element)) };
  return element.children.flatMap((child) => {
    if (child.tag === 'INSTANCE') return child.type === 'Text' ? runsOf(child, style) : [];
    return [{ text: CASES[style.textTransform ?? '']?.(child.text) ?? child.text, style }];
  });
}

const PLACEHOLDER_COLOR = '#8e8e93';

/** What stands in a field: what was typed, or its placeholder. */
export function runsOfField(element: NativeElement): Run[] {
  const { value, defaultValue, placeholder, placeholderTextColor, secureTextEntry } = element.props;
  // An empty `value` still wins over `defaultValue`, as `??` passes over null and undefined only.
  const typed = String(value ?? defaultValue ?? '');
  const style = inheritable(styleOf(element));
  if (typed) return [{ text: secureTextEntry ? '•'.repeat(typed.length) : typed, style }];
  // An empty field is as high as a line.
  return [
    { text: placeholder || ' ', style: { ...style, color: placeholderTextColor ?? PLACEHOLDER_COLOR } },
  ];
}
