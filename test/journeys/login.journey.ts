import type { Page } from '@playwright/test';

import { Endpoints } from '@/services/endpoints';
import { refused } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { WRONG_PASSWORDS_FOR } from '@backend/world/credentials';
import { aCompanyMember, aMember } from '@backend/world/members';

import { expect, test } from './journey';
import { loginField, logIn, otpBox, typeCredentials, typeOtp } from './logIn';
import { openApp } from './openApp';

const { Auth } = Endpoints;

test.use({ world: { members: [aMember(), aCompanyMember()], sealActive: false } });

/** Everything that the page shows, keeps or has in its address, but for what React holds as a field's value. */
const traces = (page: Page) =>
  page.evaluate(() =>
    JSON.stringify([
      document.body.innerHTML.replace(/ value="[^"]*"/g, ''),
      location.href,
      history.state,
      Object.entries(localStorage),
      Object.entries(sessionStorage),
    ]),
  );

test('a company logs in by password and SMS code, and its secrets are left nowhere', async ({ page, backend }) => {
  const member = aCompanyMember();
  const seen: string[] = [];
  page.on('console', message => seen.push(message.text()));

  await openApp(page, '/login');
  await typeCredentials(page, { ...member, password: '246813' });
  await expect(page.getByText('Lütfen tüm bilgilerinizi kontrol ederek tekrar deneyin.')).toBeVisible();
  await expect(loginField(page, 'password')).toBeFocused();
  await page.keyboard.type(member.password);
  await expect(otpBox(page, 0)).toBeFocused();
  seen.push(await traces(page));
  await typeOtp(page, backend);
  await expect(otpBox(page, 0)).toBeHidden();
  seen.push(await traces(page));

  expect(backend.requests(Auth.VerifyOtp)).toHaveLength(1);
  const secrets = [member.tckn, member.company?.vkn, member.password, ...backend.world.sessions.keys()];
  expect(secrets.filter(secret => seen.join().includes(String(secret)))).toEqual([]);
});

test('a refused SMS code is typed anew by keys, after a press, and by paste', async ({ page, backend }) => {
  const submit = page.getByRole('button', { name: 'Devam Et' });
  // Only the middle differs, so that most digits are typed over their like.
  const codeWith = (digit: string) => `95${digit}646`;
  const sentCodes = () => backend.requests(Auth.VerifyOtp).map(({ body }) => body?.otpDegeri);
  const waitForRefusal = async (count: number) => {
    await expect.poll(sentCodes).toHaveLength(count);
    await expect(otpBox(page, 0)).toBeFocused();
  };

  await openApp(page, '/login');
  await typeCredentials(page, aMember());
  await expect(otpBox(page, 0)).toBeFocused();
  backend.world.otps[0]!.code = codeWith('0');
  await page.keyboard.type(codeWith('1'));
  await waitForRefusal(1);

  await page.keyboard.type(codeWith('2'));
  await submit.click();
  await waitForRefusal(2);

  await otpBox(page, 0).click();
  await page.keyboard.type(`${codeWith('3').slice(0, 3)}7`);
  await page.keyboard.press('Backspace');
  await page.keyboard.type('646');
  await submit.click();
  await waitForRefusal(3);

  await page.keyboard.insertText(codeWith('0'));
  await submit.click();
  await expect(otpBox(page, 0)).toBeHidden();
  expect(sentCodes()).toEqual(['1', '2', '3', '0'].map(codeWith));
});

test('the countdown catches up after the background, and a new code can be asked for', async ({ page, backend }) => {
  const showPage = (state: DocumentVisibilityState) =>
    page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  const resend = page.getByText('Yeni SMS Kodu İste');

  await page.clock.install();
  await openApp(page, '/login');
  await typeCredentials(page, aMember());
  await expect(page.getByRole('timer')).toHaveText(/^0(3:00|2:5\d)$/);
  await showPage('hidden');
  await page.clock.setSystemTime(Date.now() + 200_000);
  await showPage('visible');
  await expect(page.getByRole('timer')).toHaveText('00:00');

  backend.answer(Auth.SendOtp, refused('E746', 'Kod iletilemedi.'));
  await resend.click();
  await expect(page.getByText('Kod iletilemedi.')).toBeVisible();
  await expect(page.getByText('(500) *** ** 33')).toBeVisible();

  backend.restore(Auth.SendOtp);
  await page.clock.runFor(181_000);
  await resend.click();
  await expect.poll(() => backend.world.otps).toHaveLength(2);
  await typeOtp(page, backend);
  await expect(otpBox(page, 0)).toBeHidden();
});

test.describe('after many wrong passwords', () => {
  const member = aMember({ wrongPasswords: WRONG_PASSWORDS_FOR.puzzle });
  test.use({ world: { members: [member], sealActive: false }, viewport: { width: 390, height: 812 } });

  const thumbOf = (page: Page) => page.getByTestId('login_puzzle_captcha_slider_button');

  function gapOf({ world }: Backend) {
    const captcha = world.captchas.get(member.tckn);
    return captcha?.kind === 'puzzle' ? captcha.gapX : 0;
  }

  async function dragBy(page: Page, distance: number) {
    await thumbOf(page).hover();
    const { x, y } = (await thumbOf(page).boundingBox())!;
    await page.mouse.down();
    await page.mouse.move(x + 20 + distance, y + 20, { steps: 8 });
    await page.mouse.up();
  }

  test('a missed puzzle brings a new one, and a solved one repeats the login once', async ({ page, backend }) => {
    await openApp(page, '/login');
    await typeCredentials(page, member);
    await thumbOf(page).click();
    await dragBy(page, 320);
    await expect(page.getByText('Doğrulanamadı, lütfen tekrar deneyin.')).toBeVisible();
    expect(backend.requests(Auth.CaptchaConfirmation)).toMatchObject([{ body: { cevapKoordinatX: 260 } }]);

    await expect.poll(() => backend.requests(Auth.Captcha)).toHaveLength(2);
    await thumbOf(page).hover();
    await dragBy(page, gapOf(backend));
    await expect(otpBox(page, 0)).toBeVisible();
    expect(backend.requests(Auth.Login)).toHaveLength(2);
  });

  test('the puzzle is solved by keyboard, and leaving it then repeats nothing', async ({ page, backend }) => {
    await page.clock.install();
    await openApp(page, '/login');
    await typeCredentials(page, member);
    await thumbOf(page).focus();
    for (let moved = 0; moved < gapOf(backend); moved += 4) await page.keyboard.press('ArrowRight');
    await page.keyboard.press('Enter');
    await expect(page.getByText('Doğrulandı, yönlendiriliyorsunuz.')).toBeVisible();

    await page.goBack();
    await expect(thumbOf(page)).toBeHidden();
    await page.clock.runFor(4000);
    await expect(loginField(page, 'password')).toHaveValue(member.password);
    expect(backend.requests(Auth.Login)).toHaveLength(1);
  });
});

test('a link under an empty field answers the first click', async ({ page }) => {
  await openApp(page, '/login');
  await loginField(page, 'tckn').focus();
  await page.getByText('Yardım Merkezi').click({ delay: 150, position: { x: 10, y: 2 } });
  await expect(page.getByText('Müşteri İletişim Merkezi')).toBeVisible();
});

test('a member whose password has expired is led to its renewal', async ({ page, backend }) => {
  backend.world.members[0]!.passwordExpired = true;
  await logIn(page, backend);
  await expect(page).toHaveURL(/reset-password-period/);
});
