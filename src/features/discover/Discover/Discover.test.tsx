/*
 * Runs the Discover screen in a real navigator against a test backend, and checks where its cards
 * lead and what it requests. Most cases set the packages reply first, open the screen by link,
 * press the alert card and look at the route reached. Together they cover a guest, owners and
 * non-owners, a return to the screen and a failed read.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { goBack } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { aMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { renderNavigator, move } from '@test/renderNavigator';
import { settled } from '@test/settled';

const HEALTH = Endpoints.Discover.HealthService;
const PACKAGES = Endpoints.Payment.MyPackages;
const ALERT_CARD = 'discover_card_healthServiceCard_alertService';
/**
 * Matches just the start of the general description, which is what a guest or a member without a
 * text of their own sees.
 */
const GENERAL_TEXT = /^Limit ve harcamalarınız için uyarı oluşturun/;

/**
 * Product 12 always comes first, so the service is found only if the whole product list is
 * searched.
 */
const owning = (userType: string, productId: unknown) => ({
  ...accepted,
  packages: [{ userType, products: [{ productId: 12 }, { productId }] }],
});

it('asks nothing for a guest, whom the alert card leads to the product page', async () => {
  const backend = await connectBackend({ members: [aMember()] });
  await renderNavigator({ link: 'discover' });
  await pressText(GENERAL_TEXT);
  await reach('AlertServiceTutorial');
  expect([...backend.requests(HEALTH), ...backend.requests(PACKAGES)]).toEqual([]);
});

// Just the first row owns the service: the second has the wrong user type, and in the third the id
// is the string '15', which is not strictly equal to the number.
it.each([
  ['T', 15, 'AlertService'],
  ['Y', 15, 'AlertServiceTutorial'],
  ['T', '15', 'AlertServiceTutorial'],
])('leads the owner of a %s package with product %j to %s', async (userType, productId, route) => {
  const backend = await connectBackend({ members: [aMember()] });
  backend.answer(PACKAGES, owning(userType, productId));
  const { store } = await renderNavigator({ loggedIn: { backend }, link: 'discover' });
  await screen.findByText(GENERAL_TEXT);
  // The press must wait for the packages reply, since the card does nothing while that read is
  // still loading.
  await settled(store);
  await press(ALERT_CARD);
  await reach(route);
});

it('asks for both again at each return, and goes by the newest replies', async () => {
  const backend = await connectBackend({ members: [aMember()] });
  backend.answer(PACKAGES, owning('T', 15));
  const { store } = await renderNavigator({ loggedIn: { backend }, link: 'discover' });
  await screen.findByText(GENERAL_TEXT);
  await pressText('Tümünü Gör (4)');
  await reach('VeltoraAcademy');

  // The replies are changed while the other screen is open, so only a new request on return can
  // bring them in.
  backend.answer(PACKAGES, { ...accepted, packages: [] });
  backend.answer(HEALTH, { ...accepted, aciklama: 'Süreniz doldu.' });
  await move(goBack);
  await screen.findByText('Süreniz doldu.');
  await settled(store);
  await press(ALERT_CARD);
  await reach('AlertServiceTutorial');
  const body = { baslangicTarih: expect.stringMatching(/^\d{8}$/) };
  // One request from the first visit and one from the return, each with a start date of eight
  // digits.
  expect(backend.requests(HEALTH)).toMatchObject([{ body }, { body }]);
});

it('says that the packages could not be read, and sends nobody to buy what they may own', async () => {
  const backend = await connectBackend({ members: [aMember()] });
  backend.fail(PACKAGES, 500);
  const { store } = await renderNavigator({ loggedIn: { backend }, link: 'discover' });
  await screen.findByText('Bilgiler şu anda görüntülenemiyor.');

  backend.answer(PACKAGES, owning('T', 15));
  // With no package list to go by, this press repeats the read instead of navigating. The second
  // press, after the retry has succeeded, opens the service.
  await press(ALERT_CARD);
  await waitFor(() => expect(screen.queryByText('Tekrar Dene')).toBeNull());
  await settled(store);
  await press(ALERT_CARD);
  await reach('AlertService');
});

it("opens a calculator with the cell's kind chosen", async () => {
  const { store } = await renderNavigator({ link: 'discover' });
  await pressText('Kredi Hesapla');
  await reach('CreditCalculator');
  // Checks the store as well as the route, because the screen alone does not tell which kind was
  // chosen.
  expect(store.getState().calculationTools.calculationToolType).toBe('KREDI_HESAPLAMA');
});
