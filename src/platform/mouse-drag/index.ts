/** How far the mouse moves before a press becomes a drag. */
const SLACK = 6;
/** A row that is let go in motion goes on as far as it would have come in this time, in milliseconds. */
const SWING = 150;
/** In points for each millisecond: what is let go faster turns a page, however short the way. */
const FLICK = 0.3;
/** The longest that a row takes to come to rest, in milliseconds. */
const SLIDE = 1000;

interface Drag {
  row: HTMLElement;
  /** Of the mouse and of the row, where the drag began. */
  x: number;
  scrollLeft: number;
  /** The last move, to tell how fast the row is when it is let go. */
  last: { x: number; time: number; speed: number };
}

const canMove = ({ scrollLeft, clientWidth, scrollWidth }: HTMLElement, by: number) =>
  by > 0 ? scrollLeft > 0 : Math.ceil(scrollLeft) + clientWidth < scrollWidth;

/** What a finger would move sideways by this much: the innermost row that isn't at its end yet. */
function findRow(pressed: Element, by: number): HTMLElement | undefined {
  for (let element: Element | null = pressed; element; element = element.parentElement) {
    const { touchAction, overflowX } = getComputedStyle(element);
    // It follows the pointer by itself, such as a slider or a picture that can be pulled away.
    if (!/auto|manipulation|pan-x/.test(touchAction)) return undefined;
    if (!/auto|scroll/.test(overflowX) || !(element instanceof HTMLElement)) continue;
    if (canMove(element, by)) return element;
  }
  return undefined;
}

/** Lets a row swing out, to the edge of a page where it has such. Gives back what ends that. */
function letGo({ row, last }: Drag, time: number): () => void {
  const from = row.scrollLeft;
  const speed = time - last.time < SWING ? last.speed : 0;
  row.style.scrollSnapType = '';
  const hasPages = getComputedStyle(row).scrollSnapType !== 'none';
  const isFlick = hasPages && Math.abs(speed) > FLICK;
  // With its own snapping back, the browser says where the row comes to rest, but would jump there.
  row.scrollLeft = from - (isFlick ? (Math.sign(speed) * row.clientWidth) / 2 : speed * SWING);
  const to = row.scrollLeft;
  if (to === from) return () => undefined;
  row.style.scrollSnapType = 'none';
  row.scrollLeft = from;
  // Not `scrollTo`, which lists replace by their own.
  row.scroll({ left: to, behavior: 'smooth' });
  const settle = () => {
    clearTimeout(timer);
    row.style.scrollSnapType = '';
  };
  const timer = setTimeout(settle, SLIDE);
  return settle;
}

/**
 * Lets the mouse drag carousels, strips and pages sideways, which browsers do for fingers only. What lies under the
 * mouse isn't pressed then. Gives back what ends it.
 */
export function followMouseDrags(): () => void {
  let pressed: { target: Element; x: number; y: number } | undefined;
  let drag: Drag | undefined;
  let wasDragged = false;
  let settleLast = () => {};

  const press = ({ pointerType, button, target, clientX, clientY }: PointerEvent) => {
    const isForDrags = pointerType === 'mouse' && button === 0 && target instanceof Element;
    // In a text field the mouse selects.
    if (!isForDrags || target.closest('input, textarea, select')) return;
    pressed = { target, x: clientX, y: clientY };
  };

  const begin = (x: number, y: number) => {
    if (!pressed) return;
    const by = x - pressed.x;
    if (Math.hypot(by, y - pressed.y) < SLACK) return;
    const row = Math.abs(by) > Math.abs(y - pressed.y) ? findRow(pressed.target, by) : undefined;
    pressed = undefined;
    if (!row) return;
    settleLast();
    row.style.scrollSnapType = 'none';
    drag = { row, x, scrollLeft: row.scrollLeft, last: { x, time: 0, speed: 0 } };
  };

  const release = ({ timeStamp }: Event) => {
    pressed = undefined;
    if (!drag) return;
    settleLast = letGo(drag, timeStamp);
    drag = undefined;
    // The click comes at once, or not at all where the mouse has left what was pressed.
    wasDragged = true;
    setTimeout(() => (wasDragged = false));
  };

  const move = (event: PointerEvent) => {
    const { clientX: x, clientY: y, timeStamp: time } = event;
    // The button came up over a page within the page, which keeps its events to itself.
    if (!event.buttons) return release(event);
    if (!drag) begin(x, y);
    if (!drag) return;
    event.stopPropagation();
    const { last } = drag;
    drag.row.scrollLeft = drag.scrollLeft + drag.x - x;
    if (time > last.time) drag.last = { x, time, speed: (x - last.x) / (time - last.time) };
  };

  /** Tabs around the row listen at the document, and would follow the mouse, too. The row itself still hears of it. */
  const keepForRow = (event: MouseEvent) => drag && event.stopPropagation();

  const swallowClick = (event: MouseEvent) => {
    if (!wasDragged) return;
    event.preventDefault();
    event.stopPropagation();
  };

  /** Else the browser would carry away the picture in place of the row. */
  const keepPicture = (event: DragEvent) => (pressed || drag) && event.preventDefault();

  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  window.addEventListener('pointerdown', press, options);
  window.addEventListener('pointermove', move, options);
  document.body.addEventListener('mousemove', keepForRow, { signal: listening.signal });
  window.addEventListener('pointerup', release, options);
  window.addEventListener('pointercancel', release, options);
  window.addEventListener('click', swallowClick, options);
  window.addEventListener('dragstart', keepPicture, options);
  return () => listening.abort();
}
