import { GRANTED } from './permissionTypes';

// A page gets only the file that the member hands it, also from the camera, and needs no leave for that.

export const requestCameraPermission = async () => GRANTED;

export const requestGalleryPermission = async () => GRANTED;

export const requestStoragePermission = async () => true;
