import { installNetwork } from './network';

installNetwork();

afterEach(() => {
  jest.useRealTimers();
});
