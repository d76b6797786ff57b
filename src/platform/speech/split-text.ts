const SENTENCE_END = /[.!?…]\s/g;

/** Where to cut: after the last complete sentence, else after the last word. */
function findBreak(start: string): number {
  const sentence = [...start.matchAll(SENTENCE_END)].at(-1);
  if (sentence) return sentence.index + 1;
  const blank = start.trimEnd().lastIndexOf(' ');
  return blank > 0 ? blank : start.length;
}

/** Splits a text into parts within the engine's length limit. */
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
