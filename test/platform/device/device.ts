export const storeFamily = 'ios';

export const device = { model: 'Test Phone', os: 'iOS', osVersion: '18.0' };

export const appVersion = '1.4.0';

export const getDeviceId = async () => 'test-device';
