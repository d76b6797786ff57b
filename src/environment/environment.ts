/** The deployment of the service that the app uses, its URLs, and the app's version. */
import { appVersion, buildNumber } from '@/platform/app-version';
import { readFreshJson } from '@/platform/fresh-json';
import { getItem, setItem } from '@/platform/storage';

import { BRANCH_LIST_ORIGIN, WEB_ORIGINS } from './settings';

const API_PATH = '/Server';
const STORED_CHOICE = 'API';

export const PROD_API = WEB_ORIGINS.prod + API_PATH;
export const PRE_API = WEB_ORIGINS.pre + API_PATH;
export const DEV_API = WEB_ORIGINS.dev + API_PATH;

/** A deployment from the published list, or an address typed in the developer menu. */
export interface DynamicEnv {
  /** Ends in "/". */
  url: string;
  /** "dev", "pre" or similar; "dynamic" for a typed address. */
  env: string;
  /** The name of the branch; for a typed address its host. */
  branch: string;
}

/** The URL of an API, or a deployment. */
export type EnvironmentChoice = string | DynamicEnv;

let api = PROD_API;
let isProd = true;
let dynamicEnv: DynamicEnv | undefined;
let dynamicEnvs: DynamicEnv[] = [];

function apply(choice: EnvironmentChoice) {
  if (typeof choice === 'string') {
    api = choice;
    isProd = choice === PROD_API;
  } else {
    api = choice.url + API_PATH.slice(1);
    isProd = false;
    dynamicEnv = choice;
  }
}

/** Stores the choice, then switches. If storing fails, it rejects and changes nothing. */
export async function setEnv(choice: EnvironmentChoice): Promise<void> {
  await setItem(STORED_CHOICE, typeof choice === 'string' ? choice : JSON.stringify(choice));
  apply(choice);
}

function readChoice(text: string): EnvironmentChoice {
  try {
    const choice = JSON.parse(text) as Partial<DynamicEnv> | null;
    return typeof choice?.url === 'string' ? (choice as DynamicEnv) : text;
  } catch {
    return text;
  }
}

/**
 * Applies the stored choice and returns its text. Must complete before the first request: the stored session token is
 * only valid in that environment.
 */
export async function applyStoredEnv(): Promise<string | null> {
  const text = await getItem(STORED_CHOICE);
  if (text) apply(readChoice(text));
  return text;
}

/** Loads the published list of deployments, once. */
export async function applyEnvsList(): Promise<void> {
  if (dynamicEnvs.length) return;
  try {
    const list = await readFreshJson<unknown>(`${BRANCH_LIST_ORIGIN}/api/get-endpoints`);
    if (Array.isArray(list)) dynamicEnvs = list as DynamicEnv[];
  } catch {
    // Ignored: only developers need the list, and the next call retries.
  }
}

export const getDynamicEnvs = () => dynamicEnvs;

/** The base of every call: ends in "/Server". */
export const getAPI = () => api;

/** The service's web address, the base of links and pages. */
export const getURL = () => api.replace(API_PATH, '');

/** The web address without its scheme. */
export const getSmallUrl = () => getURL().replace(/^https?:\/\//, '');

export const getIsProd = () => isProd;

const FIXED_ENVS = [
  [PRE_API, 'pre'],
  [DEV_API, 'dev'],
  [PROD_API, 'prod'],
] as const;

const fixedEnv = () => FIXED_ENVS.find(([address]) => address === api)?.[1];

/** A stored URL without a deployment record is treated as a typed one. */
const currentDynamicEnv = (): DynamicEnv =>
  dynamicEnv ?? { url: `${getURL()}/`, env: 'dynamic', branch: getSmallUrl() };

/** "prod", "pre", "dev", or the key and the branch of another deployment. */
export function getENV(): string {
  const { env, branch } = currentDynamicEnv();
  return fixedEnv() ?? `${env} ${branch}`;
}

/** As `getENV`, without the branch. */
export const getBranchENV = (): string => fixedEnv() ?? currentDynamicEnv().env;

const VERSION = `v${appVersion}`;

/** "v1.14.11" */
export const getVersion = () => VERSION;

/** "3" */
export const getVersionCode = () => buildNumber;

/** "v1.14.11(3)" */
export const getFullVersion = () => `${VERSION}(${buildNumber})`;

/** The full version, followed by the environment unless that is production. */
export function getAPIVersion(): string {
  const env = fixedEnv() ?? currentDynamicEnv().branch;
  return env === 'prod' ? getFullVersion() : `${getFullVersion()} ${env}`;
}
