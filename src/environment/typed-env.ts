import { type DynamicEnv, PROD_API } from './environment';

/** The deployment at a typed URL, with or without its API path; undefined if the text is no URL. */
export function toTypedEnv(text: string): DynamicEnv | undefined {
  const [, base, host] = /^(https?:\/\/([^/\s]+)\S*?)(?:\/+Server)?\/*$/.exec(text.trim()) ?? [];
  return base ? { url: `${base}/`, env: 'dynamic', branch: host } : undefined;
}

export const isProduction = ({ url }: DynamicEnv) => url === toTypedEnv(PROD_API)?.url;
