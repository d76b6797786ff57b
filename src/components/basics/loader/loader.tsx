import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

import { motion, MovingView } from './motion';

const BOX_SIZES = { small: 100, medium: 140, large: 180 };

export type LoaderSize = keyof typeof BOX_SIZES | number;

interface LoaderProps {
  size?: LoaderSize;
  /** "inline" takes only the space that it needs; "pullToRefresh" covers the top of the content. */
  type?: 'default' | 'inline' | 'pullToRefresh';
  loaderColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A rotating picture frame. Animated outside the JS thread, so it keeps moving while that is busy. */
export function Loader({ size = 'large', type = 'default', loaderColor, containerStyle }: LoaderProps) {
  const { accentColor } = useAppearance();
  const color = loaderColor ?? accentColor;
  const box = typeof size === 'number' ? size : BOX_SIZES[size];
  // Grows more slowly than its box: a small frame stays recognisable, a large one light.
  const frame = Math.min(box * 0.8, 10 + box / 4);

  return (
    <View
      role="progressbar"
      aria-label={translate('controls').loading}
      aria-busy
      style={[styles[type], containerStyle]}
    >
      <View style={[styles.box, { width: box, height: box }]}>
        <MovingView
          style={[
            styles.frame,
            motion.frame,
            { width: frame, height: frame, borderWidth: frame / 11, borderColor: color },
          ]}
        />
        <MovingView
          style={[
            styles.dot,
            motion.dot,
            { width: frame / 3.5, height: frame / 3.5, backgroundColor: color },
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  default: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  inline: {
    alignItems: 'center',
  },
  pullToRefresh: {
    position: 'absolute',
    inset: 0,
    top: 28,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
  },
  frame: {
    borderRadius: '24%',
  },
  dot: {
    position: 'absolute',
    borderRadius: '50%',
  },
});
