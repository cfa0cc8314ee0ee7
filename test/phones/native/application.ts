// The native half of the application: its parts install themselves, and this joins them to the bundle.
import './reactNativeModules';
import { sinceStart, takeStep } from './clock';
import { expoModules } from './expoModules';
import { reportFault, run } from './faults';
import { allRoots, DISCRETE, drawingCount, frameOf, listenToCommands, send, views } from './renderer';

type Emitter = { emit(event: string, ...values: unknown[]): void };

/**
 * Keeps the getters, not the modules, so a module is first asked for when an event is sent.
 */
const callable = new Map<string, () => Emitter>();
/**
 * Turns true once the bundle has run, and decides who deals with an error.
 */
let isReady = false;

const runtime = {
  Bridgeless: true,
  useAlwaysAvailableJSErrorHandling: false,
  isRuntimeReady: () => isReady,
  hasHandledFatalException: () => false,
  inExceptionHandler: () => false,
  notifyOfFatalException() {},
  registerExceptionListener() {},
  registerCallableModule: (name: string, getModule: () => Emitter) => callable.set(name, getModule),
  // True means that the error is dealt with. Before the application is ready it is reported here;
  // later, false leaves it to the JavaScript side.
  handleException(error: unknown, isFatal: boolean) {
    if (isReady) return false;
    reportFault(isFatal ? 'fatal at the start' : 'error at the start', error);
    return true;
  },
};
// The bundle looks these up as globals, so isRuntimeReady becomes RN$isRuntimeReady before it
// runs.
for (const [name, value] of Object.entries(runtime)) Object.defineProperty(globalThis, `RN$${name}`, { value });

/**
 * Values from a test come from another engine context; the copy gives them this one's own objects
 * and arrays. Functions and undefined fields are lost on the way.
 */
const own = <Values>(values: Values): Values => JSON.parse(JSON.stringify(values));

export const application = {
  /** Runs the bundle, and then the application that it has registered. */
  start(runBundle: () => void) {
    run(runBundle);
    isReady = true;
    const { RN$AppRegistry } = globalThis as unknown as {
      RN$AppRegistry?: { runApplication(name: string, parameters: object, displayMode: number): void };
    };
    // Looked up after the bundle has run, since that is what sets it; without it nothing is
    // started.
    run(() => RN$AppRegistry?.runApplication('main', { rootTag: 11, initialProps: {}, fabric: true }, 1));
  },
  /** How native code tells JavaScript of an event of the device. */
  emit: (event: string, ...values: unknown[]) =>
    run(() =>
      callable
        .get('RCTDeviceEventEmitter')?.()
        .emit(event, ...own(values)),
    ),
  // An event for a module that is not known is dropped silently.
  emitFrom: (module: string, event: string, value: object) => run(() => expoModules[module]?.emit(event, own(value))),
  send,
  // Sends with the DISCRETE priority, where plain send leaves the choice to its caller.
  sendTouch: (...[node, type, payload]: Parameters<typeof send>) => send(node, type, payload, DISCRETE),
  listenToCommands,
  takeStep,
  sinceStart,
  drawingCount,
  allRoots,
  views,
  frameOf,
};

export type Application = typeof application;
