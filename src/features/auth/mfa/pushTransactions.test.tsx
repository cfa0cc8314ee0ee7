/*
 * Checks how a pushed transaction becomes a confirmation sheet in the store, and how the member's
 * answer travels back. The tests bind a device to a test backend, create transactions there, and
 * report them through callSdkMethod as a push message or a check for waiting ones would. They then
 * compare the sheet in the store with the transaction object the backend keeps. Paths of the
 * backend are hung, failed or dropped to bring about races and lost answers.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { answerAlert, getShownAlert } from '@/platform/alert/alert';
import { push } from '@/platform/push/push';
import { SealMFAModule } from '@/platform/sealMfa/SealMFAModule';
import { lookForTransaction } from '@/platform/sealMfa/transactions';
import { updateAppState } from '@/store/appConfigsSection';
import type { AppStore } from '@/store/store';
import type { Backend } from '@backend/startBackend';
import { pushTransaction, type Transaction } from '@backend/world/bindings';
import { bindDevice, startWithSdk } from '@test/bindDevice';
import { connectBackend } from '@test/connectBackend';
import { changeAppState } from '@test/platform/appState/appState';
import { settled } from '@test/settled';

import { confirmationAcquire } from './authorizeTransaction';
import { callSdkMethod } from './callSdkMethod';
import { initializePushReceivers } from './initializePushReceivers';
import { usePendingConfirmationCheck } from './usePendingConfirmationCheck';

const sheetOf = (store: AppStore) => store.getState().secureSdk.confirmationData;

/**
 * The push carries a text of its own, so a sheet that shows the transaction's message must have
 * got it from the server.
 */
const receive = (store: AppStore, { id }: Pick<Transaction, 'id'>) =>
  callSdkMethod(store, 'pushReceivedFromSeal', { pushMessage: { sealTransactionId: id, message: 'Forged' } });

async function boundDevice() {
  const backend = await connectBackend();
  const store = await bindDevice(backend);
  return {
    backend,
    store,
    // Without an argument the transaction belongs to the first member of the world; passing
    // another one tests whose sheet it becomes.
    aTransaction: (member = backend.world.members[0]!) => pushTransaction(backend.world, member),
  };
}

// Also puts back the property replaced in the Android test, which would otherwise change the tests
// after it.
afterEach(() => jest.restoreAllMocks());

it('opens one sheet, with what the server says, for a transaction reported by several roads', async () => {
  const { store, aTransaction } = await boundDevice();
  const transaction = aTransaction();
  // A Set tells objects apart by identity, so a second sheet is counted even if its content equals
  // the first. Store updates that leave the sheet object alone add nothing.
  const openSheets = new Set<object>();
  store.subscribe(() => sheetOf(store).awaitingConfirmation && openSheets.add(sheetOf(store)));

  // Two reports run at the same time and a third follows once both have ended, which covers the
  // race as well as the late repeat.
  await Promise.all([receive(store, transaction), callSdkMethod(store, 'checkPendingSealConfirmations', {})]);
  await receive(store, transaction);

  expect([...openSheets]).toMatchObject([{ message: transaction.message, referenceCode: transaction.referenceCode }]);
});

it("takes up a waiting transaction after a start that did not wait for it, but not another member's", async () => {
  const { backend, store, aTransaction } = await boundDevice();
  await receive(store, aTransaction(backend.world.members[1]));
  expect(sheetOf(store).awaitingConfirmation).toBe(false);

  aTransaction();
  // The request for transactions stays unanswered here. That startWithSdk still resolves with an
  // owner shows that the start does not wait for it; the sheet may open only after the release.
  const release = backend.hang('/mfa/transactions');
  const started = await startWithSdk();
  expect(started.getState().secureSdk.deviceOwner.ownerId).toBeTruthy();
  release();
  await waitFor(() => expect(sheetOf(started).awaitingConfirmation).toBe(true));
});

it("asks in no tab in which somebody other than the browser's owner is logged in", async () => {
  const { backend, store: tabOfFormerOwner } = await boundDevice();
  const owner = backend.world.members[1]!;
  // The second binding replaces the first in the storage both stores share, while the first store
  // keeps its own login. That makes its member a stranger to the device.
  const tabOfOwner = await bindDevice(backend, owner);
  const transaction = pushTransaction(backend.world, owner)!;

  await receive(tabOfFormerOwner, transaction);
  expect(sheetOf(tabOfFormerOwner).awaitingConfirmation).toBe(false);
  await receive(tabOfOwner, transaction);
  expect(sheetOf(tabOfOwner)).toMatchObject({ awaitingConfirmation: true, message: transaction.message });

  // A photo sent from the former owner's tab must not end up with the new owner. A fresh start
  // reads the stored owner back: the new tckn, and still no photo.
  await callSdkMethod(tabOfFormerOwner, 'updateProfilePhoto', { profilePhoto: 'cGhvdG8=' });
  expect((await startWithSdk()).getState().secureSdk.deviceOwner).toMatchObject({
    tckn: owner.tckn,
    profilePicture: '',
  });
});

it('keeps a newer sheet open when the answer to the older one is confirmed', async () => {
  const { backend, store, aTransaction } = await boundDevice();
  const older = aTransaction();
  await receive(store, older);
  // The older answer is held back until the newer sheet is open. If its completion closed whatever
  // sheet is shown, the newer one would vanish at the release.
  const release = backend.hang('/mfa/answer');
  await confirmationAcquire(store, true);

  const newer = aTransaction();
  await receive(store, newer);
  release();
  await settled(store);
  expect(sheetOf(store)).toMatchObject({ awaitingConfirmation: true, referenceCode: newer.referenceCode });

  await confirmationAcquire(store, false);
  await settled(store);
  expect([older.answer, newer.answer, sheetOf(store).awaitingConfirmation]).toEqual(['approved', 'refused', false]);
});

it('asks again about a transaction that a failed request or a newer one has kept from the member', async () => {
  const { backend, store, aTransaction } = await boundDevice();
  // The server can push to this device, which asks for nothing by itself otherwise.
  await SealMFAModule.updatePushToken('token-1', 'FCM');
  // Turns a delivered message into the same report the tests make by hand. It has to be stopped at
  // the end, or it would go on feeding this store.
  const stopListening = push.onMessageListener(
    ({ data }) => void receive(store, { id: String(data?.sealTransactionId) }),
  );
  // Gives false while no sheet is open, and the reference code of the open one otherwise.
  const shown = () => sheetOf(store).awaitingConfirmation && sheetOf(store).referenceCode;

  const older = aTransaction();
  // The report arrives while the server fails, so it opens nothing, and restoring the path alone
  // does not bring the sheet back. It takes another look.
  backend.fail('/mfa/transactions');
  await receive(store, older);
  backend.restore('/mfa/transactions');
  expect(shown()).toBe(false);
  await lookForTransaction();
  await waitFor(() => expect(shown()).toBe(older.referenceCode));

  const newer = aTransaction();
  await receive(store, newer);
  await lookForTransaction();
  // Looking again while the newer sheet is open must not replace it. The older transaction has its
  // turn after the newer one is refused.
  expect(shown()).toBe(newer.referenceCode);
  await confirmationAcquire(store, false);
  await settled(store);
  await lookForTransaction();
  await waitFor(() => expect(shown()).toBe(older.referenceCode));
  stopListening();
});

// A dropped answer leaves the outcome open, so the text says that the transaction may have gone
// through. With taken false the server has spoken, and the general error text is enough.
it.each([
  ['may not have reached the server', (backend: Backend) => backend.drop('/mfa/answer'), /yapılmış olabilir/],
  ['came too late', (backend: Backend) => backend.answer('/mfa/answer', { taken: false }), /Beklenmedik bir hata/],
])('tells the member that an approval %s', async (_, spoil, message) => {
  const { backend, store, aTransaction } = await boundDevice();
  await receive(store, aTransaction());
  spoil(backend);
  await confirmationAcquire(store, true);
  await settled(store);

  expect(getShownAlert()?.message).toMatch(message);
  answerAlert();
});

// The time left becomes whole seconds, rounded to the nearest: 4400 gives 4000 and 4600 gives
// 5000, while 0 gives a full minute. A detail that is not JSON, or that has no message, opens no
// sheet.
it.each([
  { remainingTime: 0, sheet: { awaitingConfirmation: true, expirationDuration: 60_000 } },
  { remainingTime: 4400, sheet: { awaitingConfirmation: true, expirationDuration: 4000 } },
  { remainingTime: 4600, sheet: { awaitingConfirmation: true, expirationDuration: 5000 } },
  { remainingTime: 4600, transactionDetail: '<html>', sheet: { awaitingConfirmation: false } },
  { remainingTime: 4600, transactionDetail: '{"referenceCode":"A1"}', sheet: { awaitingConfirmation: false } },
])('reads the request %j', async ({ sheet, ...request }) => {
  const { backend, store } = await boundDevice();
  const transaction = { transactionId: 'a', transactionDetail: '{"message":"Onay"}', ...request };
  backend.answer('/mfa/transactions', { transactions: [transaction] });

  await receive(store, { id: 'a' });

  expect(sheetOf(store)).toMatchObject(sheet);
  // Holds for the unreadable requests too: the loading overlay must not outlive them.
  expect(store.getState().auth.loadingCounter).toBe(0);
});

it('gives the server the push token, and notifies of a message that reaches Android in the background', async () => {
  const { backend, store, aTransaction } = await boundDevice();
  // Notifications are shown by the code itself just where channels exist, so this makes the test
  // run as on Android.
  jest.replaceProperty(push, 'hasChannels', true);
  jest.spyOn(push, 'getToken').mockResolvedValue('token-1');
  const register = jest.spyOn(push, 'setBackgroundMessageHandler');
  const show = jest.spyOn(push, 'showNotification');
  initializePushReceivers(store);
  await waitFor(() => expect(backend.world.bindings[0]?.pushToken).toBe('token-1'));

  // Received in the foreground, this one must cause no notification. The single call expected at
  // the end covers it together with the later one.
  await receive(store, aTransaction());
  changeAppState('background');
  const { id } = aTransaction();
  // Calls the registered handler by hand, as the system would for a message in the background.
  register.mock.lastCall![0]({ data: { sealTransactionId: id } });

  await waitFor(() =>
    expect(show.mock.calls).toMatchObject([[{ channelId: 'general', title: 'Veltora', data: { transactionId: id } }]]),
  );
});

it('looks for a waiting transaction on returning to the foreground', async () => {
  const { store, aTransaction } = await boundDevice();
  // The hook must see the state change from background to active, so the store is put into the
  // background before it mounts.
  store.dispatch(updateAppState('background'));
  renderHook(usePendingConfirmationCheck, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  aTransaction();

  act(() => void store.dispatch(updateAppState('active')));

  await waitFor(() => expect(sheetOf(store).awaitingConfirmation).toBe(true));
});
