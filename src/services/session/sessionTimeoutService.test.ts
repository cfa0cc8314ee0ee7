/*
 * Drives the session limits with fake timers and simulated app states, and collects the reason of
 * each expiry. Unless a test says otherwise, the idle limit is 300 seconds and the background
 * limit 120.
 */
import { changeAppState } from '@test/platform/appState/appState';

import { storageService } from '../storageService';
import { SessionTimeoutService } from './sessionTimeoutService';

let service: SessionTimeoutService;
let expiries: string[];

function logIn(limits: ConstructorParameters<typeof SessionTimeoutService>[0] = {}) {
  service = new SessionTimeoutService({ NO_ACTION_SECONDS: '300', BLACKOUT_SECONDS: '120', ...limits });
  service.initialize(reason => {
    expiries.push(reason);
    // Logs out as the app would. Without it the check would go on and report an expiry each
    // second.
    service.updateAuthState(false);
  });
  service.updateAuthState(true);
}

const wait = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);

/**
 * Passes through "inactive" before "background", so the absence must be counted from the first of
 * them.
 */
function leaveFor(seconds: number) {
  changeAppState('inactive');
  wait(seconds / 2);
  changeAppState('background');
  wait(seconds / 2);
  changeAppState('active');
}

/**
 * Proves the exact second: nothing just before it, and one expiry on it.
 */
function expectIdleLogoutAfter(seconds: number) {
  wait(seconds - 1);
  expect(expiries).toEqual([]);
  wait(1);
  expect(expiries).toEqual(['idle-foreground']);
}

beforeEach(() => {
  jest.useFakeTimers();
  expiries = [];
});

afterEach(() => {
  service.cleanup();
  jest.restoreAllMocks();
});

// "10" is raised to the shortest limit and "9999" cut to the longest. An empty text reads as 0, so
// it gets the shortest too.
it.each([
  ['300', 300],
  ['10', 30],
  ['', 30],
  ['9999', 3600],
])('with the idle limit "%s" logs out after %i seconds', (NO_ACTION_SECONDS, seconds) => {
  logIn({ NO_ACTION_SECONDS });
  expectIdleLogoutAfter(seconds);
});

// Neither value is a number, which switches the limit off.
it.each([undefined, 'soon'])('never logs out with the limits %j', limit => {
  logIn({ NO_ACTION_SECONDS: limit, BLACKOUT_SECONDS: limit });
  wait(7200);
  leaveFor(7200);
  expect(expiries).toEqual([]);
});

it.each([
  ['an activity', () => service.markActivity('touch')],
  ['a short absence', () => leaveFor(119)],
])('starts the idle time afresh after %s', (_event, happen) => {
  logIn();
  wait(290);
  happen();
  expectIdleLogoutAfter(300);
});

it('logs out on the return from a long absence, whatever another tab has stored meanwhile', () => {
  logIn();
  changeAppState('background');
  wait(120);
  // A later time in the storage must not shorten the absence of 120 seconds.
  storageService.setItem('backgroundedAt', String(Date.now()));
  changeAppState('active');
  expect(expiries).toEqual(['idle-background']);
});

it('tells the idle time that is left', () => {
  logIn();
  wait(100.5);
  // 199.5 seconds are left, rounded up.
  expect(service.getRemainingActivityTime()).toBe(200);
});

it('leaves a guest alone', () => {
  logIn();
  service.updateAuthState(false);
  service.markActivity('touch');
  leaveFor(600);
  wait(600);
  expect(expiries).toEqual([]);
});

describe("while a bank's page is open", () => {
  it('both limits rest, and start afresh when it closes', () => {
    logIn();
    const resume = service.restLimits();
    leaveFor(200);
    // 200 and 399 make 599 seconds, one short of the longest rest.
    wait(399);
    resume();
    expectIdleLogoutAfter(300);
  });

  it('a member who is still in the bank’s application when it closes comes back logged in', () => {
    logIn();
    const resume = service.restLimits();
    changeAppState('background');
    wait(300);
    // Closing the page in the background restarts the absence, so the return finds it at zero.
    resume();
    changeAppState('active');
    expect(expiries).toEqual([]);
  });

  it('they rest for ten minutes at most', () => {
    logIn();
    service.restLimits();
    // The 300 idle seconds have long passed by then, so the logout comes as soon as the rest ends.
    expectIdleLogoutAfter(600);
  });
});
