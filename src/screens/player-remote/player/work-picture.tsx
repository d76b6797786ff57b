import type { ImageStyle, StyleProp } from 'react-native';

import { Picture } from '@/components/basics/picture';
import { useFailure } from '@/hooks/retries';
import { normilizeLink } from '@/view-models/media-links';

interface WorkPictureProps {
  thumb: string | undefined;
  style?: StyleProp<ImageStyle>;
}

/** The picture that a player reports for a work; a placeholder if it is missing or fails to load. */
export function WorkPicture({ thumb, style }: WorkPictureProps) {
  const [hasFailed, setHasFailed] = useFailure(thumb);
  const isKnown = thumb && !hasFailed;
  return (
    <Picture
      source={isKnown ? normilizeLink(thumb) : require('@/assets/placeholder.png')}
      recyclingKey={thumb}
      contentFit="cover"
      onError={setHasFailed}
      style={style}
    />
  );
}
