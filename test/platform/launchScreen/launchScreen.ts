export const launchScreen = { hold: jest.fn(), hide: jest.fn() };
