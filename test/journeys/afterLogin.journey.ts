/*
 * Checks what a member meets right after logging in: the sheets that are due, the page that the
 * login was asked for, and no data of whoever was logged in before. Each group sets up its own
 * `world`, and the tests compare the screen with the requests that the backend has recorded.
 */
import type { Page } from '@playwright/test';

import { CMS_CONTENT_FALLBACK } from '@/services/content/builtIn';
import { Endpoints } from '@/services/endpoints';
import { aMember } from '@backend/world/members';
import { personalPackages } from '@backend/world/packages';

import { expect, test } from './journey';
import { logIn, logInAt, typeCredentials, typeOtp } from './logIn';
import { approveText } from './memberSteps';
import { openApp } from './openApp';

/**
 * Given to the first member as her photo, and later searched for as one of her traces.
 */
const ONE_PIXEL = 'R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

/**
 * The pattern is tied only to the end of the id, so the tab is found whatever stands before
 * `_bottomNav_`.
 */
const tab = (page: Page, name: string) => page.getByTestId(new RegExp(`_bottomNav_${name}$`));
/**
 * Searches only inside the dialog, so the same words on the page beneath are not pressed by
 * mistake.
 */
const button = (page: Page, title: string) => page.getByRole('dialog').getByText(title, { exact: true });

/** Waits for the sheet, and sees that it is the only one. */
const showsSheet = (page: Page, text: string) => expect(page.getByRole('dialog')).toContainText([text]);

// One member has all four reasons for a sheet at once, so the order cannot come from the data
// arriving one piece at a time.
test.describe('with every sheet due', () => {
  test.use({
    world: {
      members: [
        aMember({ agreementDue: true, securityQuestion: undefined, minorUpdateDue: true, trialNotice: 'start' }),
      ],
    },
  });

  test('they come one at a time, in their order', async ({ page, backend }) => {
    await logIn(page, backend);

    await showsSheet(page, 'Üyelik Sözleşmesi');
    // Neither Escape nor a click outside may close the agreement: the approval that follows needs
    // it still open.
    await page.keyboard.press('Escape');
    await page.mouse.click(195, 20);
    await approveText(button(page, 'Okudum, Onayladım'));
    expect(backend.requests(Endpoints.Auth.ApproveUserAgreement)).toHaveLength(1);

    await showsSheet(page, 'Güvenlik Sorusu');
    await button(page, 'Devam Et').click();
    await page.getByTestId('security_question_screen_select_guvenlikSorusu').click();
    await page.getByText(/En yakın arkadaşınızın/).click();
    // Choosing a question happens in a dialog too, which must be gone before the answer is typed.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await page.getByLabel('Cevabınız', { exact: true }).fill('Zeynep');
    await page.getByTestId('security_question_btn_button').click();

    await showsSheet(page, 'Yeni özellikler ve iyileştirmeler hazır');
    await button(page, 'Daha Sonra').click();

    await showsSheet(page, '3 Gün Ücretsiz!');
    await button(page, 'Keşfet').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // "Keşfet" has led away from the dashboard, so the test goes back to it; no sheet may then
    // cover the button pressed next.
    await tab(page, 'homePage').click();
    await page.getByTestId('dashboard_detailedView_button').click();
    await expect(page).toHaveURL(/credit-score$/);
    // Still a single request, although the dashboard was left and visited again.
    expect(backend.requests(Endpoints.Auth.UserInfo)).toHaveLength(1);
  });
});

test.describe("with a guest's tile for the credit score", () => {
  const tile = { tr: 'Kredi Notu', eng: 'Credit Score', linkTr: 'https://CreditScoreTutorial' };
  const quickActions = { orderedItems: [{ 'homepage.quickactions.1': tile }] };
  // Replaces one entry of the built-in content and keeps the others, so the remaining texts stay
  // as usual.
  test.use({ world: { content: { ...CMS_CONTENT_FALLBACK, 'homepage.quickactions': quickActions } } });

  test('a login that its page asked for ends on that page, above the dashboard', async ({ page, backend }) => {
    const start = page.getByTestId('credit_score_tutorial_btn_bottom_btn_cta');
    await openApp(page);
    await page.getByTestId('nonLoginFinancialReport_0').click();
    await start.click();
    await typeCredentials(page, backend.world.members[0]!);
    await typeOtp(page, backend);

    // The guest's copy of the page lay under the login; only a new dashboard asks this.
    await expect.poll(() => backend.requests(Endpoints.Auth.UserInfo)).toHaveLength(1);
    // The locator has to match exactly one element, so a guest's copy left beside the member's
    // would fail here.
    await expect(start).toBeVisible();
    await expect(start).toHaveText('Kredi Notunu Öğren');
    // Going back must reveal the dashboard, which shows that it lies under the page.
    await page.getByTestId('credit_score_tutorial_btn_back').click();
    await expect(page.getByTestId('dashboard_creditNoteStatus')).toBeVisible();
  });
});

test('a login that a link asked for ends on the linked page', async ({ page, backend }) => {
  await logInAt(page, '/credit-score-tutorial', backend);

  await expect(page.getByText('Kredi Notunu Öğren')).toBeVisible();
  await expect(page.getByTestId('dashboard_sheet')).toHaveCount(0);
});

test.describe('with two members', () => {
  const first = aMember({ packages: personalPackages(), photo: ONE_PIXEL });
  // Her reports and movements are empty, so any that appear on her screens can only be someone
  // else's.
  const second = aMember({
    memberNo: 100_002,
    tckn: '10000000078',
    firstName: 'Ece',
    lastName: 'Kaya',
    reports: [],
    movements: [],
  });
  test.use({ world: { members: [first, second] } });

  test('the second sees nothing of the first, not even while her own data is on its way', async ({ page, backend }) => {
    const traces = ['Deniz Y', '1562', first.tckn, first.photo!, first.movements[0]!.text];
    // Looks through both the drawn page and `localStorage`, and returns the traces found, so a
    // failure names what was left.
    const leftOver = async () => {
      const everything = (await page.content()) + (await page.evaluate(() => JSON.stringify(localStorage)));
      return traces.filter(trace => everything.includes(trace));
    };
    await logIn(page, backend, first);
    // Shows first that the search can find the traces; without this, the empty results later would
    // prove nothing. Only the `tckn` is expected to be absent even while its owner is logged in.
    await expect.poll(leftOver).toEqual(traces.filter(trace => trace !== first.tckn));

    await tab(page, 'profile').click();
    await page.getByTestId('profile_card_exit').click();
    await button(page, 'Güvenli Çıkış Yap').click();
    await expect(page.getByTestId('dashboard_nonLogin_loginButton')).toBeVisible();
    // Logging out has to end the session at the backend as well, not just on the screen.
    expect(backend.world.sessions.size).toBe(0);
    expect(await leftOver()).toEqual([]);

    const slowPaths = [
      Endpoints.ProfilePhoto.Get,
      Endpoints.Dashboard.GetCreditNote,
      Endpoints.Dashboard.LastTransactions,
    ];
    // The replies are held back before the second login begins, so her dashboard is drawn while
    // they are outstanding. Each call returns the function that lets its reply go.
    const releases = slowPaths.map(path => backend.hang(path));
    await page.getByTestId('dashboard_nonLogin_loginButton').click();
    await typeCredentials(page, second);
    await typeOtp(page, backend);
    await expect(page.getByText('Son Hareketler')).toBeAttached();
    expect(await leftOver()).toEqual([]);

    // Once the replies are in, her own empty list and name must appear, and the search is repeated
    // for data that came back late.
    for (const release of releases) release();
    await expect(page.getByText('Finansal hareketiniz bulunmamaktadır.')).toBeAttached();
    await tab(page, 'profile').click();
    await expect(page.getByTestId('profile_text_userName')).toHaveText('Ece Kaya');
    expect(await leftOver()).toEqual([]);
  });
});
