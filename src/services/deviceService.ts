/*
 * Shapes the platform's device data in two ways: a header with the operating system, available at
 * once, and metadata that waits for the device ID.
 */
import { device, getDeviceId } from '@/platform/device/device';

export interface DeviceMetadata {
  udUUID: string;
  udModel: string;
  udOS: string;
  udOSVersion: string;
}

export const deviceService = {
  getSecurityHeaders: (): Record<string, string> => ({ 'X-Device-OS': device.os }),

  getDeviceMetadata: async (): Promise<DeviceMetadata> => ({
    udUUID: await getDeviceId(),
    udModel: device.model,
    udOS: device.os,
    udOSVersion: device.osVersion,
  }),
};
