/*
 * Checks how the approval sheet shows its message and when its time runs out. Fake timers drive
 * the clock, and the store tells whether a confirmation is still awaited.
 */
import { act, screen } from '@testing-library/react-native';

import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { updateAppState } from '@/store/appConfigsSection';
import { renderScreen } from '@test/renderScreen';

import { setConfirmationData, type ConfirmationData } from '../secureSdkSection';
import { AuthorizationModal } from './AuthorizationModal';

/**
 * The moment of expiry goes to storage before the action is built, so both describe the same
 * request.
 */
function aRequest({ expirationDuration = 60_000, ...fields }: Partial<ConfirmationData>) {
  storageService.setItem(STORAGE_KEYS.AUTHORIZATION_PUSH_DIES_AT, String(Date.now() + expirationDuration));
  return setConfirmationData({ awaitingConfirmation: true, referenceCode: 'A1', expirationDuration, ...fields });
}

function showSheet(fields: Partial<ConfirmationData>) {
  const { store } = renderScreen(<AuthorizationModal />, { actions: [aRequest(fields)] });
  return { store, isOpen: () => store.getState().secureSdk.confirmationData.awaitingConfirmation };
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());

// A code that occurs twice is marked twice, one that is missing is added at the end, and without a
// code the message stays as it is.
it.each([
  ['A1 kodlu işlem (A1): 500 TL', 'A1', '"A1" kodlu işlem ("A1"): 500 TL'],
  ['500 TL ödeme', 'A1', '500 TL ödeme "A1"'],
  ['500 TL ödeme', null, '500 TL ödeme'],
])('shows the whole of %j with the code %j', (message, referenceCode, shown) => {
  showSheet({ message, referenceCode });

  expect(screen.getByText(shown)).toBeTruthy();
});

it('closes when its time has run out, which a newer request starts again', () => {
  const { store, isOpen } = showSheet({ expirationDuration: 1500 });
  pass(1900);
  act(() => void store.dispatch(aRequest({ expirationDuration: 1500, referenceCode: 'B2' })));

  // A request of 1500 ms is still open after 1900 ms and closed after 2000. Had the second request
  // not restarted the time, the sheet would have closed 100 ms into this wait.
  pass(1900);
  expect(isOpen()).toBe(true);
  pass(100);
  expect(isOpen()).toBe(false);
});

it.each([
  { away: 58_000, left: 2000 },
  { away: 61_000, left: 0 },
])('has $left ms left after $away ms in the background', ({ away, left }) => {
  const { store, isOpen } = showSheet({});
  act(() => void store.dispatch(updateAppState('background')));
  // This moves the clock without firing timers, as when the app sleeps. Of 60,000 ms, 58,000 away
  // leave 2000, while 61,000 close the sheet on return.
  jest.setSystemTime(Date.now() + away);
  act(() => void store.dispatch(updateAppState('active')));

  expect(isOpen()).toBe(left > 0);
  pass(left);
  expect(isOpen()).toBe(false);
});
