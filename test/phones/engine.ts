import { readFileSync } from 'node:fs';
import path from 'node:path';
import vm from 'node:vm';

import { transform } from 'sucrase';

import type { Application } from './native/application';
import type { PhoneHost } from './native/host';

/**
 * Makes V8 resemble Hermes: without what that lacks, and with promises that keep their state in plain fields, as
 * Hermes's do. Whoever copies one promise's fields onto another breaks it on a phone, and is reported here.
 */
const HERMES = `
  for (const name of ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly', 'console']) {
    delete globalThis[name];
  }
  globalThis.HermesInternal = { hasPromise: () => true, getRuntimeProperties: () => ({}) };
  globalThis.TextEncoder = class TextEncoder {
    encode(text = '') { return Uint8Array.from(unescape(encodeURIComponent(text)), it => it.charCodeAt(0)); }
  };
  const { then } = Promise.prototype;
  const state = {
    enumerable: true,
    get: () => 0,
    set() { phoneHost.reportFault(new Error("A promise's state was overwritten").stack); },
  };
  Promise.prototype.then = function (...steps) {
    return Object.defineProperty(then.apply(this, steps), '_x', state);
  };`;

/** Starts an engine of its own, with the native half in it. */
export function startEngine(phoneHost: PhoneHost) {
  const context = vm.createContext({ phoneHost, atob, btoa });
  vm.runInContext(HERMES, context);
  const modules = new Map<string, { exports: unknown }>();

  function load(file: string): unknown {
    const known = modules.get(file);
    if (known) return known.exports;
    const module = { exports: {} };
    modules.set(file, module);
    const { code } = transform(readFileSync(file, 'utf8'), {
      transforms: ['typescript', 'imports'],
      disableESTransforms: true,
    });
    const run = vm.runInContext(`(function (require, module, exports) {${code}\n})`, context, { filename: file });
    run((name: string) => load(path.resolve(path.dirname(file), `${name}.ts`)), module, module.exports);
    return module.exports;
  }

  const { application } = load(path.join(__dirname, 'native/application.ts')) as { application: Application };
  return {
    ...application,
    start: (script: string) =>
      application.start(() => vm.runInContext(readFileSync(script, 'utf8'), context, { filename: script })),
  };
}
