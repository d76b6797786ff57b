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
  // Chosen once: the art tour completes the record while the card is mounted, which must not change the film.
  const [preview] = useState(() => getChannelPreview(data));
  const poster = getChannelPoster(data);
  return preview && !isImageFile(preview) ? (
    <FilmPreview uri={preview} poster={poster} isInView={isViewable} />
  ) : (
    <Picture source={preview ?? poster} contentFit="cover" style={StyleSheet.absoluteFill} />
  );
}
