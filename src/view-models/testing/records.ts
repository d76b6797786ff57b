import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';

/** A plain still of member 1 with 10 copies, as the service would send it. */
export const createArtwork = (fields: Partial<Artwork> = {}): Artwork => ({
  id: 1,
  title: 'Dawn',
  artist: { user_id: 1, display_name: 'Ada' },
  uploader: { user_id: 1, display_name: 'Ada' },
  user_id: 1,
  status: 'READY',
  creation_date: '04/2021',
  filename: '1.jpg',
  file_metadata: { media_type: 'STILL_IMAGE' },
  thumbnail_path: '//localhost/1.jpg',
  preview: '//localhost/preview.jpg',
  preview_art_tour: '//localhost/tour.jpg',
  preview_file: { file_type: 'jpg' },
  extra_metadata: {},
  visible: true,
  sale_type: 'SRB',
  total_copies: 10,
  purchased_copies: 2,
  editions: [],
  ...fields,
});

/** A catalogue of member 1. */
export const createChannel = (fields: Partial<Channel> = {}): Channel => ({
  id: 9,
  type: 'CT',
  name: 'Blue Hours',
  url_name: '9-blue-hours',
  creator: { user_id: 1, display_name: 'Ada' },
  user_id: 1,
  visible: true,
  ...fields,
});
