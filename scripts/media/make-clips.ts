// Renders the looping films of the local service: npx tsx scripts/media/make-clips.ts [name …]
// Needs FFmpeg. The films are listed in service/media/clips.ts.
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { statSync } from 'node:fs';
import { join } from 'node:path';

import sharp from 'sharp';

import { CLIPS, LANDING_CLIPS, TURNED_CLIPS, type Clip } from '../../service/media/clips';
import { drawSvg } from '../../service/pictures/draw';

const FOLDER = join(__dirname, '../../service/media');
const FRAME_RATE = 25;
/**
 * In bytes. A film above this is rendered again at a coarser quality.
 */
const LARGEST = 400_000;

/** Some files are stored rotated, by `submode`; players rotate them back. */
const TURNS = { 2: 'transpose=clock', 3: 'transpose=cclock', 4: 'hflip,vflip' };

/** A few soft notes. */
function chord(seconds: number) {
  // The notes peak at seconds 1, 3, 5 and 7 of every 8. At 0.12 each, the four together reach at
  // most 0.48, so they can't clip. The comma in `mod` is escaped, as FFmpeg would end the filter
  // there.
  const notes = [220, 277.18, 329.63, 440]
    .map((pitch, index) => `0.12*sin(2*PI*${pitch}*t)*exp(-0.35*abs(mod(t\\,8)-${index * 2 + 1}))`)
    .join('+');
  return `aevalsrc=${notes}:d=${seconds}`;
}

function encoderArguments(clip: Clip, quality: number, file: string) {
  const { width, height, seconds, rounds = 1, hasSound, submode } = clip;
  // A round is drawn only once and repeated by FFmpeg: 4 seconds in 3 rounds give `loop=2:100:0`,
  // two more passes of the first 100 frames.
  const filters = [
    ...(rounds > 1 ? [`loop=${rounds - 1}:${seconds * FRAME_RATE}:0`] : []),
    ...(submode ? [TURNS[submode]] : []),
  ];
  // FFmpeg applies options to the input or output that follows them, so the order counts. Raw
  // frames carry no header, hence the size, format and rate before `-i -`.
  return [
    ...['-y', '-loglevel', 'error'],
    ...['-f', 'rawvideo', '-pix_fmt', 'rgb24', '-s', `${width}x${height}`, '-r', `${FRAME_RATE}`, '-i', '-'],
    ...(hasSound ? ['-f', 'lavfi', '-i', chord(seconds * rounds), '-c:a', 'aac', '-b:a', '32k'] : []),
    ...(filters.length ? ['-vf', filters.join()] : []),
    ...['-c:v', 'libx264', '-preset', 'slow', '-crf', `${quality}`, '-pix_fmt', 'yuv420p'],
    ...['-movflags', '+faststart', file],
  ];
}

/** Writes the film at the given quality; a higher number is coarser. */
async function writeFilm(clip: Clip, quality: number) {
  const file = join(FOLDER, `${clip.name}.mp4`);
  const encoder = spawn('ffmpeg', encoderArguments(clip, quality, file), {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  // Listening starts before the frames are written, so that an early end of FFmpeg isn't missed.
  const closed = once(encoder, 'close');
  const frames = clip.seconds * FRAME_RATE;
  for (let frame = 0; frame < frames; frame++) {
    // The phase stops short of 1: the last of 100 frames is at 0.99, so the loop doesn't show its
    // first picture twice.
    const svg = drawSvg(clip, frame / frames);
    const pixels = await sharp(Buffer.from(svg)).removeAlpha().raw().toBuffer();
    // Waits while the pipe is full, or the raw frames would pile up in memory.
    if (!encoder.stdin.write(pixels)) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  const [code] = await closed;
  if (code !== 0) throw new Error(`FFmpeg ended with ${code} on ${clip.name}`);
  return statSync(file).size;
}

/** Music that stands in for a spoken audio guide. */
function writeGuide() {
  const sound = ['-f', 'lavfi', '-i', `${chord(200)},afade=t=out:st=195:d=5`];
  const small = ['-ac', '1', '-ar', '22050', '-b:a', '16k'];
  spawnSync('ffmpeg', ['-y', '-loglevel', 'error', ...sound, ...small, join(FOLDER, 'guide.mp3')], {
    stdio: 'inherit',
  });
}

async function main() {
  const wanted = process.argv.slice(2);
  const clips = [...CLIPS, ...TURNED_CLIPS, ...LANDING_CLIPS];
  for (const clip of clips.filter(({ name }) => !wanted.length || wanted.includes(name))) {
    let quality = 24;
    let size = await writeFilm(clip, quality);
    // Tries 24, 27, 30 and so on, each time overwriting the larger file.
    while (size > LARGEST) {
      quality += 3;
      size = await writeFilm(clip, quality);
    }
    console.log(`${clip.name}: ${Math.round(size / 1000)} kB at quality ${quality}`);
  }
  if (!wanted.length || wanted.includes('guide')) writeGuide();
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
