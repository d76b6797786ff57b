/** The page title in the browser's tab and history. */

/** Titles of the open screens and windows, the foremost last. */
const titles: { title: string }[] = [];

function update() {
  const front = titles.at(-1);
  document.title = front ? `${front.title} – Orvo` : 'Orvo';
}

export function showPageTitle(title: string) {
  const entry = { title };
  titles.push(entry);
  update();
  return () => {
    titles.splice(titles.indexOf(entry), 1);
    update();
  };
}
