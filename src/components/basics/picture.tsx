// eslint-disable-next-line no-restricted-imports -- here is where it belongs
import { Image, type ImageProps } from 'expo-image';

export interface PictureProps extends Omit<ImageProps, 'alt' | 'accessibilityLabel'> {
  /** What it shows, for people who can't see it. Leave it out where the words around it say so already. */
  alt?: string;
  ref?: React.Ref<Image>;
}

/** Every picture of the app. */
export function Picture({ alt = '', ...image }: PictureProps) {
  return <Image transition={250} accessibilityLabel={alt} {...image} />;
}
