import { installNetwork } from './network';
import { resetPlatform } from './resetPlatform';
import { resetTexts } from './resetTexts';

installNetwork();

beforeEach(resetPlatform);
beforeEach(resetTexts);

afterEach(() => {
  jest.useRealTimers();
});

// The store tells its subscribers in an animation frame, which must not come after the environment has gone.
afterAll(() => new Promise(resolve => setTimeout(resolve)));
