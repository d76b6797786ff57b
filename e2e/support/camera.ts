import { mkdtemp, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import QRCode from 'qrcode';

const WIDTH = 640;
const HEIGHT = 480;
const WHITE = 235;
const BLACK = 16;
const NO_COLOUR = 128;

/** A grey video frame in YUV 4:2:0: the brightness of each pixel, then two colour planes of a quarter of the size. */
function drawCode(text: string): Buffer {
  const { modules } = QRCode.create(text, { errorCorrectionLevel: 'M' });
  const size = Math.floor((HEIGHT - 80) / modules.size);
  const [left, top] = [WIDTH, HEIGHT].map((length) => Math.floor((length - size * modules.size) / 2));
  const brightness = Buffer.alloc(WIDTH * HEIGHT, WHITE);
  for (let y = 0; y < size * modules.size; y += 1) {
    for (let x = 0; x < size * modules.size; x += 1) {
      if (modules.get(Math.floor(y / size), Math.floor(x / size))) {
        brightness[(top + y) * WIDTH + left + x] = BLACK;
      }
    }
  }
  return Buffer.concat([brightness, Buffer.alloc((WIDTH * HEIGHT) / 2, NO_COLOUR)]);
}

/** Chromium's arguments for a fake camera that shows the QR code of this text. */
export async function showToCamera(text: string): Promise<string[]> {
  const file = join(await mkdtemp(join(tmpdir(), 'orvo-camera-')), 'code.y4m');
  const frame = Buffer.concat([Buffer.from('FRAME\n'), drawCode(text)]);
  await writeFile(
    file,
    Buffer.concat([Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F5:1 Ip A1:1 C420jpeg\n`), frame, frame]),
  );
  return [
    '--use-fake-ui-for-media-stream',
    '--use-fake-device-for-media-stream',
    `--use-file-for-fake-video-capture=${file}`,
  ];
}
