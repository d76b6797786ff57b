// eslint-disable-next-line no-restricted-imports -- here is where it belongs
import { Image, type ImageProps } from 'expo-image';
import { use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useRetries } from '@/hooks/retries';

import { IsLeftBehind } from './left-behind';

export interface PictureProps extends Omit<ImageProps, 'alt' | 'accessibilityLabel'> {
  /** For screen readers. Leave it out where the text around the picture says the same. */
  alt?: string;
  ref?: React.Ref<Image>;
}

/** Used for every picture of the app. A failed load is retried by mounting a new element. */
export function Picture({ alt = '', onError, ...image }: PictureProps) {
  const [attempt, fail] = useRetries();
  if (use(IsLeftBehind)) return <View style={image.style as StyleProp<ViewStyle>} />;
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
