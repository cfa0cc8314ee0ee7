// React Native's native modules. What a module has, and what each method takes, comes from its typed interface; the
// answers that matter stand here, and every other method gives the emptiest value of its type.
import type { NativeType, ReactNativeModule } from '../../../scripts/nativeInterfaces';
import { decode } from './bytes';
import { after, pause, sinceStart } from './clock';
import { reportFault, run } from './faults';
import { host, isIos } from './host';
import { nitro } from './nitroModules';
import { readPackaged } from './packagedFiles';
import { uiManager, type ViewNode } from './renderer';

type Callback = (value?: unknown) => void;

const { width, height, scale, fontScale, insets } = host.device;
/**
 * A scale of 3 gives a density of 480.
 */
const sizes = { width, height, scale, fontScale, densityDpi: scale * 160 };
/** Android tells its sizes in pixels, and JavaScript divides them. */
const pixels = { ...sizes, width: width * scale, height: height * scale };

/**
 * The animations that have not ended, by the number that JavaScript gave them. Only the value at
 * the end is known; nothing is computed in between.
 */
const animations = new Map<number, { value: number; onEnd?: Callback }>();

function endAnimation(id: number, finished: boolean) {
  const running = animations.get(id);
  // Removed before the callback runs, so that the callback can start a new animation under the
  // same number. An unknown number does nothing.
  animations.delete(id);
  running?.onEnd?.({ value: running.value, finished });
}

const animated = {
  startAnimatingNode(
    id: number,
    _node: number,
    config: { frames?: number[]; iterations?: number; toValue?: number },
    onEnd?: Callback,
  ) {
    const running = { value: config.toValue ?? 0, onEnd };
    animations.set(id, running);
    // An endless animation gets no timer and stays until it is stopped.
    if (config.iterations === -1) return;
    // Sixty frames are shown in a second, so 30 of them take 500 milliseconds. Without frames, as
    // for a spring, a fixed time is taken.
    const ms = config.frames ? (config.frames.length * 1000) / 60 : 300;
    // The comparison by identity matters when a number is used again: the timer of the earlier
    // animation must not end the later one.
    after(ms, () => animations.get(id) === running && endAnimation(id, true));
  },
  stopAnimation: (id: number) => endAnimation(id, false),
  getValue: (_node: number, callback: Callback) => after(0, () => callback(0)),
};

const linking = { getInitialURL: () => host.startLink ?? null, canOpenURL: () => true };

interface ExceptionReport {
  message: string;
  isFatal: boolean;
  stack: { methodName: string; lineNumber: number; column: number }[];
  componentStack?: string;
}

const ANSWERS: Record<string, Record<string, unknown>> = {
  PlatformConstants: {
    getConstants: () => (isIos ? { osVersion: '18.5', systemName: 'iOS' } : { Version: 35, Release: '15' }),
  },
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: isIos
        ? { window: sizes, screen: sizes }
        : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
    }),
  },
  SourceCode: {
    getConstants: () => ({ scriptURL: isIos ? 'file:///app/main.jsbundle' : 'assets://index.android.bundle' }),
  },
  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (onState: Callback) => after(0, () => onState({ app_state: 'active' })),
  },
  Appearance: { getColorScheme: () => 'light' },
  ExceptionsManager: {
    reportException({ message, isFatal, stack, componentStack }: ExceptionReport) {
      const places = stack.slice(0, 8).map(it => `at ${it.methodName} (${it.lineNumber}:${it.column})`);
      // `reportFault` keeps twelve lines. A message of one line and eight places take nine, which
      // leaves room for the start of the component stack.
      reportFault(isFatal ? 'fatal' : 'error', [message, ...places, componentStack].join('\n'));
    },
  },
  NativeAnimatedModule: animated,
  NativeAnimatedTurboModule: animated,
  LinkingManager: linking,
  IntentAndroid: linking,
  PermissionsAndroid: { requestPermission: () => 'granted' },
  RNCNetInfo: {
    getCurrentState: () => ({ type: host.isOnline ? 'wifi' : 'none', isConnected: host.isOnline, details: {} }),
  },
  ImageLoader: { prefetchImage: () => true },
  RNSVGRenderableModule: { getRawResource: (name: string) => decode(readPackaged(name)) },
  RNCSafeAreaContext: {
    getConstants: () => ({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, width, height } } }),
  },
  NativeMicrotasksCxx: { queueMicrotask: (step: () => void) => void Promise.resolve().then(() => run(step)) },
  NativeIdleCallbacksCxx: {
    // This is the timer of the simulated clock, which was installed when the clock was imported,
    // so the number it returns also suits `clearTimeout` below.
    requestIdleCallback: (step: Callback) => setTimeout(() => step({ didTimeout: false, timeRemaining: () => 50 }), 1),
    cancelIdleCallback: clearTimeout,
  },
  NativeDOMCxx: {
    ...uiManager,
    linkRootNode: () => null,
    isConnected: () => true,
    getTagName: (node: ViewNode) => node.viewName,
  },
  NativePerformanceCxx: { now: sinceStart, getSupportedPerformanceEntryTypes: () => [] },
  NitroModules: { install: () => void Object.assign(globalThis, { NitroModulesProxy: nitro }) },
};

const EMPTY: Record<string, unknown> = {
  String: '',
  Number: 0,
  Double: 0,
  Float: 0,
  Int32: 0,
  Boolean: false,
  Nullable: null,
};

const nameOf = (type?: NativeType) => type?.type.replace('TypeAnnotation', '') ?? '';

/**
 * Follows an alias to its type and fills an object field by field, leaving out what is optional: a
 * required text `a` and an optional number `b` give an object with only `a`, set to the empty
 * text. A type that `EMPTY` does not name, such as one for no value, gives undefined.
 */
function emptyValue(type: NativeType | undefined, aliases: ReactNativeModule['aliases']): unknown {
  const name = nameOf(type);
  if (name === 'TypeAlias') return emptyValue(aliases[type?.name ?? ''], aliases);
  if (name === 'Array') return [];
  if (!name.includes('Object')) return EMPTY[name];
  const fields = (type?.properties ?? []).filter(({ optional }) => !optional);
  return Object.fromEntries(fields.map(field => [field.name, emptyValue(field.typeAnnotation, aliases)]));
}

/** A phone refuses these calls: Android counts the values, and both systems look at what they are. */
function checkCall(name: string, { params = [] }: NativeType, values: unknown[]) {
  const problems = params.flatMap(({ name: param, optional, typeAnnotation }, index) => {
    // Null counts as missing, just like undefined.
    const value = values[index] ?? undefined;
    // Only texts, numbers and booleans can be told by `typeof`; for all other types this is
    // `undefined` or `object`, and the value is let through unchecked.
    const wanted = typeof EMPTY[nameOf(typeAnnotation)];
    // Only a missing number or boolean is refused. A text given for a number yields a problem such
    // as `x is a string`.
    if (value === undefined) return optional || !/number|boolean/.test(wanted) ? [] : [`no ${param}`];
    return /number|boolean|string/.test(wanted) && typeof value !== wanted ? [`${param} is a ${typeof value}`] : [];
  });
  // Android wants the exact count, so even an optional value that is left out is a problem there.
  if (!isIos && values.length !== params.length) problems.push(`${values.length} values, not ${params.length}`);
  if (problems.length === 0) return;
  const error = new Error(`${name}: ${problems.join(', ')}`);
  // Reported as well as thrown, so that the fault is known even if the caller catches the error.
  reportFault('refused native call', error);
  throw error;
}

/**
 * Gives null for a module that the interfaces do not list. The methods come from the interface
 * alone, so an answer under a name that it lacks is never reached.
 */
function build(name: string) {
  const spec = host.interfaces.modules[name];
  if (!spec) return null;
  const module: Record<string, unknown> = {};
  for (const { name: method, typeAnnotation } of spec.methods) {
    // An optional method's type is wrapped once more.
    const type = typeAnnotation.typeAnnotation ?? typeAnnotation;
    const result = type.returnTypeAnnotation;
    const isPromise = result?.type === 'PromiseTypeAnnotation';
    const answer = ANSWERS[name]?.[method];
    module[method] = (...values: unknown[]) => {
      // The modules whose names end in `Cxx` are called without this check.
      if (!name.endsWith('Cxx')) checkCall(`${name}.${method}`, type, values);
      host.noteCall(name, method, values);
      const empty = emptyValue(isPromise ? result.elementType : result, spec.aliases);
      const given: unknown = typeof answer === 'function' ? answer(...values) : empty;
      // Constants without an answer keep their empty value, and those with one replace it, so each
      // required constant of the interface is present.
      const value = method === 'getConstants' ? { ...(empty as object), ...(given as object) } : given;
      // Unlike in Expo's modules, the answer is worked out at once and only its delivery waits. A
      // refused call therefore throws to the caller directly instead of rejecting the promise.
      return isPromise ? pause(1).then(() => value) : value;
    };
  }
  // Subscribing gives something that can be removed, but no event is ever sent through it.
  for (const { name: event } of spec.eventEmitters ?? []) module[event] = () => ({ remove() {} });
  return module;
}

const built = new Map<string, ReturnType<typeof build>>();

Object.assign(globalThis, {
  nativeModuleProxy: new Proxy(
    {},
    {
      get(_target, name) {
        if (typeof name !== 'string') return undefined;
        // Asks `has` rather than looking at the value, because null is remembered too. Each module
        // is built at its first use, and later reads get the same object.
        if (!built.has(name)) built.set(name, build(name));
        return built.get(name);
      },
    },
  ),
});
