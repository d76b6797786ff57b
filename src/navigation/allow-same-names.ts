/**
 * In development the library warns of a "Home" inside a "Home", because its own navigators couldn't tell which one
 * is meant. Here the root router decides.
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
