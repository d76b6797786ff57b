/** The colour behind the whole app, seen while a screen turns or a keyboard moves. */
export function setRootViewColor(color: string) {
  document.body.style.backgroundColor = color;
}
