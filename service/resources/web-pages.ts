/*
 * Serves the pages that upload works, import tokens and take card payments. An upload runs from
 * start, which creates or reuses a record as UPLOADING, to finish, which stores the file and sets
 * PENDING. A timer then sets READY and tells the app through the hub. The status on the record is
 * what ties these steps together, and the page can poll it meanwhile.
 */
import type { Artwork } from '@/models/artwork';

import { refusal, type Endpoints, type Service } from '../http/call';
import { createStill } from '../world/artworks';
import { MEDIA_HOST } from '../world/media-address';

/** Processing time of an upload, in milliseconds. */
const PROCESSING = 2000;

/** Endpoints for the service's own web pages: uploads and card payments. */
export function webPages({ world, hub }: Service): Endpoints {
  return {
    'POST /uploads/start': (call) => {
      const { user } = call.member;
      // An artworkId that exists means a new file for an old work: the record and its id stay, and
      // only its owner may do it.
      const replaced = world.artworks.get(call.id('artworkId'));
      if (replaced) {
        if (replaced.record.user_id !== user.id) return refusal('This artwork is not yours.');
        replaced.record.status = 'UPLOADING';
        return { artworkId: replaced.record.id };
      }
      const id = world.newId();
      const name = call.field('name') ?? 'Untitled';
      // Drawn from the id as seed, so the record has a picture before the file arrives. The title
      // loses its last extension only: "dawn.final.png" becomes "dawn.final".
      const artwork = createStill(
        { id, title: name.replace(/\.\w+$/, ''), owner: user },
        { style: 'auras', palette: 'slate', seed: id, width: 1600, height: 1200 },
      );
      Object.assign(artwork.record, {
        filename: name,
        status: 'UPLOADING',
        visible: false,
      } satisfies Partial<Artwork>);
      world.artworks.set(id, artwork);
      if (call.field('from') === 'vault') call.member.collected.unshift(id);
      return { artworkId: id };
    },
    /** Polled by the page during an upload, so that it can stop. */
    'POST /uploads/state': (call) => ({ status: world.artworks.get(call.id('artworkId'))?.record.status }),
    'POST /uploads/import': (call) => {
      const id = world.newId();
      const address = call.field('address');
      if (!address) return refusal('No wallet is connected.');
      const artwork = createStill(
        { id, title: 'Token of a wallet', owner: call.member.user },
        { style: 'auras', palette: 'slate', seed: id, width: 1600, height: 1200 },
      );
      world.artworks.set(id, artwork);
      call.member.collected.unshift(id);
      return { artworkId: id };
    },
    'POST /uploads/finish': (call) => {
      const artwork = world.artworks.get(call.id('artworkId'));
      const file = call.file('file');
      // A work that does not exist has no user_id, so it fails the same comparison as somebody
      // else's.
      if (artwork?.record.user_id !== call.member.user.id || !file)
        return refusal('This upload is not known.');
      if (artwork.record.status === 'UPLOAD_ABORTED') return refusal('This upload was cancelled.');
      const { record } = artwork;
      const isVideo = file.type.startsWith('video/');
      // The fresh id gives a replaced file a new address. Videos are always named mp4; otherwise
      // the file's own ending is used in lower case, so "Dawn.PNG" ends in "png".
      const key = `artworks/${record.id}-${world.newId()}.${isVideo ? 'mp4' : (file.name.split('.').pop() ?? 'jpg').toLowerCase()}`;
      const address = `//${MEDIA_HOST}/storage/orvo-assets/${key}`;
      world.uploads.set(key, file);
      Object.assign(record, {
        status: 'PENDING',
        filename: file.name,
        thumbnail_path: isVideo ? '' : address,
        preview: address,
        preview_original: address,
        preview_art_tour: address,
        preview_file: { file_type: isVideo ? 'mp4' : 'jpg' },
        file_metadata: isVideo ? { media_type: 'VIDEO', video_codec: 'h264' } : { media_type: 'STILL_IMAGE' },
      } satisfies Partial<Artwork>);
      setTimeout(() => {
        // Within those two seconds the work may have been cancelled or be uploading again, and
        // that status must not be overwritten.
        if (record.status !== 'PENDING') return;
        record.status = 'READY';
        // Told only after the status is set, so that an app that asks at once finds it READY. The
        // unref below lets the process end without waiting for the timer.
        hub.tell('updateArtworkReady', { artworkId: record.id, userId: record.user_id });
      }, PROCESSING).unref();
      return {};
    },
    'POST /billing/payByCard': (call) => {
      const id = call.id('artworkId');
      const list = call.field('type') === 'rent' ? 'rented' : 'purchased';
      // Paying twice for a work moves it to the front and adds no second entry.
      call.member[list] = [...new Set([id, ...call.member[list]])];
      return {};
    },
  };
}
