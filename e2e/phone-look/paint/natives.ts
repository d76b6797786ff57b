/** Draws what native elements show by themselves: pictures, gradients, blur, sliders, loaders. */
import { sourceOf } from '../elements';
import type { Box } from '../layout/lay-out';
import type { Phone } from '../phone';
import { colorOf, div, FILL, px, tag, text } from './html';
import { drawing } from './drawing';

/**
 * Only modes whose name differs in CSS; others, such as "cover", are passed on as they are.
 */
const FITS: Record<string, string> = { stretch: 'fill', center: 'none', repeat: 'none' };

function picture({ element, style }: Box) {
  const { props, type } = element;
  const uri = sourceOf(element)?.uri;
  if (!uri) return '';
  // An `Image` takes its mode from the prop before the style, other pictures from `contentFit`.
  const mode = (type === 'Image' ? (props.resizeMode ?? style.resizeMode) : props.contentFit) ?? 'cover';
  const { left, right, top, bottom } = props.contentPosition ?? {};
  // A distance from the start wins over one from the end. With only `right: 10`, the place is
  // "calc(100% - 10px)"; with neither, the picture is centred.
  const place = (start?: number | string, end?: number | string) => {
    if (start !== undefined) return px(start);
    return end === undefined ? '50%' : `calc(100% - ${px(end)})`;
  };
  const tint = colorOf(props.tintColor ?? style.tintColor);
  if (tint) {
    const size = mode === 'stretch' ? '100% 100%' : mode;
    // The picture serves as a mask over a plain colour, so that the tint shows only where the
    // picture is opaque.
    return div({ ...FILL, background: tint, mask: `url('${uri}') center / ${size} no-repeat` });
  }
  // Android's soft pictures have few pixels and are enlarged; the browser would enlarge the whole file.
  const steps = Array.isArray(style.transform) ? style.transform : [];
  const isEnlarged = steps.some((step) => 'scale' in step && Number(step.scale) > 2);
  const blurRadius = isEnlarged ? 0.2 : props.blurRadius;
  const rules = {
    ...FILL,
    'object-fit': FITS[mode] ?? mode,
    'object-position': `${place(left, right)} ${place(top, bottom)}`,
    filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
  };
  // A picture that fails to load removes itself, so that the browser's sign for broken images
  // doesn't show.
  return tag('img', rules, '', { src: uri, onerror: 'this.remove()' });
}

/**
 * Maps the start and end points to percentages of the browser's gradient line. In a box 200 high,
 * from [0.5, 0] to [0.5, 0.5], `length` is 100, `line` 200 and `offset` -100, so the two colours
 * stand at 0% and 50%.
 */
function gradient({ element: { props }, width, height }: Box) {
  const { colors = [], locations, startPoint = [0.5, 0], endPoint = [0.5, 1] } = props;
  const [across, down] = [(endPoint[0] - startPoint[0]) * width, (endPoint[1] - startPoint[1]) * height];
  // If both points are the same, the length would be 0 and the next line would divide by it.
  const length = Math.hypot(across, down) || 1;
  const [unitX, unitY] = [across / length, down / length];
  // In the browser, a gradient goes through the middle and ends where its corners do.
  const line = Math.abs(width * unitX) + Math.abs(height * unitY) || 1;
  // How far the start point lies from the middle, measured along the gradient; negative if before
  // it.
  const offset = (startPoint[0] - 0.5) * width * unitX + (startPoint[1] - 0.5) * height * unitY;
  const stops = colors.map((color, index) => {
    // Without locations, colours are spread evenly: three of them stand at 0, 0.5 and 1.
    const place = locations?.[index] ?? index / (colors.length - 1);
    return `${colorOf(color)} ${((offset + place * length) / line + 0.5) * 100}%`;
  });
  // CSS counts angles clockwise from the top, while y grows downwards here, hence the minus.
  // Straight down is atan2(0, -1), half a turn.
  return div({ ...FILL, background: `linear-gradient(${Math.atan2(unitX, -unitY)}rad, ${stops})` });
}

/** The tint's name, its shade of grey, and how much of it there is at full intensity. */
const BLUR_TINTS = [
  { name: /dark/i, grey: 25, share: 0.69 },
  { name: /light/i, grey: 249, share: 0.78 },
  { name: /./, grey: 255, share: 0.44 },
];

function blur({ element: { props } }: Box, os: Phone['os']) {
  const strength = (props.intensity ?? 50) / 100;
  // The first match wins, so the entry that fits any name has to stay last; "default" ends up
  // there.
  const { grey, share } = BLUR_TINTS.find(({ name }) => name.test(props.tint ?? 'default'))!;
  // Without a method, Android only draws the tint.
  const blurs = os === 'ios' || (props.blurMethod ?? 'none') !== 'none';
  // At an intensity of 50 with a light tint, the ground has an alpha of 0.5 * 0.78 = 0.39 and the
  // blur is 10px.
  return div({
    ...FILL,
    background: `rgba(${grey},${grey},${grey},${strength * share})`,
    'backdrop-filter': blurs && `blur(${strength * 20}px)`,
  });
}

/**
 * The filled part is the value's share of the range: 5 between 0 and 20 gives 25%. If both ends
 * are the same, it divides by 1 instead of 0.
 */
function slider({ element: { props } }: Box) {
  const { value = 0, minimumValue: least = 0, maximumValue: most = 1 } = props;
  const part = `${(100 * (Number(value) - least)) / (most - least || 1)}%`;
  const bar = { position: 'absolute', top: 'calc(50% - 2px)', height: '4px', 'border-radius': '2px' };
  const thumb = { position: 'absolute', width: '20px', height: '20px', 'border-radius': '50%' };
  // Later pieces lie over earlier ones: the filled bar over the whole one, and the thumb on top.
  // The thumb is moved back by 10px, half its size, so that its middle marks the value.
  return [
    div({ ...bar, left: 0, right: 0, background: colorOf(props.maximumTrackTintColor) ?? '#8888' }),
    div({ ...bar, left: 0, width: part, background: colorOf(props.minimumTrackTintColor) ?? '#0a84ff' }),
    div({
      ...thumb,
      top: 'calc(50% - 10px)',
      left: `calc(${part} - 10px)`,
      background: colorOf(props.thumbTintColor) ?? '#fff',
    }),
  ].join('');
}

/**
 * With border-box, the dotted ring stays inside the element's size instead of adding to it.
 */
const loader = ({ element: { props } }: Box) =>
  div({
    ...FILL,
    'box-sizing': 'border-box',
    'border-radius': '50%',
    border: `3px dotted ${colorOf(props.color) ?? '#999'}`,
  });

/** What can't be drawn here shows its name. */
const name = ({ element: { type } }: Box) =>
  div(
    {
      ...FILL,
      display: 'grid',
      'place-items': 'center',
      background: '#777',
      color: '#fff',
      font: '12px sans-serif',
    },
    text(type),
  );

/**
 * Searched from the top, and the first pattern that fits draws the element. Patterns without `^`
 * also fit longer type names that contain or end in the word.
 */
const DRAWN: [type: RegExp, draw: (box: Box, os: Phone['os']) => string][] = [
  [/ExpoImage$|^Image$/, picture],
  [/LinearGradient$/, gradient],
  [/ExpoBlur/, blur],
  [/Slider$/, slider],
  [/^ActivityIndicator$/, loader],
  [/^RNSVGSvgView/, drawing],
  [/Camera|WebView|DateTimePicker|VideoView/, name],
];

/**
 * Types without an entry give an empty string, so nothing is drawn for them here.
 */
export const drawNative = (box: Box, os: Phone['os']) =>
  DRAWN.find(([type]) => type.test(box.element.type))?.[1](box, os) ?? '';
