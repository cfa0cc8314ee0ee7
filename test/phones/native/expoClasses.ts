// Expo's classes with a native half: files, pictures, and the network client behind `fetch`.
import { decode, encode, toBytes, toLetters } from './bytes';
import { after, pause } from './clock';
import { host, isIos, type Reply, type SentRequest } from './host';
import { readPackaged } from './packagedFiles';

type Listener = (...values: unknown[]) => void;

export class EventEmitter {
  #listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    // Listeners lie in a set, so adding the same one twice to an event still calls it once.
    const listeners = this.#listeners.get(event) ?? new Set();
    this.#listeners.set(event, listeners.add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.#listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.#listeners.delete(event);
  }
  emit(event: string, ...values: unknown[]) {
    // The set is walked as it stands, so a listener may remove itself while it is called.
    for (const listener of this.#listeners.get(event) ?? []) listener(...values);
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}

export class SharedRef extends SharedObject {}

/**
 * Puts a random digit for each 0, 1 and 8, and leaves the 4 as it is. For 0 and 1 nothing is
 * shifted away, so any of the 16 digits can come out; for 8 the random number is shifted by two to
 * 0 to 3, which gives 8, 9, a or b.
 */
export const uuid = () =>
  '10000000-1000-4000-8000-100000000000'.replace(/[018]/g, digit =>
    (Number(digit) ^ ((Math.random() * 16) >> (Number(digit) / 4))).toString(16),
  );

export const FOLDER = `file:///data/${isIos ? 'Containers' : 'user/0'}`;

/**
 * The host's own map, so what is written here is still there after the application has ended.
 */
const { files } = host.memory;

class NativePath extends SharedObject {
  constructor(readonly uri: string) {
    super();
  }
}

/** Exists for as long as a file lies in it. */
export class NativeFolder extends NativePath {
  get #root() {
    // Ends in exactly one slash, whether or not the address had one. Without it the folder `a`
    // would also claim the files of a folder `ab`.
    return this.uri.replace(/\/?$/, '/');
  }
  get #content() {
    return [...files.keys()].filter(uri => uri.startsWith(this.#root));
  }
  listAsRecords() {
    // Keeps the first part of the path below this folder, with its slash if more follows:
    // `b/c.txt` gives `b/`, a folder, and `x.txt` stays a file. Several files under `b/` give the
    // same name, which the set below reduces to one.
    const names = this.#content.map(uri => /^[^/]+\/?/.exec(uri.slice(this.#root.length))![0]);
    return [...new Set(names)].map(name => ({ uri: this.#root + name, isDirectory: name.endsWith('/') }));
  }
  delete() {
    for (const uri of this.#content) files.delete(uri);
  }
}

export class NativeFile extends NativePath {
  get exists() {
    return files.has(this.uri);
  }
  get size() {
    // An empty file has the size 0; null is kept for one that does not exist.
    return files.get(this.uri)?.length ?? null;
  }
  get #content() {
    const content = files.get(this.uri);
    if (!content) throw new Error(`No such file: ${this.uri}`);
    return content;
  }
  create({ overwrite = false } = {}) {
    if (this.exists && !overwrite) throw new Error('file already exists or could not be created');
    files.set(this.uri, new Uint8Array());
  }
  write(content: string | Uint8Array, { encoding = 'utf8' } = {}) {
    const isText = typeof content === 'string';
    // `atob` already gives one letter for each byte, while plain text must first become UTF-8;
    // otherwise letters beyond one byte would be cut. Bytes are stored as the very array that was
    // handed in.
    files.set(this.uri, isText ? toBytes(encoding === 'base64' ? atob(content) : encode(content)) : content);
  }
  delete() {
    if (!files.delete(this.uri)) throw new Error(`No such file: ${this.uri}`);
  }
  async bytes() {
    // A copy, so that a caller who changes the bytes does not change the stored file.
    return Uint8Array.from(this.#content);
  }
  async text() {
    return decode(toLetters(this.#content));
  }
  async base64() {
    return btoa(toLetters(this.#content));
  }
}

const UNANSWERED = {
  status: -1,
  statusText: '',
  url: '',
  redirected: false,
  bodyUsed: false,
  _rawHeaders: [] as [string, string][],
};

export class NativeResponse extends SharedObject {
  answer = UNANSWERED;
  content = '';
  async startStreaming() {
    return toBytes(this.content);
  }
  async arrayBuffer() {
    return toBytes(this.content).buffer;
  }
  async text() {
    return decode(this.content);
  }
}
// JavaScript's own response reads these through `super`, which sees accessors only.
for (const name of Object.keys(UNANSWERED) as (keyof typeof UNANSWERED)[]) {
  // The getters look up `answer` at each read, so a request only has to replace that one object to
  // change them all.
  Object.defineProperty(NativeResponse.prototype, name, {
    get(this: NativeResponse) {
      return this.answer[name];
    },
  });
}

/** How long a reply takes at least: none is there at once, as it would be from a server on the same machine. */
const ROUND_TRIP = 100;

function sendRequest(request: SentRequest, onReply: (reply: Reply) => void) {
  // The reply waits on the simulated clock even after the host has delivered it, so it reaches
  // JavaScript only when time is moved on. Being offline takes just as long and ends in an error
  // reply rather than an exception.
  if (host.isOnline) host.fetch(JSON.stringify(request), reply => after(ROUND_TRIP, () => onReply(JSON.parse(reply))));
  else after(ROUND_TRIP, () => onReply({ error: 'Unable to resolve host' }));
}

export class NativeRequest extends SharedObject {
  cancel = () => {};
  constructor(readonly response: NativeResponse) {
    super();
  }
  start(url: string, { method, headers }: Pick<SentRequest, 'method' | 'headers'>, body?: Uint8Array) {
    const { response } = this;
    // Packaged files are read without the host's network, so they can be had offline too.
    if (url.startsWith('file:')) {
      response.answer = { ...UNANSWERED, url, status: 200 };
      response.content = readPackaged(url);
      return pause(1);
    }
    return new Promise<void>((resolve, reject) => {
      let isCancelled = false;
      // Does nothing until a request has started. The flag keeps a late reply from filling the
      // response after the promise was rejected; once the promise is settled, the rejection has no
      // effect.
      this.cancel = () => {
        isCancelled = true;
        reject(new Error('The request was cancelled'));
      };
      sendRequest({ url, method, headers, body: body && toLetters(body) }, reply => {
        if (isCancelled) return;
        if ('error' in reply) return reject(new Error(reply.error));
        response.answer = { ...UNANSWERED, url, status: reply.status, _rawHeaders: reply.headers };
        response.content = reply.body;
        resolve();
        // Sent from a timer of its own, so it comes after the promise has been resolved.
        after(0, () => response.emit('readyForJSFinalization'));
      });
    });
  }
}

/** Both modules keep their pictures in a folder of their own. */
export function keepPicture(folder: string) {
  const uri = `${FOLDER}/cache/${folder}/${uuid()}.jpg`;
  files.set(uri, toBytes('\xff\xd8\xff\xd9'));
  return uri;
}

class Picture extends SharedRef {
  width = 400;
  height = 400;
  async saveAsync() {
    return { uri: keepPicture('ImageManipulator'), width: this.width, height: this.height };
  }
}

class PictureEdit extends SharedObject {
  /**
   * Every edit gives back the same object, so that calls can be chained; none of them changes the
   * size of the picture that is rendered in the end.
   */
  resize = () => this;
  rotate = () => this;
  flip = () => this;
  crop = () => this;
  reset = () => this;
  async renderAsync() {
    return new Picture();
  }
}

export const pictureEditing = { manipulate: () => new PictureEdit(), Image: Picture, Context: PictureEdit };
