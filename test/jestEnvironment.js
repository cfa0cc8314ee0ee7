const { TestEnvironment } = require('jest-environment-node');

/** Keeps Node's own networking within reach: the phone's presets replace it with stand-ins that reach nobody. */
module.exports = class PhoneEnvironment extends TestEnvironment {
  customExportConditions = ['require', 'react-native'];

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
  }
};
