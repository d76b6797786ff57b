import { Platform } from 'react-native';

/**
 * `pointerEvents` in the style of an `Animated.View` through which presses beside its children go to what lies below.
 * `box-none` is no CSS value: browsers would ignore it there. With `none`, the children need `auto`.
 */
export const CHILDREN_ONLY = Platform.OS === 'web' ? 'none' : 'box-none';
