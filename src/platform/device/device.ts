import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** Whose application store, and whose settings, apply to this device. */
export const storeFamily: 'ios' | 'android' = Platform.OS === 'android' ? 'android' : 'ios';

export const device = {
  model: Device.modelName ?? 'unknown',
  os: Platform.OS === 'android' ? 'Android' : 'iOS',
  osVersion: Device.osVersion ?? String(Platform.Version),
};

/** The installed version and the number of its build: "1.4.0.57". */
export const appVersion: string | null =
  [Application.nativeApplicationVersion, Application.nativeBuildVersion].filter(Boolean).join('.') || null;

export async function getDeviceId(): Promise<string> {
  if (Platform.OS === 'android') return Application.getAndroidId();
  // iOS has none between a restart and the first unlocking.
  return (await Application.getIosIdForVendorAsync()) ?? 'unknown';
}
