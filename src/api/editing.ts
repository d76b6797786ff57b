/** Making, changing and deleting works and channels. Callers show what the replies say. */
import type { ApiResponse } from '@/models/api-response';

import { post } from './post';
import { isText, listOf } from './records';
import { says } from './reply';

const PLAYLIST = {
  type: 'AC',
  password: null,
  curation_type: 'CB',
  price: 0,
  currency: 'USD',
  visible: true,
  hide_prices: true,
  download_to_display: true,
  display_guidelines: { portrait_mode: false },
  view_properties_json: {
    display_set_titles: false,
    display_artworks_numbers: false,
    artwork_sorting_type: 'artist',
  },
};

const NO_CONTENT_BUT_WORKS = {
  cols: [],
  coverFileUpload: false,
  coverOriginalFilename: null,
  coverFilename: null,
  coverSize: null,
  coverFileType: null,
};

/** `order` counts from 1. Created when `data` is a list; with a `channelId`, changes that playlist. */
export const createPlaylistChannel = (
  name: string,
  aws: { id: number; order: number }[],
  channelId?: number,
) =>
  post('/channels/createNewChannel', {
    json: { name, ...PLAYLIST, aws, ...NO_CONTENT_BUT_WORKS, channelId },
  });

/** With a `channelId` in the record, changes that channel. */
export const createChannel = (channel: object) => post('/channels/createNewChannel', { json: channel });

export const addAWsToChannel = (channelId: number, awsToAdd: number[]) =>
  post<ApiResponse<unknown[]>>('/channels/addEntitiesToChannel', { json: { channelId, awsToAdd } });

export const deleteChannel = async (channelId: number) =>
  (await post('/channels/deleteChannel', { channelId }))?.message;

/** With an `artworkId` in the record, changes that work. */
export const createNewArtwork = (artwork: object) => post('/artworks/createNewArtwork', { json: artwork });

/** Adds a free work to the person's own. */
export const addArtwork = (artworkId: number) => post('/artworks/addArtwork', { artworkId });

/** Asks the owner about buying the work. */
export const inquireArtwork = (artworkId: number, message: string) =>
  post('/artworks/inquireArtwork', { artworkId, message });

/** "info" when deleted; an "error" whose text has "edition was already sold" when someone owns one. */
export const deleteArtwork = async (artworkId: number) =>
  (await post('/artworks/deleteArtwork', { artworkId }))?.message;

/** Whether the upload was cancelled. */
export async function cancelAwUpload(artworkId: number): Promise<boolean> {
  const reply = await post('/artworks/updateStatus', {
    artworkId,
    status: 'UPLOAD_ABORTED',
    reason: 'multipartUploadFailed::RequestAbortedError User aborted',
  });
  return says(reply, 'Successfully');
}

/** Tags that start with the text. */
export async function getTags(query: string) {
  const reply = await post<{ tags?: { Tag: { name: string } }[] }>('/tags/getTags', { query });
  return listOf(reply?.tags, ({ Tag }) => isText(Tag?.name));
}
