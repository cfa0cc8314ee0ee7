// What Expo's native half installs: its base classes, and a module for each that the build links. Names come from the
// modules' own definitions; the answers that matter stand here, and all else answers nothing.
import type { ExpoDefinition } from '../../../scripts/nativeInterfaces';
import { toBytes } from './bytes';
import { pause } from './clock';
import {
  EventEmitter,
  FOLDER,
  keepPicture,
  NativeFile,
  NativeFolder,
  NativeRequest,
  NativeResponse,
  pictureEditing,
  SharedObject,
  SharedRef,
  uuid,
} from './expoClasses';
import { host, isIos } from './host';
import { readPackaged } from './packagedFiles';

class NativeModule extends EventEmitter {}

const { files, secrets } = host.memory;
const PERMISSION = { status: 'granted', granted: true, canAskAgain: true, expires: 'never', ios: { status: 2 } };

/** A function is called for its answer; anything else is the answer, or a constant. */
const ANSWERS: Record<string, Record<string, unknown>> = {
  ExponentConstants: {
    manifest: isIos ? {} : '{}',
    executionEnvironment: 'bare',
    statusBarHeight: host.device.insets.top,
    name: 'Application',
  },
  ExpoApplication: {
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
    applicationId: 'com.example.phone',
    androidId: 'b1946ac92492d234',
    getIosIdForVendorAsync: '68753A44-4D6F-1226-9C60-0050E4C00067',
  },
  ExpoDevice: {
    isDevice: true,
    modelName: 'Test Phone',
    osName: isIos ? 'iOS' : 'Android',
    osVersion: isIos ? '18.5' : '15',
  },
  ExpoCrypto: {
    // `map` makes a new array of the same kind, which cuts each number to what its elements can
    // hold, and `set` then writes the numbers into the caller's own array.
    getRandomValues: (array: Uint32Array) => array.set(array.map(() => Math.floor(Math.random() * 2 ** 32))),
    randomUUID: uuid,
  },
  ExpoAsset: {
    // The file is put into the phone's memory in both cases, so that the file classes find it at
    // the address that is returned. On Android the name `logo` with the type `png` becomes
    // `logo.png` in the cache folder; on iOS the address stays the same.
    downloadAsync(uri: string, _hash: string, type: string) {
      const copy = isIos ? uri : `${FOLDER}/cache/${uri}.${type}`;
      files.set(copy, toBytes(readPackaged(uri)));
      return copy;
    },
  },
  FileSystem: {
    documentDirectory: `${FOLDER}/files/`,
    cacheDirectory: `${FOLDER}/cache/`,
    bundleDirectory: 'asset://',
    FileSystemFile: NativeFile,
    FileSystemDirectory: NativeFolder,
  },
  ExpoSecureStore: {
    getValueWithKeyAsync: (key: string) => secrets.get(key) ?? null,
    // The value comes before the key here, unlike in `Map.set`.
    setValueWithKeyAsync: (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: (key: string) => void secrets.delete(key),
    ...(isIos && { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1 }),
  },
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExponentImagePicker: {
    // A function rather than a constant, so that each launch stores a picture of its own.
    launchImageLibraryAsync: () => ({
      canceled: false,
      assets: [{ uri: keepPicture('ImagePicker'), width: 800, height: 600 }],
    }),
  },
  ExpoImageManipulator: pictureEditing,
  ExpoPushTokenManager: { getDevicePushTokenAsync: 'push-token' },
  ExpoTaskManager: { isAvailableAsync: true, EVENT_NAME: 'TaskManager.executeTask' },
};

/** A class has what its definition names, and of ours only that. */
function buildClass({ functions, asyncFunctions }: ExpoDefinition, Own: unknown = class extends SharedObject {}) {
  // The missing methods are added to the prototype of the class itself. `??=` also sees what is
  // inherited, so `addListener` or `release` keep their code even if the definition names them.
  // Without a class of ours the default makes a new one at each call, so that two definitions
  // never share methods.
  const { prototype } = Own as { prototype: Record<string, unknown> };
  for (const part of [...functions, ...asyncFunctions]) prototype[part] ??= function noAnswer() {};
  return Own;
}

function build(name: string, definition: ExpoDefinition) {
  const own = ANSWERS[name] ?? {};
  const answer = (part: string, values: unknown[]): unknown => {
    host.noteCall(name, part, values);
    // Comes before the module's own answers, so every module finds its permissions granted, both
    // when it asks for them and when it only looks.
    if (part.endsWith('PermissionsAsync')) return PERMISSION;
    const given = own[part];
    // This is why a plain string can stand for a method: `getDevicePushTokenAsync` simply resolves
    // to its text.
    return typeof given === 'function' ? given(...values) : given;
  };
  // The constants are taken over whole, whether or not the definition names them. For other
  // modules an entry in `ANSWERS` is seen only if the definition has a part of that name.
  const parts: Record<string, unknown> = name === 'ExponentConstants' ? { ...own } : {};
  for (const part of definition.functions) parts[part] = (...values: unknown[]) => answer(part, values);
  for (const part of definition.asyncFunctions) {
    // The call is noted and answered only after the wait, so an answer that throws becomes a
    // rejected promise. A missing answer becomes null.
    parts[part] = (...values: unknown[]) => pause(1).then(() => answer(part, values) ?? null);
  }
  // Read once while the module is built, so later changes to an answer do not show here.
  for (const part of definition.values) parts[part] = own[part];
  for (const [part, it] of Object.entries(definition.classes)) parts[part] = buildClass(it, own[part]);
  // Each module is an emitter of its own, so listeners of one do not hear the events of another.
  return Object.assign(new NativeModule(), parts, { __expo_module_name__: name, ViewPrototypes: {} });
}

export const expoModules = Object.fromEntries(
  Object.entries(host.interfaces.expo).map(([name, definition]) => [name, build(name, definition)]),
);

function getViewConfig(name: string, viewName: string) {
  const views = host.interfaces.expo[name]?.views ?? {};
  // An unknown or missing view name falls back to the first view of the module; a module without
  // views gives null. An event `onLoad` is listed as `topLoad`, with `onLoad` as the name under
  // which it is registered.
  const view = views[viewName] ?? Object.values(views)[0];
  if (!view) return null;
  return {
    validAttributes: Object.fromEntries(view.props.map(prop => [prop, true])),
    directEventTypes: Object.fromEntries(
      view.events.map(event => [event.replace(/^on/, 'top'), { registrationName: event }]),
    ),
  };
}

Object.assign(globalThis, {
  expo: {
    EventEmitter,
    SharedObject,
    SharedRef,
    NativeModule,
    modules: expoModules,
    expoModulesCoreVersion: { version: '57.0.0', major: 57, minor: 0, patch: 0 },
    cacheDir: `${FOLDER}/cache/`,
    documentsDir: `${FOLDER}/files/`,
    uuidv4: uuid,
    uuidv5: uuid,
    getViewConfig,
  },
});
