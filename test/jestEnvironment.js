const { TestEnvironment } = require('jest-environment-node');

/** Keeps Node's own networking within reach: the phone's presets replace it with stand-ins that reach nobody. */
module.exports = class PhoneEnvironment extends TestEnvironment {
  customExportConditions = ['require', 'react-native'];
  #timers = [];

  constructor(config, context) {
    super(config, context);
    this.global.nodeNetworking = {
      fetch,
      Request,
      Response,
      Headers,
      AbortController,
      AbortSignal,
      URL,
      URLSearchParams,
      TextDecoder,
    };
    for (const name of ['setTimeout', 'setInterval']) {
      this.global[name] = new Proxy(this.global[name], { apply: (start, _, args) => this.#remember(start(...args)) });
    }
  }

  #remember(timer) {
    this.#timers.push(new WeakRef(timer));
    return timer;
  }

  /** A timer that is left running would keep its whole file in memory, and the worker from ending. */
  teardown() {
    for (const timer of this.#timers) clearTimeout(timer.deref());
    return super.teardown();
  }
};
