/** The looks that any element can have: its ground, border, corners, shadow and place in space. */
import type { Box, Sides } from '../layout/lay-out';
import type { Phone } from '../phone';
import { colorOf, px, type Rules } from './html';

const SIDES = { top: 'Top', right: 'Right', bottom: 'Bottom', left: 'Left' } as const;
const CORNERS = ['TopLeft', 'TopRight', 'BottomLeft', 'BottomRight'] as const;
/**
 * Elements of these types cut off what sticks out, whatever their `overflow` says.
 */
const CLIPPING = /Image$|ScrollView$|Gradient$|Blur$/;

/**
 * Steps keep their order, as it changes the result. `[{ translateX: 10 }, { scale: 2 }]` becomes
 * "translateX(10px) scale(2)"; only moves and perspective get a unit, as angles bring their own.
 */
function transformOf(steps: Box['style']['transform']) {
  if (!Array.isArray(steps)) return steps as string | undefined;
  return steps
    .flatMap((step) => Object.entries(step as object))
    .map(([name, value]) => `${name}(${/translate|perspective/.test(name) ? px(value) : value})`)
    .join(' ');
}

/**
 * Without a ground there is no shadow. An elevation of 4 gives one that is 2px lower and 4px soft.
 */
function androidShadow({ elevation, backgroundColor }: Box['style']): Rules {
  if (!elevation || !backgroundColor) return {};
  return { 'box-shadow': `0 ${elevation / 2}px ${elevation}px rgba(0,0,0,.35)` };
}

function iosShadow({ shadowOpacity, shadowColor = '#000', shadowRadius = 3, ...style }: Box['style']): Rules {
  if (!shadowOpacity) return {};
  const { width = 0, height = -3 } = (style.shadowOffset ?? {}) as { width?: number; height?: number };
  // The opacity is mixed into the colour, as CSS shadows have none of their own: 0.3 leaves 30% of
  // the colour.
  const color = `color-mix(in srgb, ${colorOf(shadowColor)} ${Number(shadowOpacity) * 100}%, transparent)`;
  const shadow = `${width}px ${height}px ${px(shadowRadius as number)} ${color}`;
  // Without a ground, what is in the element throws the shadow.
  const hasGround = style.backgroundColor && style.backgroundColor !== 'transparent';
  // A box-shadow follows the element's rectangle and corners, a drop-shadow the shapes that are
  // drawn in it.
  return hasGround ? { 'box-shadow': shadow } : { filter: `drop-shadow(${shadow})` };
}

/**
 * Widths come from the layout, where shorthands are already resolved. The general colour and
 * radius are written first, so that those of single sides and corners, where set, override them;
 * unset ones are dropped when written.
 */
function borderOf(style: Box['style'], border: Sides): Rules {
  const rules: Rules = {
    'border-style': style.borderStyle ?? 'solid',
    'border-color': colorOf(style.borderColor) ?? '#000',
    'border-radius': px(style.borderRadius as number),
  };
  for (const corner of CORNERS) {
    // Puts a hyphen before each capital but the first: "TopLeft" becomes "top-left".
    const name = corner.replace(/(?!^)[A-Z]/, '-$&').toLowerCase();
    rules[`border-${name}-radius`] = px(style[`border${corner}Radius`] as number);
  }
  for (const [side, word] of Object.entries(SIDES) as [keyof Sides, 'Top'][]) {
    rules[`border-${side}-width`] = px(border[side]);
    rules[`border-${side}-color`] = colorOf(style[`border${word}Color`]);
  }
  return rules;
}

/**
 * Puts the parts together in an order that matters: a `boxShadow` given as a string comes after
 * the platform's shadow and replaces a box-shadow from there.
 */
export function looksOf({ style, border, element }: Box, os: Phone['os']): Rules {
  const { boxShadow, transformOrigin } = style;
  const shadow = os === 'android' ? androidShadow(style) : iosShadow(style);
  const clips = style.overflow === 'hidden' || style.overflow === 'scroll' || CLIPPING.test(element.type);
  return {
    background: colorOf(style.backgroundColor),
    opacity: style.opacity as number,
    transform: transformOf(style.transform),
    'transform-origin': Array.isArray(transformOrigin) ? transformOrigin.map(px).join(' ') : transformOrigin,
    ...borderOf(style, border),
    ...shadow,
    ...(typeof boxShadow === 'string' && { 'box-shadow': boxShadow }),
    overflow: clips && 'hidden',
  };
}
