/**
 * In development the library warns of a "Home" inside a "Home": its navigators would not know which one a move
 * means. Here the root router decides, by rules of its own.
 */
const WARNING = 'Found screens with the same name nested inside one another';

export function allowSameNames() {
  /* eslint-disable no-console */
  const { warn } = console;
  console.warn = (...words: unknown[]) => {
    if (!String(words[0]).startsWith(WARNING)) warn(...words);
  };
  /* eslint-enable no-console */
}
