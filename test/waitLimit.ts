import { configure } from '@testing-library/react-native/pure';

// A wait ends as soon as it is met. Its limit must outlast real timers, real requests and a busy machine.
configure({ asyncUtilTimeout: 10_000 });
