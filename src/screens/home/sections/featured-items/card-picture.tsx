import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Picture } from '@/components/basics/picture';
import { FilmPreview } from '@/components/media/film-preview';
import type { Channel } from '@/models/channel';
import { isImageFile } from '@/view-models/artwork-media';

import { getChannelPoster, getChannelPreview } from './channel-preview';

interface CardPictureProps {
  data: Channel;
  isViewable: boolean;
}

/** Fills the card with the channel's film, or with a picture. */
export function CardPicture({ data, isViewable }: CardPictureProps) {
  // The art tour completes the record while the card lives, which must not change its film.
  const [preview] = useState(() => getChannelPreview(data));
  const poster = getChannelPoster(data);
  return preview && !isImageFile(preview) ? (
    <FilmPreview uri={preview} poster={poster} isInView={isViewable} />
  ) : (
    <Picture source={preview ?? poster} contentFit="cover" style={StyleSheet.absoluteFill} />
  );
}
