import { readFileSync } from 'node:fs';
import path from 'node:path';
import { setImmediate as macrotask } from 'node:timers/promises';

import type { Backend } from '@backend/startBackend';

import { PHONE_BACKEND, phoneBuild } from '../../scripts/buildForPhones';
import { filesUnder } from '../../scripts/buildOnce';
import type { PhoneSystem } from '../../scripts/nativeInterfaces';
import { startEngine } from './engine';
import type { Device, PhoneHost, Reply, SentRequest } from './native/host';
import type { ViewNode } from './native/renderer';

/** A phone with a notch and a home bar, and a small one with three buttons, whose window lies under its bars too. */
const DEVICES: Record<PhoneSystem, Device> = {
  ios: { width: 390, height: 844, scale: 3, fontScale: 1, insets: { top: 47, right: 0, bottom: 34, left: 0 } },
  android: { width: 360, height: 640, scale: 2, fontScale: 1, insets: { top: 24, right: 0, bottom: 48, left: 0 } },
};

// On the phone's own clock, which costs a test no time.
/** How long a careful member looks at a thing before pressing it. */
const LOOK = 1100;
/** After how long without a change a page is taken for finished. */
const QUIET = 500;
const STEP = 50;
const PATIENCE = 30_000;

const isText = ({ viewName }: ViewNode) => /Text$|Paragraph/.test(viewName);
const isInput = ({ viewName }: ViewNode) => viewName.includes('TextInput');

const rawText = ({ viewName, props, children }: ViewNode): string =>
  viewName === 'RCTRawText' ? (props.text ?? '') : children.map(rawText).join('');

function wordsOf(node: ViewNode) {
  if (isInput(node)) return node.props.text ?? '';
  return isText(node) ? rawText(node) : '';
}

const isHidden = ({ props }: ViewNode) =>
  props.display === 'none' ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants';

/** What a member can see of some views: of stacked pages the uppermost, and those that it does not cover. */
function seen(nodes: ViewNode[]): ViewNode[] {
  return nodes.flatMap(node => {
    if (isHidden(node)) return [];
    if (isText(node) || isInput(node)) return [node];
    if (node.viewName !== 'RNSScreenStack') return [node, ...seen(node.children)];
    const top = node.children.findLastIndex(({ props }) => !/transparent/i.test(props.stackPresentation ?? ''));
    return [node, ...seen(node.children.slice(Math.max(0, top)))];
  });
}

type Wanted = string | RegExp;

const matches = (text: unknown, wanted: Wanted) =>
  wanted instanceof RegExp ? typeof text === 'string' && wanted.test(text) : text === wanted;

const isNamed = ({ props }: ViewNode, wanted: Wanted) =>
  [props.accessibilityLabel, props.testID, props.nativeID, props.placeholder].some(name => matches(name, wanted));

const AN_IDENTIFIER = /^\w+_\w+$/;

/** A screen reader names a control after its label or else after its texts. */
const isSpoken = (view: ViewNode): boolean =>
  Boolean(view.props.accessibilityLabel || view.props.placeholder || (!isInput(view) && wordsOf(view).trim())) ||
  seen(view.children).some(isSpoken);

/**
 * Runs the application's bundle for phones without a phone: `native/` stands in for the native half. Its clock moves
 * only while a test waits, and then as fast as the application allows.
 */
export class Phone {
  readonly faults: string[] = [];
  /** Every call of a native module: its name, the method and the values. */
  readonly calls: [module: string, method: string, values: unknown[]][] = [];
  readonly #build;
  readonly #host: PhoneHost;
  readonly #replies = new Set<Promise<void>>();
  #engine?: ReturnType<typeof startEngine>;

  constructor(
    readonly system: PhoneSystem,
    readonly backend: Backend,
  ) {
    this.#build = phoneBuild(system);
    const { files, interfaces } = this.#build;
    this.#host = {
      system,
      device: DEVICES[system],
      interfaces: JSON.parse(readFileSync(interfaces, 'utf8')),
      packaged: Object.fromEntries(
        filesUnder(files).map(file => [
          path.relative(files, file).replaceAll(path.sep, '/'),
          readFileSync(file, 'latin1'),
        ]),
      ),
      memory: { files: new Map(), stores: new Map(), secrets: new Map() },
      isOnline: true,
      fetch: (request, onReply) =>
        this.#track(this.#fetch(JSON.parse(request)).then(reply => onReply(JSON.stringify(reply)))),
      reportFault: text => void this.faults.push(text),
      noteCall: (...call) => void this.calls.push(call),
    };
  }

  /** Starts the application, or ends it and starts it anew, as a link does that finds it closed. */
  start({ link, isOnline = true }: { link?: string; isOnline?: boolean } = {}) {
    this.#host.startLink = link && `veltoramobile://${link}`;
    this.#host.isOnline = isOnline;
    this.#engine = startEngine(this.#host);
    this.#engine.start(this.#build.script);
  }

  /** As on a phone on which the notification page and the slides have been seen. */
  skipFirstRun() {
    const seenPages = ['notificationCompleted', 'onboardingCompleted'].map(name => [name, true] as const);
    this.#host.memory.stores.set('onboarding-storage', new Map(seenPages));
  }

  /** The addresses of the files that lie on the phone. */
  files() {
    return [...this.#host.memory.files.keys()];
  }

  get native() {
    if (!this.#engine) throw new Error('The application has not been started');
    return this.#engine;
  }

  async #fetch({ url, method, headers, body }: SentRequest): Promise<Reply> {
    if (!url.startsWith(PHONE_BACKEND)) return { error: `Nobody answers at ${url}` };
    const address = url.replace(PHONE_BACKEND, this.backend.address);
    try {
      const reply = await fetch(address, { method, headers, body: body && Buffer.from(body, 'latin1') });
      const bytes = Buffer.from(await reply.arrayBuffer());
      return { status: reply.status, headers: [...reply.headers], body: bytes.toString('latin1') };
    } catch (error) {
      return { error: String(error) };
    }
  }

  #track(reply: Promise<void>) {
    this.#replies.add(reply);
    void reply.finally(() => this.#replies.delete(reply));
  }

  /** Lets the phone's time pass. It stands still while the back end works on a reply. */
  async pass(ms: number) {
    const { sinceStart, takeStep } = this.native;
    const end = sinceStart() + ms;
    do {
      // Whatever the last step has promised happens first.
      await macrotask();
      await Promise.all(this.#replies);
    } while (takeStep(end));
  }

  /** Waits until nothing new has been drawn for a while. */
  async settle() {
    const { sinceStart, drawingCount } = this.native;
    const end = sinceStart() + PATIENCE;
    let drawings;
    do {
      drawings = drawingCount();
      await this.pass(QUIET);
    } while (drawings !== drawingCount() && sinceStart() < end);
  }

  /** The texts in sight, one a line. */
  read() {
    const texts = seen(this.native.allRoots()).map(wordsOf);
    return texts.filter(text => text.trim()).join('\n');
  }

  /** What a screen reader stops at without having words for it. */
  unnamed() {
    const stops = seen(this.native.allRoots()).filter(
      view => isInput(view) || (view.props.accessible && !isText(view)),
    );
    return stops
      .filter(view => !isSpoken(view) || matches(view.props.accessibilityLabel, AN_IDENTIFIER))
      .map(({ props }) => String(props.testID ?? props.role));
  }

  /** The uppermost view with this text, or else with this label or identifier. */
  find(wanted: Wanted) {
    const views = seen(this.native.allRoots());
    return views.findLast(view => matches(wordsOf(view), wanted)) ?? views.findLast(view => isNamed(view, wanted));
  }

  /** A field goes by its own name, or by that of a box around it. */
  #findField(wanted: Wanted) {
    const isInside = (view: ViewNode | undefined, depth: number): boolean =>
      view !== undefined && depth < 6 && (isNamed(view, wanted) || isInside(view.parent, depth + 1));
    return seen(this.native.allRoots()).find(view => isInput(view) && isInside(view, 0));
  }

  /** Waits until a view has been in sight for so long without a break. */
  async #await(wanted: Wanted, search: () => ViewNode | undefined, ms = 0) {
    const { sinceStart } = this.native;
    const end = sinceStart() + PATIENCE;
    let view: ViewNode | undefined;
    for (let since = 0; sinceStart() < end; await this.pass(STEP)) {
      const next = search();
      if (next?.tag !== view?.tag) since = sinceStart();
      view = next;
      if (view && sinceStart() - since >= ms) return view;
    }
    throw new Error(`"${wanted}" did not appear. In sight:\n${this.read()}`);
  }

  see(wanted: Wanted) {
    return this.#await(wanted, () => this.find(wanted));
  }

  /** As a careful member does: once the page has come to rest, and the thing has been looked at. */
  async press(wanted: Wanted) {
    await this.see(wanted);
    await this.settle();
    const view = await this.#await(wanted, () => this.find(wanted), LOOK);
    const { width, height } = this.native.frameOf(view);
    const [x, y] = [width / 2, height / 2];
    const place = { pageX: x, pageY: y, locationX: x, locationY: y };
    const touch = () => ({ identifier: 0, target: view.tag, timestamp: this.native.sinceStart(), force: 1, ...place });
    const down = touch();
    const finger = { ...down, touches: [down], targetTouches: [down], changedTouches: [down] };
    this.native.sendTouch(view, 'topTouchStart', finger);
    await this.pass(30);
    const up = touch();
    this.native.sendTouch(view, 'topTouchEnd', { ...up, touches: [], targetTouches: [], changedTouches: [up] });
    await this.pass(STEP);
  }

  async type(wanted: Wanted, text: string) {
    const field = await this.#await(wanted, () => this.#findField(wanted));
    this.native.sendTouch(field, 'topFocus');
    field.handle.typed = (field.handle.typed ?? 0) + 1;
    this.native.sendTouch(field, 'topChange', { text, eventCount: field.handle.typed });
    await this.pass(STEP);
  }

  /** Follows a link into the running application. */
  async open(link: string) {
    this.native.emit('url', { url: `veltoramobile://${link}` });
    await this.settle();
  }
}
