/*
 * Tests the Profile screen for guests, members and owners of a bound device, together with the
 * read that keeps the photo up to date. Each case sets up the store and a test backend where it
 * needs one, presses its way through the screen and then looks at navigation, requests or the
 * store. Navigation is replaced by a mock, so a press is judged by the target it asks for.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { onToast } from '@/components/Toast/showToast';
import { setOwnerData, setSdkData } from '@/features/auth/secureSdkSection';
import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { LoginType, setMemberType, setProfilePhoto } from '@/store/authSection';
import { accepted, refused } from '@backend/envelope';
import { aCompanyMember, aMember } from '@backend/world/members';
import { bindDevice } from '@test/bindDevice';
import { connectBackend } from '@test/connectBackend';
import { press, pressText } from '@test/memberSteps';
import { renderController, renderScreen } from '@test/renderScreen';

import { useProfilePhoto } from '../useProfilePhoto';
import { Profile } from './Profile';

// Keeps the real module apart from navigate, as other code may need the rest of it.
jest.mock('@/navigation/navigationService', () => ({
  ...jest.requireActual<object>('@/navigation/navigationService'),
  navigate: jest.fn(),
}));
// The mock is shared by all cases, so calls left from one would upset the next, above all the
// check that navigate was not called.
beforeEach(() => jest.mocked(navigate).mockClear());

/**
 * Gives the IDs in the order on the screen, so comparing the lists checks the order as well as the
 * presence of the rows.
 */
const rows = () => screen.getAllByTestId(/_card_/).map(row => row.props.testID);

/**
 * The rows that guests and members both get.
 */
const OPEN_ROWS = ['help_contact_us_card_help-contactus', 'about_app_card_about-app'];

it('offers a guest the ways in and three rows, whatever kind of member was here last', async () => {
  // Leaves a company member type in the store without a login; the guest's menu must not take it
  // into account.
  renderScreen(<Profile />, { actions: [setMemberType(LoginType.Commercial)] });
  expect(rows()).toEqual(['profile_card_packages', ...OPEN_ROWS]);
  expect(screen.getByTestId('profile_text_hello')).toHaveTextContent('Merhaba');

  await press('profile_btn_toRegister');
  expect(navigate).toHaveBeenLastCalledWith('Register');
});

// The two kinds of member differ in the first row and its target; the rows after it are the same.
it.each([
  [aMember(), 'profile_card_personal-info', 'PersonalInfo'],
  [aCompanyMember(), 'commercial_info_card_commercial-info', 'CommercialInfo'],
])("greets a member and begins the menu with their kind's row (%#)", async (member, firstRow, target) => {
  const backend = await connectBackend({ members: [member] });
  renderScreen(<Profile />, { loggedIn: { backend } });
  expect(screen.getByTestId('profile_btn_profilePhoto')).toBeEnabled();
  expect(screen.getByTestId('profile_container_profileInfoContainer')).toHaveTextContent(/Merhaba,Deniz Yılmaz/);
  // The exit row comes last and is missing from the guest's list above.
  expect(rows()).toEqual([
    firstRow,
    'profile_card_security',
    'settings_card_settings',
    'my_packages_card_myPackages',
    'documents_and_contracts_card_document-agreement',
    ...OPEN_ROWS,
    'profile_card_exit',
  ]);

  await press(firstRow);
  expect(navigate).toHaveBeenLastCalledWith(target);
});

it('logs out only when confirmed, and then even if the server fails', async () => {
  const backend = await connectBackend();
  // The request will fail, yet the login button must appear, which shows that the session ends on
  // the device regardless.
  backend.fail(Endpoints.Auth.Logout);
  const { store } = renderScreen(<Profile />, { loggedIn: { backend } });
  // Read before logging out, to be compared with the header of the logout request later.
  const { token } = store.getState().auth;

  await press('profile_card_exit');
  await pressText('Vazgeç');
  // Cancelling must not have sent anything.
  expect(backend.requests(Endpoints.Auth.Logout)).toEqual([]);

  await press('profile_card_exit');
  await pressText('Güvenli Çıkış Yap');
  await screen.findByTestId('profile_btn_toLogin');
  // Exactly one request is expected, still carrying the token of the session that it ends.
  expect(backend.requests(Endpoints.Auth.Logout)).toMatchObject([{ headers: { authorization: token } }]);
});

it("forgets the device's owner before somebody signs up on it, or tells why not", async () => {
  const toast = jest.fn();
  const stop = onToast(toast);
  const backend = await connectBackend({ sealActive: true });
  // Binding takes place in a store of its own; the resulting owner is then put into the store of
  // the rendered screen, where nobody is logged in.
  const { deviceOwner } = (await bindDevice(backend)).getState().secureSdk;
  const { store } = renderScreen(<Profile />, {
    actions: [setSdkData({ sdkEnabled: true }), setOwnerData(deviceOwner)],
  });

  await press('profile_btn_toRegister');
  await screen.findByText('Bilgileriniz Silinecek');

  // The first attempt is refused: the reason appears as a toast, and the member stays on the page.
  backend.answer(Endpoints.SecureSdkAuth.DeleteAllDevices, refused('E100', 'Silinemedi'));
  await pressText('Devam Et');
  await waitFor(() => expect(toast).toHaveBeenCalledWith({ type: 'error', text1: 'Silinemedi' }));
  expect(navigate).not.toHaveBeenCalled();
  stop();

  // With the refusal lifted, the same steps lead to registration, and the owner is gone from the
  // store.
  backend.restore(Endpoints.SecureSdkAuth.DeleteAllDevices);
  await press('profile_btn_toRegister');
  await pressText('Devam Et');
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('Register'));
  expect(store.getState().secureSdk.deviceOwner.ownerId).toBeFalsy();
});

it('logs out after three seconds when the server stays silent', async () => {
  const backend = await connectBackend();
  // An unanswered request differs from a failed one, as no error arrives to move the logout on.
  // The wait has to end by itself.
  backend.hang(Endpoints.Auth.Logout);
  const { store } = renderScreen(<Profile />, { loggedIn: { backend } });
  await press('profile_card_exit');
  await pressText('Güvenli Çıkış Yap');
  await screen.findByTestId('profile_btn_toLogin');
  // The abandoned request must not leave the loading state switched on.
  expect(store.getState().auth.isLoading).toBe(false);
});

// An accepted reply without a photo means there is none, so the stored one is cleared. A refusal
// or an empty body says nothing about the photo, so "b2xk" stays.
it.each([
  ['a photo', { ...accepted, profilResmi: 'bmV3' }, 'bmV3'],
  ['none', accepted, undefined],
  ['a refusal', refused('E100', 'Olmadı'), 'b2xk'],
  ['an empty body', {}, 'b2xk'],
])('follows the server only when it says which photo there is: %s', async (_reply, reply, photo) => {
  const backend = await connectBackend();
  backend.answer(Endpoints.ProfilePhoto.Get, reply);
  const { store, result } = renderController(useProfilePhoto, {
    loggedIn: { backend },
    actions: [setProfilePhoto('b2xk')],
  });
  // Waits for the read to settle; two of the cases expect the starting value, and would pass too
  // early without this.
  await waitFor(() => expect(result.current.kind).not.toBe('loading'));
  expect(store.getState().auth.profilePhoto).toBe(photo);
});
