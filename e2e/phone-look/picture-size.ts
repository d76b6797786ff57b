import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';

import sharp from 'sharp';

interface Size {
  width: number;
  height: number;
}

const NONE: Size = { width: 0, height: 0 };
const sizes = new Map<string, Promise<Size>>();

const read = (uri: string) =>
  uri.startsWith('file:')
    ? readFile(fileURLToPath(uri))
    : fetch(uri).then(async (reply) => Buffer.from(await reply.arrayBuffer()));

async function measure(uri: string): Promise<Size> {
  const { width = 0, height = 0 } = await sharp(await read(uri)).metadata();
  return { width, height };
}

/** The size of the picture at this address, in pixels; 0 if there is none. */
export function pictureSize(uri: string): Promise<Size> {
  if (!sizes.has(uri)) {
    sizes.set(
      uri,
      measure(uri).catch(() => NONE),
    );
  }
  return sizes.get(uri)!;
}
