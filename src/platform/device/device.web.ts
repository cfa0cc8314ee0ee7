import { config } from '@/config';

import { log } from '../log/log';
import { randomUUID } from '../secureRandom/secureRandom';
import { openStore } from '../storage/storage';

/** Whose application store, and whose settings, apply to this device. */
export const storeFamily: 'ios' | 'android' = 'ios';

// Most browsers also name the ones they descend from, so the more particular names come first.
const BROWSERS = [/(Edg)\w*\/([\d.]+)/, /(Firefox)\/([\d.]+)/, /(Chrome)\/([\d.]+)/, /(Safari)\/([\d.]+)/];
const browser = BROWSERS.map(pattern => pattern.exec(navigator.userAgent)).find(Boolean);

export const device = { model: browser?.[1] ?? 'Browser', os: 'Web', osVersion: browser?.[2] ?? 'unknown' };

/** The version of the build that the page came from. */
export const appVersion: string | null = config.VERSION;

let deviceId: string | undefined;

/** A browser has no identifier of its own: it is given one, kept apart from what a logout clears. */
export async function getDeviceId(): Promise<string> {
  if (deviceId) return deviceId;
  const store = openStore('device');
  deviceId = store.getString('id') ?? randomUUID();
  try {
    store.set('id', deviceId);
  } catch (error) {
    log.error('The device identifier could not be stored:', error);
  }
  return deviceId;
}
