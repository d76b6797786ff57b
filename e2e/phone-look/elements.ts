/** The native elements that the app consists of, as React's test renderer keeps them. */
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

export type Style = ViewStyle &
  Omit<TextStyle, keyof ViewStyle> &
  Pick<ImageStyle, 'resizeMode' | 'tintColor'>;

interface Source {
  uri?: string;
  width?: number;
  height?: number;
}

/** What an element is told by the app; only what matters to its looks and its size. */
export interface NativeProps {
  style?: StyleProp<Style>;
  /** Where the animation library keeps styles in tests. */
  jestAnimatedStyle?: { value: Style };
  onLayout?: (event: object) => void;

  // Texts and fields.
  numberOfLines?: number;
  adjustsFontSizeToFit?: boolean;
  value?: string | number;
  defaultValue?: string;
  placeholder?: string;
  placeholderTextColor?: string;
  multiline?: boolean;
  secureTextEntry?: boolean;
  editable?: boolean;
  onFocus?: (event: object) => void;

  // Lists.
  horizontal?: boolean;
  contentContainerStyle?: StyleProp<Style>;
  onContentSizeChange?: (width: number, height: number) => void;
  automaticallyAdjustKeyboardInsets?: boolean;
  /** Of a pager. */
  initialPage?: number;

  // Pictures.
  source?: Source | Source[];
  resizeMode?: string;
  contentFit?: string;
  contentPosition?: Partial<Record<'left' | 'right' | 'top' | 'bottom', number | string>>;
  tintColor?: string | number;
  blurRadius?: number;
  onLoad?: (event: object) => void;

  // Gradients and blur.
  colors?: (string | number)[];
  locations?: number[];
  startPoint?: [number, number];
  endPoint?: [number, number];
  intensity?: number;
  tint?: string;
  blurMethod?: string;

  // Sliders and loaders.
  minimumValue?: number;
  maximumValue?: number;
  minimumTrackTintColor?: string | number;
  maximumTrackTintColor?: string | number;
  thumbTintColor?: string | number;
  size?: 'small' | 'large' | number;
  color?: string | number;

  /** Of a screen in a stack; 0 while another one covers it. */
  activityState?: number;
  /** Of a view that keeps clear of the screen's edges. */
  edges?: Record<'top' | 'right' | 'bottom' | 'left', 'off' | 'additive' | 'maximum'>;
}

/** Stays the same object as long as the element lives. */
export interface NativeElement {
  tag: 'INSTANCE';
  type: string;
  props: NativeProps;
  children: (NativeElement | NativeText)[];
  /** Waits for something that it needs, behind a fallback. */
  isHidden: boolean;
}

export interface NativeText {
  tag: 'TEXT';
  text: string;
}

interface Fiber {
  return: Fiber | null;
  stateNode: { containerInfo: { children: NativeElement[] } };
}

/** Read where the renderer keeps them: its public `toJSON` makes new objects each time. */
export function elementsOf(app: ReactTestInstance): NativeElement[] {
  let fiber = (app as unknown as { _fiber: Fiber })._fiber;
  while (fiber.return) fiber = fiber.return;
  return fiber.stateNode.containerInfo.children;
}

// Taken out once: in tests, each look into the library costs time.
const { flatten } = StyleSheet;

/** Animated ones in tests keep the styles that they have reached beside those that they were given. */
export const styleOf = ({ props }: NativeElement): Style => ({
  ...flatten(props.style),
  ...props.jestAnimatedStyle?.value,
});

export const sourceOf = ({ props }: NativeElement) => [props.source].flat()[0];
