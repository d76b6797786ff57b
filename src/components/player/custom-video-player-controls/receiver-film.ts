import { type Ref, useImperativeHandle } from 'react';

import { receiver } from '@/platform/cast-receiver';
import type { VideoHandle } from '@/platform/video';

interface ReceiverFilmProps {
  ref: Ref<VideoHandle>;
  onSeekEnd: () => void;
}

/** Takes the film's place while a receiver plays it: the phone's slider then moves the receiver's. */
export function ReceiverFilm({ ref, onSeekEnd }: ReceiverFilmProps) {
  useImperativeHandle(ref, () => ({
    // One that refuses stays where it is, and says so with its next report.
    seek: (seconds) => void receiver.seek(seconds).then(onSeekEnd, onSeekEnd),
  }));
  return null;
}
