import { type Ref, useImperativeHandle } from 'react';

import { receiver } from '@/platform/cast-receiver';
import type { VideoHandle } from '@/platform/video';

interface ReceiverFilmProps {
  ref: Ref<VideoHandle>;
  onSeekEnd: () => void;
}

/** Stands in for the video's ref while casting: seeking on the phone seeks on the receiver. */
export function ReceiverFilm({ ref, onSeekEnd }: ReceiverFilmProps) {
  useImperativeHandle(ref, () => ({
    // If the receiver refuses, its next status report puts the slider back.
    seek: (seconds) => void receiver.seek(seconds).then(onSeekEnd, onSeekEnd),
  }));
  return null;
}
