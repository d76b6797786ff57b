const SENTENCE_END = /[.!?…]\s/g;

/** Where the part ends: after the last sentence that is whole, else after the last word. */
function findBreak(start: string): number {
  const sentence = [...start.matchAll(SENTENCE_END)].at(-1);
  if (sentence) return sentence.index + 1;
  const blank = start.trimEnd().lastIndexOf(' ');
  return blank > 0 ? blank : start.length;
}

/** Parts of a text that are short enough for the engine. */
export function splitText(text: string, limit: number): string[] {
  const parts: string[] = [];
  let rest = text.trim();
  while (rest.length > limit) {
    const end = findBreak(rest.slice(0, limit));
    parts.push(rest.slice(0, end));
    rest = rest.slice(end).trim();
  }
  return rest ? [...parts, rest] : parts;
}
