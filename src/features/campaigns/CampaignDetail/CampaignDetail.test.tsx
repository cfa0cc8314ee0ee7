/*
 * Runs the campaign list and detail screens inside the real navigator, from a link or a press to
 * the screen that it leads to. Each test provides its content before it renders, and connects a
 * backend where someone is logged in.
 */
import { screen } from '@testing-library/react-native';

import { provideBuiltInContent } from '@/services/content/currentContent';
import { contentWith, SERVED_CONTENT } from '@backend/world/content';
import { aCompanyMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { pressText, reach } from '@test/memberSteps';
import { openLink, renderNavigator } from '@test/renderNavigator';

// One campaign for each type, with the button's text and the route it must reach.
it.each([
  ['compass', 'Ürünü İncele', 'Operations'],
  ['specialoffers', 'Paketi İncele', 'Packages'],
  ['welcome', 'Anasayfaya Git', 'Dashboard'],
])('leads a member from the campaign %s by "%s" to %s', async (slug, label, route) => {
  provideBuiltInContent(SERVED_CONTENT);
  await renderNavigator({ loggedIn: { backend: await connectBackend() }, link: `campaign-detail/${slug}` });
  await pressText(label);
  await reach(route);
});

it('lists an ended campaign without opening it, though a link does, and leads a guest to the login', async () => {
  // A date long past makes the campaign ended, whenever the test runs.
  provideBuiltInContent(contentWith({ 'campaigns.1.welcome': { dateTr: '31 Mart 2020' } }));
  await renderNavigator({ link: 'campaigns' });
  expect(await screen.findByTestId('campaigns_card_welcome')).toBeDisabled();

  await openLink('campaign-detail/welcome');
  await screen.findByText('ilk 3 gününde');
  await pressText('Koşullar');
  await screen.findByText('Kampanyadan her üye bir kez yararlanabilir.');
  // The conditions take the place of the content, and are not added below it.
  expect(screen.queryByText('ilk 3 gününde')).toBeNull();
  await pressText('Giriş Yap');
  await reach('Login');
});

it('opens the campaign that was pressed, though the key of another ends alike, and by a link the first', async () => {
  // Both keys end in "gift", so the two campaigns have the same slug and differ by index.
  const orderedItems = ['Bir', 'İki'].map((tr, index) => ({
    [`campaigns.${index}.gift`]: { tr, detailTr: `${tr}. hediye` },
  }));
  provideBuiltInContent({ ...SERVED_CONTENT, campaigns: { orderedItems } });
  await renderNavigator({ link: 'campaigns' });
  await pressText('İki');
  await screen.findByText('İki. hediye');

  // The link carries no index, so the first of the two is expected, although the second was opened
  // before.
  await openLink('campaign-detail/gift');
  await screen.findByText('Bir. hediye');
});

it("keeps the way back when a company follows the link of a person's campaign", async () => {
  const backend = await connectBackend({ members: [aCompanyMember()] });
  await renderNavigator({ loggedIn: { backend }, link: 'campaign-detail/welcome' });
  await screen.findByText('Bu kampanya bulunamadı.');
  // The message that nothing was found must not cost the member the back button.
  expect(screen.getByTestId('campaign_detail_btn_back')).toBeVisible();
});
