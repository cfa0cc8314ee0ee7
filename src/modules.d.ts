/// <reference types="expo/types" />

/** Written by `metro.config.js` from the environment. Read it through `config.ts`. */
declare module 'build-config' {
  const values: import('./config').BuildConfig;
  export default values;
}

declare module 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext' {
  export const VirtualizedListContextResetter: import('react').FC<import('react').PropsWithChildren>;
}
