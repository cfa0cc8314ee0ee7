/*
 * Checks that the app can be used by keyboard, at high zoom, in low windows and with a phone's
 * keyboard open. The long test goes from the guest's dashboard through the login to a bought
 * score, reaching controls by Tab and looking for accessibility barriers at several steps on the
 * way. The shorter ones set the window's size or open a page, and check that what matters stays
 * readable, filled in or within reach.
 */
import type { Locator, Page } from '@playwright/test';

import { TEST_CARDS } from '@backend/world/cards';

import { barriersOf } from './barriers';
import { expect, test } from './journey';
import { logInAndSettle, typeOtp } from './logIn';
import { approveText } from './memberSteps';
import { openApp } from './openApp';
import { BOUGHT, openPaymentStep } from './purchaseSteps';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Answers at once, without waiting, so the loop in `tabTo` can ask before each press.
 */
const hasFocus = async (control: Locator) => (await control.and(control.page().locator(':focus')).count()) > 0;

/**
 * Presses Tab up to 30 times, and not at all if the control already has focus. A control out of
 * the keyboard's reach fails at the focus check after the loop.
 */
async function tabTo(control: Locator) {
  // A disabled button takes no focus, so Tab would run past it before it is ready.
  await expect(control).toBeEnabled();
  await expect(control.page().getByTestId('loading-overlay')).toBeHidden();
  for (let presses = 0; presses < 30 && !(await hasFocus(control)); presses++) {
    await control.page().keyboard.press('Tab');
  }
  await expect(control).toBeFocused();
  await expect(control).toBeInViewport();
}

/**
 * Checkboxes and radios are given Space instead of Enter. `approveText` receives this function
 * too, so the agreements are approved by keyboard as well.
 */
async function pressByKeys(control: Locator, key = 'Enter') {
  await tabTo(control);
  await control.page().keyboard.press(key);
}

// Zooming a window of 1280 × 1024 to 400 % leaves 320 × 256 CSS pixels, so the second size stands
// for that zoom.
for (const [zoom, window] of Object.entries({
  '100 %': { width: 390, height: 812 },
  '400 %': { width: 320, height: 256 },
}))
  test(`at ${zoom} a member logs in and buys the score by keyboard alone, told by a screen reader`, async ({
    page,
    backend,
  }) => {
    test.slow();
    await page.setViewportSize(window);
    const { tckn, password } = backend.world.members[0]!;
    const expectNoBarriers = async () => expect(await barriersOf(page)).toEqual([]);
    await openApp(page);
    await expect(page).toHaveTitle('Ana Sayfa | Veltora');
    await expectNoBarriers();
    await pressByKeys(button(page, 'Giriş Yap'));

    await expect(page.getByRole('heading', { name: 'Giriş Yap' })).toBeFocused();
    await expect(page).toHaveTitle('Giriş Yap | Veltora');
    await tabTo(page.getByRole('tab', { name: 'Bireysel' }));
    await page.keyboard.press('ArrowRight');
    await expect(page.getByRole('tab', { name: 'Ticari' })).toBeFocused();

    await pressByKeys(button(page, 'Giriş Yap'));
    const identity = page.getByRole('textbox', { name: 'T.C. Kimlik Numarası' });
    await expect(identity).toBeFocused();
    await expect(identity).toHaveAttribute('aria-invalid', 'true');
    await expect(identity).toHaveAccessibleDescription(/\w/);
    await expectNoBarriers();
    // Types into whatever has focus, which the empty submission has moved to the identity field.
    await page.keyboard.type(tckn);
    await tabTo(page.getByLabel('Şifre', { exact: true }));
    await page.keyboard.type(password);
    await typeOtp(page, backend);

    await expect(page.getByTestId('dashboard_creditNoteStatus')).toHaveText('1562');
    await expectNoBarriers();
    await pressByKeys(button(page, 'Kredi Notu Sorgula'));
    await pressByKeys(page.getByRole('dialog', { name: /\w/ }).getByRole('button', { name: 'Kendi Adıma' }));
    await pressByKeys(page.getByRole('radio', { name: /Bakiyenden Öde/ }), 'Space');
    await expectNoBarriers();
    await pressByKeys(button(page, 'Devam Et'));

    await expect(page.getByText('İşlem Tarihi')).toBeVisible();
    await expectNoBarriers();
    const approve = button(page, 'Okudum, onaylıyorum');
    // `all` does not wait but takes the boxes present now, so the wait for the page's text above
    // has to come first.
    for (const box of await page.getByRole('checkbox').all()) {
      await pressByKeys(box, 'Space');
      await approveText(approve, pressByKeys);
    }
    await pressByKeys(button(page, 'Onayla'));
    await expect(page.getByRole('heading', { name: BOUGHT })).toBeFocused();
    await expectNoBarriers();
  });

test("a phone browser's keyboard makes nothing smaller, and covers no focused field", async ({ page, backend }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openPaymentStep(page, backend);
  await page.getByRole('radio', { name: /Kredi Kartı/ }).click();
  const field = page.getByLabel('Kart Numarası');
  await field.fill(TEST_CARDS.ordinary.slice(0, 4));
  const { height } = (await field.boundingBox())!;

  // The window loses 300 of its 640 pixels in height, as if the keyboard had opened over the
  // page's foot.
  await page.setViewportSize({ width: 360, height: 340 });

  await expect(field).toBeInViewport({ ratio: 1 });
  expect((await field.boundingBox())!.height).toBeCloseTo(height);
});

test('whoever zooms in while typing loses nothing', async ({ page, backend }) => {
  await openPaymentStep(page, backend);
  await page.getByRole('radio', { name: /Kredi Kartı/ }).click();
  const name = page.getByLabel('Kart Üzerindeki İsim');
  await name.fill('Deniz Yılmaz');
  await page.setViewportSize({ width: 320, height: 256 });
  // Waits until the layout for the small window is there; a value checked before that would prove
  // nothing.
  await expect(page.getByRole('heading', { name: 'Kredi Notu Al' })).toHaveCSS('font-size', '18px');
  await expect(name).toHaveValue('Deniz Yılmaz');
});

test('in a low window the shortcuts are scrolled to', async ({ page, backend }) => {
  await page.setViewportSize({ width: 720, height: 450 });
  await logInAndSettle(page, backend);
  // The wheel acts where the pointer is, so the pointer is first put over the score.
  await page.getByTestId('dashboard_creditNoteStatus').hover();
  await page.mouse.wheel(0, 500);
  await expect(button(page, 'Kredi Notu Sorgula')).toBeInViewport({ ratio: 1 });
});

test('at 400 % the raised sheet gives way to whatever the keyboard reaches under it', async ({ page, backend }) => {
  await page.setViewportSize({ width: 320, height: 256 });
  await logInAndSettle(page, backend);
  const handle = button(page, 'Daha fazlasını göster');
  await handle.press('Tab');
  await expect(handle).toHaveAttribute('aria-expanded', 'true');
  await button(page, 'Profil').focus();
  // A trial click presses nothing, but it fails while something else covers the button.
  await button(page, 'Profil').click({ trial: true });
});

test('an answer that unfolds at the foot of the page is scrolled to', async ({ page }) => {
  await openApp(page, '/faq');
  await button(page, 'Faturama ve sözleşmelerime nasıl ulaşırım?').click();
  await expect(page.getByText(/^Faturalarınız e-posta adresinize gönderilir/)).toBeInViewport({ ratio: 1 });
});
