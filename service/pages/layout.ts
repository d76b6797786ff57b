// The app's background and font, since it shows these pages inside its own screens.
const STYLE = `
  @font-face { font-family: Figtree; font-weight: 400; src: url(/letters/400Regular) }
  @font-face { font-family: Figtree; font-weight: 700; src: url(/letters/700Bold) }
  :root { color-scheme: light dark; --ground: light-dark(#fff, #000); --text: light-dark(#2d2d2d, #f2f2f0); --soft: light-dark(#6f6f6f, #a5a5a5); --line: light-dark(#e4e4e4, #333); --accent: #fc3d03 }
  /* Set by the app, whose theme can differ from the system's. */
  [data-orvo-theme=light] { color-scheme: light } [data-orvo-theme=dark] { color-scheme: dark }
  * { box-sizing: border-box }
  body { margin: 0 auto; max-width: 640px; padding: 32px 20px 64px; background: var(--ground); color: var(--text); font: 16px/1.6 Figtree, system-ui, sans-serif }
  h1 { font-size: 28px; line-height: 1.25; margin: 0 0 12px } h2 { font-size: 18px; margin: 32px 0 4px }
  p { margin: 0 0 14px } .soft { color: var(--soft) } a { color: var(--accent) }
  img { display: block; width: 100%; max-height: 50vh; object-fit: cover; border-radius: 12px; margin: 0 0 20px }
  button, .button { display: block; width: 100%; min-height: 48px; margin: 10px 0; padding: 12px 20px; border: 1px solid var(--line); border-radius: 24px; background: none; color: inherit; font: inherit; font-weight: 600; text-align: center; text-decoration: none; cursor: pointer }
  .main { background: var(--accent); border-color: var(--accent); color: #fff }
  label { display: block; margin: 12px 0 } input:not([type=radio]) { display: block; width: 100%; padding: 12px; border: 1px solid var(--line); border-radius: 10px; background: none; color: inherit; font: inherit }
`;

/**
 * Replaces the five characters that can end a text or an attribute value with numeric references:
 * "<" becomes "&#60;" and a double quote "&#34;". Because both kinds of quotes are covered, the
 * result also fits inside a quoted attribute. Null and undefined become an empty text, while 0
 * stays "0". Pass raw text, and pass it once: a second round turns "&#60;" into "&#38;#60;", and
 * the reader sees the code instead of the character. The page function below escapes its title
 * itself but inserts its body as it is, so callers escape the values that they put into the body.
 */
export const escapeHtml = (text: unknown) =>
  String(text ?? '').replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** An HTML page in the style of the app. */
export const page = (title: string, body: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>${STYLE}</style>
<body>
<h1>${escapeHtml(title)}</h1>
${body}
</body>
</html>`;
