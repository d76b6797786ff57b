/** What native elements add to the styles that the app gives them. */
import { type NativeElement, sourceOf, type Style, styleOf } from '../elements';
import type { Phone } from '../phone';

/**
 * For sizes given by name; a number is used directly as the side.
 */
const LOADER_SIZES = { small: 20, large: 36 };

/** The room that Android's fields keep around their text, at each edge that their style leaves out. */
const FIELD_PADDING = [
  { side: 'paddingTop', both: 'paddingVertical', room: 10 },
  { side: 'paddingBottom', both: 'paddingVertical', room: 11 },
  { side: 'paddingLeft', both: 'paddingHorizontal', room: 4 },
  { side: 'paddingRight', both: 'paddingHorizontal', room: 4 },
] as const;

/**
 * An edge gets its room only if neither `padding`, nor the value for both edges, nor its own is
 * set. With `paddingVertical: 8`, only left and right are filled in, with 4 each.
 */
function fieldPadding(style: Style): Style {
  const isFree = ({ side, both }: (typeof FIELD_PADDING)[number]) =>
    [style.padding, style[both], style[side]].every((value) => value === undefined);
  return Object.fromEntries(FIELD_PADDING.filter(isFree).map(({ side, room }) => [side, room]));
}

const SAFE_PADDING = {
  top: 'paddingTop',
  right: 'paddingRight',
  bottom: 'paddingBottom',
  left: 'paddingLeft',
} as const;

/**
 * Adds the phone's insets to the element's own padding, at the edges that are listed and not
 * 'off'. An own paddingTop of 8 and an inset of 47 give 55.
 */
function safePadding({ props }: NativeElement, style: Style, { insets }: Phone): Style {
  const sides = Object.keys(SAFE_PADDING) as (keyof typeof SAFE_PADDING)[];
  const kept = sides.filter((side) => (props.edges?.[side] ?? 'off') !== 'off');
  const own = (side: keyof typeof SAFE_PADDING) => Number(style[SAFE_PADDING[side]] ?? style.padding ?? 0);
  return Object.fromEntries(kept.map((side) => [SAFE_PADDING[side], own(side) + insets[side]]));
}

/**
 * The order of the spreads decides who wins. Defaults stand before the app's style, which
 * overrides them; safe padding stands after it, since its sums already contain the app's values.
 */
export function nativeStyleOf(element: NativeElement, phone: Phone): Style {
  const style = styleOf(element);
  const { props, type } = element;
  switch (type) {
    case 'RCTScrollView': {
      const flexDirection = props.horizontal ? 'row' : 'column';
      return { flexGrow: 1, flexShrink: 1, flexDirection, overflow: 'scroll', ...style };
    }
    case 'ActivityIndicator': {
      const { size = 'small' } = props;
      const side = typeof size === 'number' ? size : LOADER_SIZES[size];
      return { width: side, height: side, ...style };
    }
    case 'Image': {
      // Without a source, both are undefined, and setStyle skips such values.
      const { width, height } = sourceOf(element) ?? {};
      return { width, height, overflow: 'hidden', ...style };
    }
    case 'TextInput':
      // The padding fills only edges that the style leaves free, so neither hides the other.
      return phone.os === 'android' ? { ...fieldPadding(style), ...style } : style;
    case 'RNCSafeAreaView':
      return { ...style, ...safePadding(element, style, phone) };
    default:
      return style;
  }
}
