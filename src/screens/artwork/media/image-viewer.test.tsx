import { render, screen } from '@testing-library/react';
import type { PropsWithChildren } from 'react';

import type { Artwork } from '@/models/artwork';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { ImageViewer } from './image-viewer';

jest.mock('./media-frame', () => ({ MediaFrame: ({ children }: PropsWithChildren) => children }));
jest.mock('@/components/media/rotatable-image/rotatable-image', () => ({
  RotatableImage: ({ source }: { source: { uri: string } }) => source.uri,
}));

const artwork = {
  filename: '',
  status: 'READY',
  creation_date: '03/2019',
  thumbnail_path: 'small.jpg',
  file_metadata: {},
  preview_file: {},
  extra_metadata: {},
} as Artwork;

it.each([
  ['large.JPG', 'large.JPG'],
  ['large.webp', 'large.webp'],
  ['website.zip', 'small.jpg'],
])('a work whose file is %s shows %s in full screen', (file, shown) => {
  store.dispatch(setUserData({ id: 7 }));
  render(<ImageViewer artwork={{ ...artwork, preview_original: file }} isFullScreen isUserAuthorized />);
  screen.getByText(shown);
});
