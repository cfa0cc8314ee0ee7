/*
 * Asks the system for the camera, for the photo library and, on older Android, for writing to
 * shared storage. The first two go through `obtain`, which reads the present state, asks only if
 * need be, and turns both answers into one result. A failure is logged and comes back as a
 * refusal, so callers need not catch anything.
 */
import * as ImagePicker from 'expo-image-picker';
import { PermissionsAndroid, Platform } from 'react-native';

import { log } from '../log/log';
import { GRANTED, type RuntimePermissionResult } from './permissionTypes';

type Question = () => Promise<ImagePicker.PermissionResponse>;

const isBlocked = ({ granted, canAskAgain }: ImagePicker.PermissionResponse) => !granted && !canAskAgain;

/** From Android 13 on, the system's own picker hands files over. */
const guardsStorage = () => Platform.OS === 'android' && Platform.Version < 33;

async function obtain(check: Question, ask: Question): Promise<RuntimePermissionResult> {
  try {
    // Read before asking, since afterwards an old refusal looks like a new one. Blocked now but
    // not before means that the member has just seen the question and refused it for good.
    const before = await check();
    if (before.granted) return GRANTED;
    const answer = await ask();
    return { granted: answer.granted, blocked: isBlocked(answer), wasAlreadyBlocked: isBlocked(before) };
  } catch (error) {
    log.error('A permission could not be asked for:', error);
    // Not `blocked`: a question that failed does not show that the system has stopped asking.
    return { granted: false, blocked: false, wasAlreadyBlocked: false };
  }
}

export const requestCameraPermission = () =>
  obtain(ImagePicker.getCameraPermissionsAsync, ImagePicker.requestCameraPermissionsAsync);

/** Access to chosen photos alone is reported as granted. */
export async function requestGalleryPermission() {
  if (Platform.OS === 'android' && !guardsStorage()) return GRANTED;
  return obtain(ImagePicker.getMediaLibraryPermissionsAsync, ImagePicker.requestMediaLibraryPermissionsAsync);
}

/** @public For writing outside the application's own folders, which nothing does today. */
export async function requestStoragePermission(): Promise<boolean> {
  if (!guardsStorage()) return true;
  try {
    return (await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE')) === 'granted';
  } catch (error) {
    log.error('A permission could not be asked for:', error);
    return false;
  }
}
