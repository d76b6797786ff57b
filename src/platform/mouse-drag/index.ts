/** Distance in pixels after which a press becomes a drag. */
const SLACK = 6;
/** After its release a row scrolls on by its speed times this duration, in milliseconds. */
const SWING = 150;
/** Pixels per millisecond: a faster release turns the page, however short the drag. */
const FLICK = 0.3;
/** Maximum duration of the scroll after a release, in milliseconds. */
const SLIDE = 1000;

interface Drag {
  row: HTMLElement;
  /** Positions of the mouse and of the row at the start of the drag. */
  x: number;
  scrollLeft: number;
  /** The last move, for the speed at release. */
  last: { x: number; time: number; speed: number };
}

const canMove = ({ scrollLeft, clientWidth, scrollWidth }: HTMLElement, by: number) =>
  by > 0 ? scrollLeft > 0 : Math.ceil(scrollLeft) + clientWidth < scrollWidth;

/** The element that a touch would scroll sideways: the innermost row that isn't at its end yet. */
function findRow(pressed: Element, by: number): HTMLElement | undefined {
  for (let element: Element | null = pressed; element; element = element.parentElement) {
    const { touchAction, overflowX } = getComputedStyle(element);
    // Handles the pointer itself, such as a slider or a picture that can be dragged away.
    if (!/auto|manipulation|pan-x/.test(touchAction)) return undefined;
    if (!/auto|scroll/.test(overflowX) || !(element instanceof HTMLElement)) continue;
    if (canMove(element, by)) return element;
  }
  return undefined;
}

/** The row that a drag by so many pixels moves: false for none, undefined until the drag has a direction. */
function rowOfDrag(pressed: Element, by: number, down: number): HTMLElement | false | undefined {
  if (Math.hypot(by, down) < SLACK) return undefined;
  return Math.abs(by) > Math.abs(down) && (findRow(pressed, by) ?? false);
}

/** Scrolls a released row on, to a page edge if it has snapping pages. Returns the function that stops it. */
function letGo({ row, last }: Drag, time: number): () => void {
  const from = row.scrollLeft;
  const speed = time - last.time < SWING ? last.speed : 0;
  row.style.scrollSnapType = '';
  const hasPages = getComputedStyle(row).scrollSnapType !== 'none';
  const isFlick = hasPages && Math.abs(speed) > FLICK;
  // With snapping enabled again, setting `scrollLeft` yields the final position, but jumps there; so it is read, then
  // reset and animated.
  row.scrollLeft = from - (isFlick ? (Math.sign(speed) * row.clientWidth) / 2 : speed * SWING);
  const to = row.scrollLeft;
  if (to === from) return () => undefined;
  row.style.scrollSnapType = 'none';
  row.scrollLeft = from;
  // Not `scrollTo`, which React Native's lists override.
  row.scroll({ left: to, behavior: 'smooth' });
  const settle = () => {
    clearTimeout(timer);
    row.style.scrollSnapType = '';
  };
  const timer = setTimeout(settle, SLIDE);
  return settle;
}

/** For the end of a drag: when it was one by mouse, browsers also click what is under it, at once or never. */
export function dropClick() {
  const drop = (event: Event) => {
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('click', drop, { capture: true });
  setTimeout(() => window.removeEventListener('click', drop, { capture: true }));
}

/**
 * Lets the mouse drag carousels, strips and pages sideways; browsers support that for touch only. A drag doesn't
 * click what is under the mouse. Tabs around a row follow neither mouse nor finger then. Returns the cleanup.
 */
export function followMouseDrags(): () => void {
  let pressed: { target: Element; x: number; y: number } | undefined;
  let drag: Drag | undefined;
  let settleLast = () => {};

  const press = ({ pointerType, button, target, clientX, clientY }: PointerEvent) => {
    const isForDrags = pointerType === 'mouse' && button === 0 && target instanceof Element;
    // In text fields a drag selects text.
    if (!isForDrags || target.closest('input, textarea, select')) return;
    pressed = { target, x: clientX, y: clientY };
  };

  const begin = (x: number, y: number) => {
    const row = pressed && rowOfDrag(pressed.target, x - pressed.x, y - pressed.y);
    if (row === undefined) return;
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
    dropClick();
  };

  const move = (event: PointerEvent) => {
    const { clientX: x, clientY: y, timeStamp: time } = event;
    // The button was released over an iframe, which doesn't pass its events on.
    if (!event.buttons) return release(event);
    if (!drag) begin(x, y);
    if (!drag) return;
    event.stopPropagation();
    const { last } = drag;
    drag.row.scrollLeft = drag.scrollLeft + drag.x - x;
    if (time > last.time) drag.last = { x, time, speed: (x - last.x) / (time - last.time) };
  };

  /**
   * Stops the event before it reaches the document, where surrounding tabs listen and would move, too. Listeners
   * within the row still get it.
   */
  const keepForRow = (event: MouseEvent) => drag && event.stopPropagation();

  // The browser itself scrolls a row under a finger, but the same tabs would move, too.
  let finger: { x: number; y: number; row?: HTMLElement | false } | undefined;
  const touch = ({ touches }: TouchEvent) => {
    if (touches.length === 1) finger = { x: touches[0].clientX, y: touches[0].clientY };
  };
  const keepTouchForRow = (event: TouchEvent) => {
    if (!finger) return;
    const { clientX, clientY } = event.touches[0];
    finger.row ??= rowOfDrag(event.target as Element, clientX - finger.x, clientY - finger.y);
    if (finger.row) event.stopPropagation();
  };

  /** Prevents the browser's own drag and drop of pictures. */
  const keepPicture = (event: DragEvent) => (pressed || drag) && event.preventDefault();

  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  window.addEventListener('pointerdown', press, options);
  window.addEventListener('pointermove', move, options);
  document.body.addEventListener('mousemove', keepForRow, { signal: listening.signal });
  window.addEventListener('touchstart', touch, { ...options, passive: true });
  document.body.addEventListener('touchmove', keepTouchForRow, { signal: listening.signal, passive: true });
  window.addEventListener('pointerup', release, options);
  window.addEventListener('pointercancel', release, options);
  window.addEventListener('dragstart', keepPicture, options);
  return () => listening.abort();
}
