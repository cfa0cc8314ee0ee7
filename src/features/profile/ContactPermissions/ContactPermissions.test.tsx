/*
 * Checks that consents which could not be read are never sent back, and that leaving with an
 * unsaved change asks first. Both tests open the screen through the real navigator and look at
 * what reached the backend.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { onToast } from '@/components/Toast/showToast';
import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted, refused } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { move, renderNavigator } from '@test/renderNavigator';

jest.mock('@/features/dashboard/Dashboard/Dashboard', () => ({ Dashboard: () => null }));

const PREFS = Endpoints.Account.CommunicationPrefs;
const BACK = 'contact_permissions_btn_back';

async function open(backend: Backend) {
  await renderNavigator({ loggedIn: { backend } });
  await move(() => navigate('ContactPermissions'));
}

// The second reply leaves out `ePosta`. An incomplete set must count as unread, just like a failed
// request.
it.each([
  ['fail', {}, 500],
  ['come without one of them', { ...accepted, sms: true, telefon: true }, 200],
])('sends nothing when the consents %s', async (_, reply, status) => {
  const backend = await connectBackend();
  backend.answer(PREFS, reply, { status });
  await open(backend);
  await screen.findByText('Tekrar Dene');
  expect(screen.queryByTestId('sms_switch_0')).toBeNull();

  backend.restore(PREFS);
  // Without consents the save button reads them again. The two POSTs are the first read and this
  // one, so nothing was saved.
  await pressText('Kaydet');
  expect(await screen.findByTestId('sms_switch_0')).toBeChecked();
  expect(backend.requests(PREFS).map(({ method }) => method)).toEqual(['POST', 'POST']);
});

it('asks before leaving for as long as a change is not saved', async () => {
  const toast = jest.fn();
  const stop = onToast(toast);
  const backend = await connectBackend();
  await open(backend);
  await press('telefon_switch_2');

  // Waits for the toast and then for the sheet to close, since the next step presses back again.
  async function saveFromSheet(type: string, text1: string) {
    await press(BACK);
    await press('contact_permissions_text_infoButton');
    await waitFor(() => expect(toast).toHaveBeenLastCalledWith({ type, text1 }));
    await waitFor(() => expect(screen.queryByText('Emin misiniz?')).not.toBeOnTheScreen());
  }

  // A refused save leaves the change unsaved, so the second round must find the sheet once more.
  backend.answer(PREFS, refused('E100', 'Kaydedilemedi'));
  await saveFromSheet('error', 'Kaydedilemedi');
  backend.restore(PREFS);
  await saveFromSheet('success', 'İşleminiz Tamamlandı');
  stop();
  expect(backend.world.members[0]?.consents).toEqual({ sms: true, ePosta: true, telefon: true });

  // With the change saved, back leads straight to the dashboard without asking.
  await press(BACK);
  await reach('Dashboard');
});
