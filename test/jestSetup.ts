import { cleanupAsync, configure } from '@testing-library/react-native/pure';

import { installNetwork } from './network';
import { resetPlatform } from './resetPlatform';
import { resetTexts } from './resetTexts';

installNetwork();

// React records a stack for every element that it creates, and Jest asks for a hundred frames of each.
Error.stackTraceLimit = 12;

// A wait ends as soon as it is met. Its limit must outlast real timers, real requests and a busy machine.
configure({ asyncUtilTimeout: 20_000 });

// Result pages get their buttons' actions with the route, and the navigation state is never stored.
const { warn } = console;
console.warn = (message: unknown, ...details: unknown[]) => {
  if (!String(message).startsWith('Non-serializable values were found')) warn(message, ...details);
};

beforeEach(resetPlatform);
beforeEach(resetTexts);

// The library's own cleanup waits a turn first, in which late replies would redraw the screens outside `act`.
afterEach(cleanupAsync);

afterEach(() => {
  jest.useRealTimers();
});

// The store tells its subscribers in an animation frame, which must not come after the environment has gone.
afterAll(() => new Promise(resolve => setTimeout(resolve)));
