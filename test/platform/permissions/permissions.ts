import { GRANTED } from '@/platform/permissions/permissionTypes';

export const requestCameraPermission = jest.fn(async () => GRANTED);

export const requestGalleryPermission = jest.fn(async () => GRANTED);
