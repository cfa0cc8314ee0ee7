/*
 * Plays the native side of React Native's Fabric renderer with plain objects instead of views.
 * React creates and clones nodes through `uiManager`, gathers them in a set and commits it as the
 * tree of a root; from then on the nodes can be found by tag and receive events. Events go back
 * through the handler that React registers, most of them from a timer of the simulated clock, so
 * they arrive only when time moves on. Commands and picture sources are looked at on the way, and
 * what is unknown or not packaged is reported as a fault.
 */
import { after, sinceStart } from './clock';
import { reportFault, run } from './faults';
import { host, isIos } from './host';
import { readPackaged } from './packagedFiles';

interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Props {
  [name: string]: unknown;
  text?: string;
  stackPresentation?: string;
}

/** One native view, as React last drew it. */
export interface ViewNode {
  tag: number;
  viewName: string;
  props: Props;
  children: ViewNode[];
  /** What JavaScript holds of the view; it stays the same when the view is drawn anew. */
  handle: { typed?: number };
  parent?: ViewNode;
}

const { width, height, insets } = host.device;
const roots = new Map<number, ViewNode[]>();
/**
 * Every node in the current trees by its tag, built anew at each commit.
 */
let mounted = new Map<number, ViewNode>();
let handleEvent: ((handle: object, type: string, payload: object) => void) | undefined;
let priority = 0;
let drawings = 0;

export const allRoots = () => [...roots.values()].flat();
export const views = (name: string) => [...mounted.values()].filter(({ viewName }) => viewName.includes(name));
/** How often React has drawn something new. */
export const drawingCount = () => drawings;

/** React Native's own views, Expo's, and those that have a typed interface. */
const isKnownView = (name: string) =>
  /^(RCT|Android|ViewManagerAdapter_|ModalHostView$)/.test(name) || host.interfaces.views.includes(name);

/** Events of a finger or a key come at once and are handled before all others. */
export const DISCRETE = 1;

export function send(node: ViewNode, type: string, payload: object = {}, eventPriority = 0) {
  // An event is dropped without a word if React has not registered its handler yet or the view is
  // no longer drawn.
  if (!handleEvent || !mounted.has(node.tag)) return;
  // Set before the handler runs, since React may ask for the current priority while it handles the
  // event, and put back to 0 afterwards.
  priority = eventPriority;
  // What comes from outside is made of the engine's own objects from here on.
  const own: object = JSON.parse(JSON.stringify(payload));
  run(handleEvent, node.handle, type, { ...own, target: node.tag, timeStamp: sinceStart() });
  priority = 0;
}

/**
 * The node is looked up again when the event is due, because a drawing in between may have
 * replaced it with a clone of the same tag. If the view is gone, the old node is passed on and
 * `send` drops the event.
 */
const sendLater = (node: ViewNode, type: string, payload?: object) =>
  after(0, () => send(mounted.get(node.tag) ?? node, type, payload));

/**
 * Nothing is laid out: each view stands in the corner, and what names no size of its own is taken for as wide as the
 * window, and as high if it may grow.
 */
export function frameOf({ props }: ViewNode): Frame {
  // Only numbers count as sizes; a text such as `50%` is treated as if no size were named. A view
  // without a height gets the window's if it has `flex`, and 60 if not.
  const size = (value: unknown, otherwise: number) => (typeof value === 'number' ? value : otherwise);
  return {
    x: 0,
    y: 0,
    width: size(props.width, width),
    height: size(props.height, props.flex || props.flexGrow ? height : 60),
  };
}

/**
 * The size each view was last told, as text so that two can be compared.
 */
const toldFrames = new Map<number, string>();

/** Tells the views that ask for it of their new sizes. */
function tellFrames() {
  for (const node of mounted.values()) {
    if (!node.props.onLayout) continue;
    const layout = frameOf(node);
    const size = JSON.stringify(layout);
    // Without this every drawing would tell all sizes again, and a view that draws itself anew in
    // `onLayout` would never come to rest.
    if (toldFrames.get(node.tag) === size) continue;
    toldFrames.set(node.tag, size);
    sendLater(node, 'topLayout', { layout });
  }
}

/** What a view tells of itself as soon as it is there. */
const FIRST_EVENTS: Record<string, [string, object?][]> = {
  RNSScreen: [['topWillAppear'], ['topAppear']],
  ModalHostView: [['topShow']],
  RCTModalHostView: [['topShow']],
  RNCSafeAreaProvider: [['topInsetsChange', { insets, frame: { x: 0, y: 0, width, height } }]],
  RCTImageView: [['topLoadStart'], ['topLoad', { source: { width: 100, height: 100, uri: '' } }], ['topLoadEnd']],
  RNCWebView: [
    ['topLoadingStart', { loading: true, url: 'about:blank' }],
    ['topLoadingFinish', { loading: false, url: 'about:blank' }],
  ],
  RNPDFPdfView: [['topChange', { message: 'loadComplete|1|390|844|' }]],
};

/**
 * Takes the finished tree of one root. The map of mounted nodes is rebuilt from all roots, so a
 * view that is in none of them any more drops out, while the former map tells which views are new.
 */
function commit(rootTag: number, children: ViewNode[]) {
  drawings += 1;
  roots.set(rootTag, children);
  const before = mounted;
  mounted = new Map();
  const add = (node: ViewNode, parent?: ViewNode) => {
    // Set at each commit, because clones can share their children: a child has to point to the
    // parent that is drawn now.
    node.parent = parent;
    mounted.set(node.tag, node);
    for (const child of node.children) add(child, node);
  };
  for (const root of allRoots()) add(root);
  // The sizes are worked out in this timer but sent in later ones, so the first events queued
  // below arrive before them.
  after(0, tellFrames);
  for (const node of mounted.values()) {
    // A view that was only redrawn kept its tag and has already told its first events.
    if (before.has(node.tag)) continue;
    for (const [type, payload] of FIRST_EVENTS[node.viewName] ?? []) sendLater(node, type, payload);
  }
}

/**
 * Keeps the position within the content, as a real view would: with a frame 800 high, a wish for
 * 20000 ends at 9200, and a negative one at 0.
 */
function scroll(node: ViewNode, [x = 0, y = 0]: number[]) {
  const { width: roomX, height: roomY } = frameOf(node);
  // There is always more to scroll to.
  const contentSize = { width: 10_000, height: 10_000 };
  const within = (value: number, length: number) => Math.max(0, Math.min(value, length));
  const payload = {
    contentOffset: { x: within(x, contentSize.width - roomX), y: within(y, contentSize.height - roomY) },
    contentSize,
    layoutMeasurement: { width: roomX, height: roomY },
    zoomScale: 1,
  };
  sendLater(node, 'topScroll', payload);
  // Android does not tell the end of a movement that a command began.
  if (isIos) sendLater(node, 'topMomentumScrollEnd', payload);
}

type CommandListener = (node: ViewNode, command: string, values: unknown[]) => void;
let onCommand: CommandListener | undefined;
export const listenToCommands = (listener: CommandListener) => void (onCommand = listener);

function checkPictures({ viewName, props: { source, src } }: ViewNode) {
  if (!viewName.includes('Image')) return;
  // A source may be a single object, a list or missing; all three become a list here.
  for (const { uri } of [source ?? src ?? []].flat() as { uri?: string }[]) {
    // Addresses on the web, inline data and the phone's own files are passed over. The rest must
    // be packaged, and reading them serves only to have a missing one reported.
    if (uri && !/^(https?|data|file:\/\/\/data)/.test(uri)) readPackaged(uri);
  }
}

/**
 * Copies the node but keeps its tag and handle, by which React and the events know the view. New
 * props are laid over the old ones, so a prop that is not named stays; the list of children is
 * shared unless the changes bring another.
 */
const clone = (node: ViewNode, changes: Partial<ViewNode>, props?: Props): ViewNode => ({
  ...node,
  ...changes,
  props: { ...node.props, ...props },
});

type Measured = (...values: number[]) => void;

export const uiManager = {
  createNode(tag: number, viewName: string, _rootTag: number, props: Props | null, handle: ViewNode['handle']) {
    const node: ViewNode = { tag, viewName, props: { ...props }, handle, children: [] };
    if (!isKnownView(viewName)) reportFault('unknown view', viewName);
    checkPictures(node);
    return node;
  },
  cloneNode: (node: ViewNode) => clone(node, {}),
  cloneNodeWithNewChildren: (node: ViewNode, children: ViewNode[] = []) => clone(node, { children: [...children] }),
  cloneNodeWithNewProps: (node: ViewNode, props: Props) => clone(node, {}, props),
  // With a single value that value is the props, and the clone starts without children. With two,
  // the children come first.
  cloneNodeWithNewChildrenAndProps: (node: ViewNode, ...rest: [ViewNode[], Props] | [Props]) =>
    rest.length === 1 ? clone(node, { children: [] }, rest[0]) : clone(node, { children: [...rest[0]] }, rest[1]),
  createChildSet: (): ViewNode[] => [],
  appendChild: (parent: ViewNode, child: ViewNode) => void parent.children.push(child),
  appendChildToSet: (set: ViewNode[], child: ViewNode) => void set.push(child),
  completeRoot: commit,
  registerEventHandler: (handler: typeof handleEvent) => void (handleEvent = handler),
  setIsJSResponder() {},
  sendAccessibilityEvent() {},
  configureNextLayoutAnimation: (_config: unknown, onEnd: () => void) => void after(0, onEnd),
  // Changes the mounted node in place without a new commit, so the drawings are not counted up.
  // For a view that is not mounted the props go nowhere.
  setNativeProps: (node: ViewNode, props: Props) => void Object.assign(mounted.get(node.tag)?.props ?? {}, props),
  findShadowNodeByTag_DEPRECATED: (tag: number) => mounted.get(tag) ?? null,
  findNodeAtPoint: (node: ViewNode, _x: number, _y: number, callback: (handle: object) => void) =>
    callback(node.handle),
  // Relies on the order in which `frameOf` writes its fields: x, y, width, height.
  getBoundingClientRect: (node: ViewNode) => Object.values(frameOf(node)),
  // The two zeros are the position on the page, which comes last in this callback.
  measure: (node: ViewNode, callback: Measured) => callback(...Object.values(frameOf(node)), 0, 0),
  measureInWindow: (node: ViewNode, callback: Measured) => callback(...Object.values(frameOf(node))),
  measureLayout: (node: ViewNode, _relative: ViewNode, _onFailure: unknown, onSuccess: Measured) =>
    onSuccess(...Object.values(frameOf(node))),
  dispatchCommand(node: ViewNode, command: string, values: unknown[]) {
    // The listener hears of the command before any event that follows from it, since those wait
    // for a timer.
    onCommand?.(node, command, values);
    if (command === 'focus') sendLater(node, 'topFocus');
    if (command === 'blur') sendLater(node, 'topBlur');
    // Only the first two values, x and y, are used.
    if (command === 'scrollTo') scroll(node, values as number[]);
  },
  unstable_DefaultEventPriority: 0,
  unstable_DiscreteEventPriority: DISCRETE,
  unstable_ContinuousEventPriority: 2,
  unstable_IdleEventPriority: 3,
  unstable_getCurrentEventPriority: () => priority,
};

Object.assign(globalThis, {
  nativeFabricUIManager: uiManager,
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  // Null tells JavaScript that there is no such view, by the same test that `createNode` uses.
  RN$LegacyInterop_UIManager_getConstantsForViewManager: (name: string) => (isKnownView(name) ? {} : null),
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
});
