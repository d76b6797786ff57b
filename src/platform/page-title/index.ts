/** What the browser's tab and history call the page. */

/** Of the screens and windows that show now, the foremost last. */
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
