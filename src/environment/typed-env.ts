import { type DynamicEnv, PROD_API } from './environment';

/**
 * The deployment at an address that somebody typed, with or without the path of its API; nothing when the text is
 * no web address.
 */
export function toTypedEnv(text: string): DynamicEnv | undefined {
  const [, base, host] = /^(https?:\/\/([^/\s]+)\S*?)(?:\/+Server)?\/*$/.exec(text.trim()) ?? [];
  return base ? { url: `${base}/`, env: 'dynamic', branch: host } : undefined;
}

export const isProduction = ({ url }: DynamicEnv) => url === toTypedEnv(PROD_API)?.url;
