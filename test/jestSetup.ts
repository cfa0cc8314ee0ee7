import { installNetwork } from './network';
import { resetPlatform } from './resetPlatform';

installNetwork();

beforeEach(resetPlatform);

afterEach(() => {
  jest.useRealTimers();
});
