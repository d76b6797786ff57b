/** On phones `fetch` keeps files and ignores `cache`, so each reading asks for an address of its own. */
export async function readFreshJson<Content>(url: string): Promise<Content> {
  const reply = await fetch(`${url}${url.includes('?') ? '&' : '?'}_=${Date.now()}`);
  return reply.json();
}
