module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src', '<rootDir>/backend', '<rootDir>/scripts', '<rootDir>/test'],
  testMatch: ['**/*.test.ts?(x)'],
  testEnvironment: '<rootDir>/test/jestEnvironment.js',
  setupFilesAfterEnv: ['<rootDir>/test/jestSetup.ts'],
  moduleNameMapper: {
    '^build-config$': '<rootDir>/test/buildConfig.ts',
    // A facility of the phone is replaced by its namesake in test/platform, where there is one.
    '^@/platform/(.*)$': ['<rootDir>/test/platform/$1', '<rootDir>/src/platform/$1'],
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@backend/(.*)$': '<rootDir>/backend/$1',
    '^@test/(.*)$': '<rootDir>/test/$1',
  },
  // The first match counts. What is left to the preset's Babel is React Native's and Expo's own sources.
  transform: {
    '^(?!.*/node_modules/(@?react-native|@?expo|jest-expo)).*\\.(m?js|tsx?)$': '<rootDir>/test/jestTransform.js',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(@?react-native|@?expo|@react-navigation|standard-navigation|@noble|@reduxjs|immer|react-redux|htmlparser2|dom(handler|utils|elementtype|-serializer)|entities|lucide))',
    '/node_modules/@react-native/babel-preset/',
    // Plain JavaScript already, and the largest file of all.
    '/Renderer/implementations/',
  ],
  // The local back end shares the test's clock, and stops answering when these three are frozen.
  fakeTimers: { doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] },
  // A screen is compiled when a test first opens it.
  testTimeout: 90_000,
  // A worker grows with every file that it runs.
  workerIdleMemoryLimit: '1500MB',
};
