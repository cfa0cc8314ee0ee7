/*
 * Runs the real navigator and store against a test backend to check which start-up sheet shows, in
 * what order, and what ends it. `arrive` logs a member in and waits for the first requests; the
 * tests then press buttons, hold back or spoil replies, and look at the screen, the modal queue
 * and the requests that were made. The last test covers the page that a login interrupted.
 */
import { setTimeout as sleep } from 'node:timers/promises';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { config } from '@/config';
import { getCurrentScreen, goBack, navigate, navigateAfterLogin, navigationRef } from '@/navigation/navigationService';
import { answerAlert, getShownAlert } from '@/platform/alert/alert';
import { Endpoints } from '@/services/endpoints';
import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { setLoginResponse } from '@/store/authSection';
import { showNextModal } from '@/store/modalQueueSection';
import { setRedirectScreen } from '@/store/redirectScreenSection';
import { accepted, refused } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { recordLogin } from '@backend/world/credentials';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { logIn } from '@test/createTestStore';
import { addressOpener } from '@test/platform/addressOpener/addressOpener';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';

import { fetchMemberDashboard } from '../Dashboard/MemberDashboardLoader';

beforeAll(fetchMemberDashboard);

const { UserInfo, UserAgreement, ApproveUserAgreement } = Endpoints.Auth;

const APPROVE = 'Okudum, Onayladım';
/**
 * The keys are the names used in the assertions. The trial notice has two entries, because one
 * sheet shows either title depending on its status.
 */
const TITLES = {
  agreement: 'Üyelik Sözleşmesi',
  question: 'Güvenlik Sorusu',
  update: 'Yeni özellikler ve iyileştirmeler hazır',
  trialStart: 'Veltora Mobil \n3 Gün Ücretsiz!',
  trialEnd: 'Ücretsiz Süreniz Sona Erdi',
};

/**
 * Lists the sheets whose title is drawn, hidden elements included, so a sheet covered by another
 * still counts. The result follows the order of `TITLES`, not the order of appearance.
 */
const shownSheets = () =>
  Object.entries(TITLES).flatMap(([name, title]) =>
    screen.queryByText(title, { includeHiddenElements: true }) ? [name] : [],
  );
/**
 * Comparing with the whole list also fails while a second sheet is still drawn; `waitFor` gives
 * the outgoing one time to go.
 */
const onlySheet = (name: keyof typeof TITLES) => waitFor(() => expect(shownSheets()).toEqual([name]));

/**
 * `fireEvent` does nothing on a disabled button, so the press waits until the button is enabled.
 */
async function press(title: string) {
  const label = await screen.findByText(title);
  await waitFor(() => expect(label).toBeEnabled());
  await act(async () => fireEvent.press(label));
}

/**
 * `prepare` runs before anything is rendered, so a held or spoiled reply is in place when the
 * first request leaves. The login response is put in the store as well, since the guards read the
 * security question and the update flag from it.
 */
async function arrive(member: Member, prepare?: (backend: Backend) => unknown) {
  const backend = await connectBackend({ members: [member] });
  prepare?.(backend);
  const { store } = await renderNavigator({ loggedIn: { backend }, actions: [setLoginResponse(recordLogin(member))] });
  const settled = () => waitFor(() => expect(store.getState().auth.isLoading).toBe(false));
  await waitFor(() => {
    expect(backend.requests(UserInfo)).toHaveLength(1);
    // The first question alone may be left hanging.
    expect(store.getState().auth.loadingCounter).toBeLessThanOrEqual(1);
  });
  // Lets a due sheet open and the dashboard's rows draw their last cards.
  await act(() => sleep(100));
  const queue = () => store.getState().modalQueue.modals;
  // The key of the entry whose turn it is, or undefined when no entry is visible, whether or not
  // its sheet is open.
  return { backend, store, settled, visibleKey: () => queue().find(entry => entry.visible)?.key };
}

it('shows four due sheets one at a time, in their order', async () => {
  const { backend, store, visibleKey } = await arrive(
    aMember({ agreementDue: true, securityQuestion: undefined, minorUpdateDue: true, trialNotice: 'start' }),
  );
  await onlySheet('agreement');
  await press(APPROVE);
  expect(backend.requests(UserAgreement)).toMatchObject([{ body: { agreementType: '4' } }]);

  await onlySheet('question');
  await press('Devam Et');
  expect(getCurrentScreen()).toBe('SecurityQuestionScreen');
  await waitFor(() => expect(screen.queryByText(/Güvenlik sorusu belirleyerek uygulama/)).not.toBeOnTheScreen());
  // Going back without having set a question opens the same sheet again, so its button can be
  // pressed a second time.
  await move(goBack);
  await press('Devam Et');
  // Moves the queue on while the question's screen is in front, so the return to the dashboard
  // finds the next sheet due.
  await move(() => store.dispatch(showNextModal('securityQuestion')));
  await move(goBack);

  await onlySheet('update');
  await press('Daha Sonra');
  expect(addressOpener.open).not.toHaveBeenCalled();

  await onlySheet('trialStart');
  await act(async () => fireEvent.press(screen.getByTestId('dashboard_text_infoButton')));
  expect(getCurrentScreen()).toBe('Discover');
  await waitFor(() => expect(visibleKey()).toBeUndefined());
  // The dashboard regained focus twice on the way, yet the start-up question was asked once.
  expect(backend.requests(UserInfo)).toHaveLength(1);
});

it('lets an open trial notice give way to a late agreement, and brings it back', async () => {
  let answer = () => {};
  // The trial notice comes with the dashboard's components and not with the user info, so it can
  // open while `UserInfo` hangs. `hang` returns the function that lets the reply through.
  await arrive(aMember({ agreementDue: true, trialNotice: 'start' }), backend => (answer = backend.hang(UserInfo)));
  await onlySheet('trialStart');

  answer();
  await onlySheet('agreement');
  await press(APPROVE);
  // The trial entry kept its place in the queue: it was set aside by the agreement, not finished.
  await onlySheet('trialStart');
});

// A number makes the request fail with that status; an object is sent as the reply. A refusal
// shows its own message, while the other rows, the empty paragraph included, share the general
// one.
it.each([
  ['fails', 500, 'Bilgiler şu anda görüntülenemiyor.'],
  ['is denied', 420, 'Bilgiler şu anda görüntülenemiyor.'],
  ['is refused', refused('E404', 'Sözleşme bulunamadı.'), 'Sözleşme bulunamadı.'],
  ['comes without a word', { ...accepted, agreementContent: '<p></p>' }, 'Bilgiler şu anda görüntülenemiyor.'],
])('says so when the text of an agreement %s, and approves it once it has come', async (_, reply, message) => {
  const { backend, settled } = await arrive(aMember({ agreementDue: true }), it =>
    typeof reply === 'number' ? it.fail(UserAgreement, reply) : it.answer(UserAgreement, reply),
  );
  await onlySheet('agreement');
  await screen.findByText(message);
  // Without a text to read there is no button to approve it.
  expect(screen.queryByText(APPROVE)).toBeNull();
  // Not each row need raise an alert, so one is answered only if it is there.
  if (getShownAlert()) act(() => answerAlert());
  backend.restore(UserAgreement);

  await press('Tekrar Dene');
  await settled();
  expect(backend.requests(UserAgreement)).toHaveLength(2);
  // Trying again reads the text a second time and must not count as an approval.
  expect(backend.requests(ApproveUserAgreement)).toEqual([]);

  await press(APPROVE);
  await waitFor(() => expect(shownSheets()).toEqual([]));
  expect(backend.world.members[0]?.agreementDue).toBe(false);
});

it('keeps the agreement when its approval is refused', async () => {
  const { backend, settled, visibleKey } = await arrive(aMember({ agreementDue: true }));
  backend.answer(ApproveUserAgreement, refused('E999', 'Onay alınamadı.'));
  await press(APPROVE);
  await settled();

  expect(backend.requests(ApproveUserAgreement)).toHaveLength(1);
  // The queue moves on only when the approval succeeds, so the agreement keeps its turn.
  expect(visibleKey()).toBe('agreement');
});

it('asks for no second approval when a link has covered the dashboard before the first was answered', async () => {
  const { backend, visibleKey } = await arrive(aMember({ agreementDue: true }));
  const answer = backend.hang(ApproveUserAgreement);
  await press(APPROVE);
  await move(() => navigate('Packages'));
  // Leaving the dashboard does not end the entry; the answer does, even though it arrives while
  // another page is in front.
  expect(visibleKey()).toBe('agreement');

  answer();
  await waitFor(() => expect(visibleKey()).toBeUndefined());
});

// A failed request ends the checks before anything is queued. A refused reply is no error to them:
// it brings no agreement, but the update flag comes from the login response and is still acted on.
it.each([
  ['queues nothing when the first question fails', (it: Backend) => it.fail(UserInfo), undefined],
  ['goes on when it is refused', (it: Backend) => it.answer(UserInfo, refused('E999', 'Hata')), 'minorUpdate'],
])('%s', async (_, spoil, expected) => {
  const { settled, visibleKey } = await arrive(aMember({ minorUpdateDue: true }), spoil);
  await settled();

  expect(visibleKey()).toBe(expected);
});

// The member has no update due, so the stored reminder alone must bring the sheet up. Pressing the
// button removes it, and the entry leaves the queue.
it('reminds of an update that an earlier login left, and opens the store', async () => {
  storageService.setItem(STORAGE_KEYS.MINOR_UPDATE_REMINDER, true);
  const { visibleKey } = await arrive(aMember());
  await press('Güncelle');

  expect(addressOpener.open).toHaveBeenCalledWith(config.STORE_URL_IOS);
  expect(storageService.getBooleanItem(STORAGE_KEYS.MINOR_UPDATE_REMINDER)).toBeUndefined();
  expect(visibleKey()).toBeUndefined();
});

it.each([
  ['a person', aMember, 0],
  ['a company', aCompanyMember, 1],
])('leads %s from the end of the free period to its packages', async (_, build, tabIndex) => {
  const { visibleKey } = await arrive(build({ trialNotice: 'end' }));
  await onlySheet('trialEnd');
  await act(async () => fireEvent.press(screen.getByTestId('dashboard_text_infoButton')));

  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Packages', params: { tabIndex } });
  await waitFor(() => expect(visibleKey()).toBeUndefined());
});

it('opens the page that the login interrupted, once', async () => {
  const backend = await connectBackend();
  const params = { tabIndex: 1 };
  const actions = [setRedirectScreen({ redirectScreenName: 'MyPackages', params })];
  const { store } = await renderNavigator({ actions });
  // The redirect is already stored, but nobody is logged in yet, so the dashboard stays in front.
  expect(getCurrentScreen()).toBe('Dashboard');

  await move(() => {
    logIn(store, backend);
    navigateAfterLogin();
  });
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'MyPackages', params }));

  await move(goBack);
  await waitFor(() => expect(store.getState().auth.isLoading).toBe(false));
  // Coming back focuses the dashboard again; if the redirect had not been cleared, `MyPackages`
  // would be on top once more.
  expect(openRoutes()).toEqual(['BottomNavigation']);
});
