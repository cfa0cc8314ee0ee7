/// <reference types="expo/types" />

/** Written by `metro.config.js` from the environment. Read it through `config.ts`. */
declare module 'build-config' {
  const values: import('./config').BuildConfig;
  export default values;
}
