import type { Page } from 'playwright-core';

/** A fake speech synthesis, as Chromium has no voices here. It speaks until the test ends it, and records the texts. */
export async function giveVoice(page: Page) {
  await page.addInitScript(() => {
    const queue: SpeechSynthesisUtterance[] = [];
    const voice = { voiceURI: 'ava', name: 'Ava', lang: 'en-US', default: true, localService: true };
    const synthesis = Object.assign(new EventTarget(), {
      getVoices() {
        return [voice];
      },
      speak(utterance: SpeechSynthesisUtterance) {
        queue.push(utterance);
        setTimeout(() => utterance.dispatchEvent(new Event('start')));
      },
      cancel() {
        queue.splice(0).forEach((utterance) => utterance.dispatchEvent(new Event('error')));
      },
      finish() {
        queue.shift()?.dispatchEvent(new Event('end'));
      },
      texts() {
        return queue.map(({ text }) => text);
      },
    });
    Object.defineProperty(window, 'speechSynthesis', { value: synthesis });
    // The real property accepts only the browser's own voices.
    Object.defineProperty(SpeechSynthesisUtterance.prototype, 'voice', { writable: true, value: null });
  });
  await page.reload();
  const call = <Result>(name: 'finish' | 'texts') =>
    page.evaluate(
      (method) => (window.speechSynthesis as unknown as Record<string, () => Result>)[method](),
      name,
    );
  return { texts: () => call<string[]>('texts'), finish: () => call<void>('finish') };
}
