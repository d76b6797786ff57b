/** The page that a link opens may be what tells that the session has run out: it asks the service after the link is done. */
const LINGERS = 10_000;

let newest: { open: () => Promise<void>; endedAt?: number } | undefined;

/** Opens what people have followed here, and remembers it for a moment. */
export async function follow(open: () => Promise<void>) {
  const followed: typeof newest = { open };
  newest = followed;
  await open().catch(() => undefined);
  followed.endedAt = Date.now();
}

/** The session had run out without anybody knowing: what was followed with it opens as for a visitor. */
export function followAsVisitor() {
  const followed = newest;
  newest = undefined;
  if (!followed || (followed.endedAt && Date.now() - followed.endedAt > LINGERS)) return;
  void followed.open().catch(() => undefined);
}
