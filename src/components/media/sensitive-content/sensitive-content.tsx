import { BlurView } from 'expo-blur';
import type { ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import type { AgeRating } from '@/models/artwork';
import { BASE_COLORS } from '@/theme/colors';
import { isIOS, vs } from '@/theme/metrics';

import { SensitiveNotice } from './sensitive-notice';
import { useIsSensitive } from './use-is-sensitive';

interface SensitiveContentProps {
  /** The picture that it covers. */
  source: ImageProps['source'];
  contentRestricted?: AgeRating;
  /** Without icon, texts and buttons. */
  blurOnly?: boolean;
  /** With the icon only. */
  previewOnly?: boolean;
  /** From 0 to 1; the notice fades in towards the end. */
  animationNode?: SharedValue<number>;
  /** Lets touches through while the notice isn't visible yet. */
  isOutOfReach?: boolean;
  isUserAuthorized?: boolean;
}

/** Covers a picture that is rated above what the person wants to see; renders nothing for any other. */
export function SensitiveContent({
  source,
  contentRestricted,
  blurOnly = false,
  previewOnly = false,
  animationNode,
  isOutOfReach = false,
  isUserAuthorized = true,
}: SensitiveContentProps) {
  const isCovered = useIsSensitive(contentRestricted);
  if (!isCovered || !contentRestricted) return null;

  return (
    <View
      inert={isOutOfReach}
      aria-hidden={isOutOfReach}
      style={[StyleSheet.absoluteFill, isOutOfReach && styles.outOfReach]}
    >
      <Picture source={source} contentFit="cover" style={StyleSheet.absoluteFill} />
      {isIOS ? (
        <BlurView tint="dark" intensity={100} style={StyleSheet.absoluteFill} />
      ) : (
        <View style={[StyleSheet.absoluteFill, styles.shade]} />
      )}
      {!blurOnly && (
        <FadingIn node={animationNode}>
          <View style={styles.badge}>
            <Icon name="eye-off" size={26} color={BASE_COLORS.whiteText} />
          </View>
          {!previewOnly && <SensitiveNotice rating={contentRestricted} isUserAuthorized={isUserAuthorized} />}
        </FadingIn>
      )}
    </View>
  );
}

function FadingIn({ node, children }: { node?: SharedValue<number>; children: React.ReactNode }) {
  const fade = useAnimatedStyle(() => ({
    opacity: node ? interpolate(node.get(), [0.7, 1], [0, 1], Extrapolation.CLAMP) : 1,
  }));
  return <Animated.View style={[styles.column, fade]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  outOfReach: { pointerEvents: 'none' },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.9)' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: vs(44),
    height: vs(44),
    borderRadius: vs(22),
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
});
