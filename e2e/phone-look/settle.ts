/** Tells the app what phones tell it after each layout, until the screen comes to rest. */
import { act } from 'react-test-renderer';

import { type NativeElement, sourceOf } from './elements';
import type { Box } from './layout/lay-out';
import { pictureSize } from './picture-size';
import { isWaiting } from './requests';
import { flatten } from './scrolling';

const PAUSE_MS = 60;
/** So many looks without a change make a screen at rest. */
const CALM_LOOKS = 3;
/** Some screens always move. */
const MOST_LOOKS = 80;
/** More often changes its size only what its own `onLayout` makes grow, or sends back and forth. */
const MOST_CHANGES = 8;

/** What an element has been told already. */
interface Told {
  frame?: string;
  size?: string;
  /** Of the size. */
  changes: number;
  contentSize?: string;
  picture?: string;
}

const toldTo = new WeakMap<NativeElement, Told>();

function memoryOf(element: NativeElement): Told {
  if (!toldTo.has(element)) toldTo.set(element, { changes: 0 });
  return toldTo.get(element)!;
}

const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

function tellFrame({ element, x, y, width, height }: Box, told: Told) {
  const frame = [x, y, width, height].join();
  if (!element.props.onLayout || told.frame === frame) return;
  told.frame = frame;
  const size = `${width}x${height}`;
  if (told.size !== size) told.changes += 1;
  told.size = size;
  element.props.onLayout({ nativeEvent: { layout: { x, y, width, height } }, persist() {} });
}

function tellContentSize({ element, children: [content] }: Box, told: Told) {
  if (!element.props.onContentSizeChange || !content) return;
  const contentSize = `${content.width}x${content.height}`;
  if (told.contentSize === contentSize) return;
  told.contentSize = contentSize;
  element.props.onContentSizeChange(content.width, content.height);
}

async function tellPicture({ element }: Box, told: Told) {
  const source = sourceOf(element);
  if (!source?.uri || !element.props.onLoad || told.picture === source.uri) return;
  told.picture = source.uri;
  const { width, height } = await pictureSize(source.uri);
  if (width) element.props.onLoad({ nativeEvent: { source: { url: source.uri, width, height } } });
}

const describe = ({ x, y, width, height, runs }: Box) =>
  [x, y, width, height, runs?.map(({ text }) => text).join('')].join();

/** An element whose every size makes the app choose another one. */
const isRestless = ({ element }: Box) => (toldTo.get(element)?.changes ?? 0) > MOST_CHANGES;

/** The first of the innermost: others move or grow with it. */
function findRestless(boxes: Box[]) {
  const restless = boxes.filter(isRestless);
  return restless.find((box) => !box.children.flatMap(flatten).some((inner) => restless.includes(inner)));
}

export interface Rest {
  windows: Box[];
  /** What never comes to rest. */
  restless?: Box;
}

export async function settle(layOut: () => Box[]): Promise<Rest> {
  let windows: Box[] = [];
  let restless: Box | undefined;
  let [calm, last] = [0, ''];
  for (let looks = 0; looks < MOST_LOOKS && calm < CALM_LOOKS && !restless; looks += 1) {
    await pause(PAUSE_MS);
    windows = layOut();
    const boxes = windows.flatMap(flatten);
    await act(async () => {
      for (const box of boxes) {
        const told = memoryOf(box.element);
        tellFrame(box, told);
        tellContentSize(box, told);
        await tellPicture(box, told);
      }
    });
    restless = findRestless(boxes);
    const description = boxes.map(describe).join('|');
    calm = description === last && !isWaiting() ? calm + 1 : 0;
    last = description;
  }
  return { windows, restless };
}
