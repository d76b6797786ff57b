// eslint-disable-next-line no-restricted-imports -- here is where it belongs
import { Image, type ImageProps } from 'expo-image';
import { use } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useRetries } from '@/hooks/retries';

import { IsLeftBehind } from './left-behind';

export interface PictureProps extends Omit<ImageProps, 'alt' | 'accessibilityLabel'> {
  /** For screen readers. Leave it out where the text around the picture says the same. */
  alt?: string;
  ref?: React.Ref<Image>;
}

/**
 * A blurred picture on Android. All threads of the library share one context for its blur, and each blur closes it: a
 * second one at the same time ends the app. A picture that is reduced to few pixels and enlarged again is soft, too.
 */
function SoftPicture({ blurRadius = 0, style, ...picture }: PictureProps) {
  const reduction = 10 + blurRadius;
  const side = `${100 / reduction}%` as const;
  // Sizes are rounded to whole pixels. Enlarged, the missing part of one would leave a gap at the edge.
  const scale = picture.contentFit === 'contain' ? reduction : 1.1 * reduction;
  return (
    <View style={[style as StyleProp<ViewStyle>, styles.frame]}>
      <Picture {...picture} style={{ width: side, height: side, transform: [{ scale }] }} />
    </View>
  );
}

/** Used for every picture of the app. A failed load is retried by mounting a new element. */
export function Picture({ alt = '', onError, ...image }: PictureProps) {
  const [attempt, fail] = useRetries();
  if (use(IsLeftBehind)) return <View style={image.style as StyleProp<ViewStyle>} />;
  if (Platform.OS === 'android' && image.blurRadius) {
    return <SoftPicture alt={alt} onError={onError} {...image} />;
  }
  return (
    <Image
      key={attempt}
      transition={250}
      accessibilityLabel={alt}
      // Inverted colours would show art as negatives.
      accessibilityIgnoresInvertColors
      onError={(event) => {
        fail();
        onError?.(event);
      }}
      {...image}
    />
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
