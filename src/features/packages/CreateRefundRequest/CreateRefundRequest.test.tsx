/*
 * Follows a refund request through the real navigator to its three endings: created, refused, and
 * accepted without a refund number. Each test logs in a member who owns one package, opens the
 * screen and checks both the text shown and the routes left open.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { getCurrentScreen, navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted, refused } from '@backend/envelope';
import { aMember } from '@backend/world/members';
import { anOwnedPackage } from '@backend/world/packages';
import { connectBackend } from '@test/connectBackend';
import { pressText, reach } from '@test/memberSteps';
import { followUnknownEnding } from '@test/purchase';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';

jest.mock('@/navigation/routes', () =>
  jest
    .requireActual('@test/plainRoutes')
    .plainWhere((name: string) => !['CreateRefundRequest', 'GenericSuccess'].includes(name)),
);

const { PackagesRefund } = Endpoints.Payment;
const CONFIRM = 'İade Talebini Onayla';

async function openRefund() {
  const backend = await connectBackend({ members: [aMember({ packages: [anOwnedPackage('MINI')] })] });
  await renderNavigator({ loggedIn: { backend } });
  await move(() => navigate('CreateRefundRequest'));
  return backend;
}

it('creates one request for two presses, and leads on to the catalogue', async () => {
  const backend = await openRefund();
  const button = await screen.findByText(CONFIRM);
  // Both presses fall within one step, before the screen has had a chance to settle; the count
  // below then proves that one request went out.
  await move(() => [fireEvent.press(button), fireEvent.press(button)]);

  await screen.findByText('İade Talebi Oluşturuldu');
  expect(backend.requests(PackagesRefund)).toHaveLength(1);
  await pressText('Paketler');
  await reach('Packages');
  expect(openRoutes()).toEqual(['BottomNavigation', 'Packages']);
});

it('stays on a refusal, and says why', async () => {
  const backend = await openRefund();
  // The refusal carries a refund number on purpose: a number alone must not count as success.
  backend.answer(PackagesRefund, { ...refused('E402', 'İade yapılamaz.'), requestedRefundNo: '1' });
  await pressText(CONFIRM);

  await screen.findByText('İade yapılamaz.');
  expect(getCurrentScreen()).toBe('CreateRefundRequest');
});

it('asks for no second refund when the reply names none, but leads to the packages', async () => {
  const backend = await openRefund();
  // Accepted, but with no number, so the app can't tell whether a refund exists.
  backend.answer(PackagesRefund, accepted);
  await pressText(CONFIRM);

  await followUnknownEnding();
  expect(openRoutes()).toEqual(['BottomNavigation', 'MyPackages']);
});
