// eslint-disable-next-line no-restricted-imports -- here is where it belongs
import { Image, type ImageProps } from 'expo-image';

import { useRetries } from '@/hooks/retries';

export interface PictureProps extends Omit<ImageProps, 'alt' | 'accessibilityLabel'> {
  /** What it shows, for people who can't see it. Leave it out where the words around it say so already. */
  alt?: string;
  ref?: React.Ref<Image>;
}

/** Every picture of the app. One that failed is asked for again, by an element of its own, when it may come. */
export function Picture({ alt = '', onError, ...image }: PictureProps) {
  const [attempt, fail] = useRetries();
  return (
    <Image
      key={attempt}
      transition={250}
      accessibilityLabel={alt}
      onError={(event) => {
        fail();
        onError?.(event);
      }}
      {...image}
    />
  );
}
