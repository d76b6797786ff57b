export interface Identity {
  /** The person's id at the provider. */
  sub?: string;
  email?: string;
}

/** The claims in a provider's token. Its signature isn't verified here: the service does that. */
export function readIdentityToken(token: string | null | undefined): Identity {
  const payload = token?.split('.')[1]?.replace(/-/g, '+').replace(/_/g, '/');
  if (!payload) return {};
  try {
    const bytes = Array.from(atob(payload), (byte) => byte.charCodeAt(0).toString(16).padStart(2, '0'));
    return JSON.parse(decodeURIComponent(bytes.map((byte) => `%${byte}`).join(''))) as Identity;
  } catch {
    return {};
  }
}
