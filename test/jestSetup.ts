import { installNetwork } from './network';
import { resetPlatform } from './resetPlatform';
import { resetTexts } from './resetTexts';

installNetwork();

beforeEach(resetPlatform);
beforeEach(resetTexts);

afterEach(() => {
  jest.useRealTimers();
});
