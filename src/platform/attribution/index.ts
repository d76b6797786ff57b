/**
 * The client of the install-attribution service: which campaign an installation came from, and where its link leads.
 */
import { recordForService } from '../service-records';

export interface AttributionData {
  is_first_launch?: boolean | 'true' | 'false';
  af_status?: 'Organic' | 'Non-organic';
  campaign?: string;
  media_source?: string;
  af_adset?: string;
  af_ad?: string;
  /** The app link that a short link stands for. */
  deep_link_value?: string;
  /** The short link itself. */
  link?: string;
  /** On links to a private share. */
  share?: string;
  /** On links that pair a display. */
  deviceId?: string;
  deviceName?: string;
  deviceType?: string;
  shortSecret?: string;
}

/** The result passed to both listeners: for an installation and for a link. */
export interface AttributionLinkData {
  status: string;
  data?: AttributionData;
}

type Listener = (result: AttributionLinkData) => void;

export interface AttributionKeys {
  developerKey: string;
  /** The app's id in the App Store. */
  storeId: string;
  /** Hosts of short links, as the client resolves no others. */
  linkHosts: string[];
}

/** Add the listeners before `startAttribution`. Each call returns its unsubscribe function. */
export function onInstallConversion(_listener: Listener): () => void {
  return () => {};
}

export function onAttributionLink(_listener: Listener): () => void {
  return () => {};
}

export function startAttribution(_keys: AttributionKeys): void {}

export function logAttributionEvent(event: string, properties: object): void {
  recordForService('attribution', { event, properties });
}

/** Resolves a short link; the result goes to the `onAttributionLink` listener. */
export function resolveAttributionLink(link: string): void {
  recordForService('attribution', { link });
}
