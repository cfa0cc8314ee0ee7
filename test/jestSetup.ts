import 'react-native-gesture-handler/jestSetup';
import { installNetwork } from './network';

installNetwork();

afterEach(() => {
  jest.useRealTimers();
});
