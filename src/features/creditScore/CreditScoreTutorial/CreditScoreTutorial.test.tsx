/*
 * Checks where the tutorial's main button leads a guest, a company and an ordinary member.
 * pressMainButton logs a member in and presses it, and reaches then waits for a navigation with
 * exactly the given name and parameters. The two possible goals are kept as pairs that are spread
 * into reaches.
 */
import { screen, waitFor } from '@testing-library/react-native';

import * as navigationService from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { pressText } from '@test/memberSteps';
import { renderScreen } from '@test/renderScreen';

import { CreditScoreTutorial } from './CreditScoreTutorial';

/**
 * The request that asks whether a report was already made today.
 */
const CHECK = Endpoints.Report.SameDayControlRequest;
const FOR_MYSELF = [
  'CreditScorePaymentMethod',
  { screenVariant: 'veltoraCreditScore', routeAuthKey: 'kendim' },
] as const;
const FOR_ANOTHER = ['PurchaseForSomeoneElse', { screenVariant: 'veltoraCreditScore', routeAuthKey: 'diger' }] as const;

const navigate = jest.spyOn(navigationService, 'navigate');

async function pressMainButton(member: Member) {
  const backend = await connectBackend({ members: [member] });
  renderScreen(<CreditScoreTutorial />, { loggedIn: { backend } });
  await pressText('Kredi Notunu Öğren');
  return { backend };
}

const reaches = (name: string, params: object) => waitFor(() => expect(navigate).toHaveBeenCalledWith(name, params));

// reaches is content with any call, so one left over from an earlier test would let the next pass
// wrongly.
beforeEach(() => navigate.mockClear());

it('has a guest log in first, and come back', async () => {
  const afterLogin = jest.spyOn(navigationService, 'handleIsAuthNavigation');
  renderScreen(<CreditScoreTutorial />);
  await pressText('Giriş Yap');
  expect(afterLogin).toHaveBeenCalledWith('CreditScoreTutorial');
});

// No choice is pressed in between: a company never gets to pick itself.
it('asks a company for the other person at once', async () => {
  await pressMainButton(aCompanyMember());
  await reaches(...FOR_ANOTHER);
});

it('lets a member buy for another person without a check', async () => {
  const { backend } = await pressMainButton(aMember());
  await pressText('Diğer Kişi Adına');
  await reaches(...FOR_ANOTHER);
  expect(backend.requests(CHECK)).toEqual([]);
});

it('goes on to the payment when the check for a report of today fails', async () => {
  const { backend } = await pressMainButton(aMember());
  // Set after the main button and still in time, because the check goes out only when the member
  // chooses to buy for themselves.
  backend.fail(CHECK);
  await pressText('Kendi Adıma');
  await reaches(...FOR_MYSELF);
});

it('lets a member who was warned buy again without a second check', async () => {
  const { backend } = await pressMainButton(aMember());
  backend.answer(CHECK, { reportGeneratedToday: true });
  await pressText('Kendi Adıma');
  await screen.findByText(/^Bugün içinde Veltora Kredi Notu almıştınız/);
  await pressText('Yeni Rapor Al');

  await reaches(...FOR_MYSELF);
  // One entry proves that the press after the warning sent no second check.
  expect(backend.requests(CHECK).map(({ body }) => body?.productId)).toEqual([9]);
});
