/*
 * Follows members who cannot log in with their password through to a new one: after an outdated
 * phone, with or without a security question, and after the password has expired. The road is
 * identity, a proof by question or credit history, a one-time code, then the new password. Along
 * it the tests go back and reload to show that no step can be skipped or reopened. Each variant
 * sets up its own member through `test.use`, except the Back and reload test, which takes the
 * default world.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '@backend/startBackend';
import { aMember, type Member } from '@backend/world/members';

import { expect, test } from './journey';
import { logIn, loginField, typeCredentials, typeOtp } from './logIn';
import { inFront, typeCardDigits } from './memberSteps';
import { openApp, splashGone } from './openApp';

const NEW_PASSWORD = '248613';

/**
 * Labels match by substring unless exact, and "Yeni Şifre" would then also find "Yeni Şifre
 * Tekrar".
 */
const field = (page: Page, label: string) => inFront(page.getByLabel(label, { exact: true }));
/**
 * Exactness applies to strings only. A regular expression, as used for the refused password,
 * matches anywhere in the text.
 */
const text = (page: Page, words: string | RegExp) => inFront(page.getByText(words, { exact: true }));

async function identify(page: Page, { tckn, birthDate }: Member) {
  await field(page, 'T.C. Kimlik Numarası').fill(tckn);
  // The date is typed key by key without its separators, so 21/06/1994 goes in as 21061994 and the
  // field has to format it. Typing adds to what is there, so the field must be empty beforehand.
  await page.getByTestId('user_identity_step_input_dogumTarihi').pressSequentially(birthDate.replaceAll('/', ''));
  await page.getByTestId('user_identity_step_btn_button').click();
}

/**
 * The third argument marks the code as one for recovery; the logins in these tests leave it out.
 */
const typeRecoveryOtp = (page: Page, backend: Backend) => typeOtp(page, backend, 'PAROLAMI_UNUTTUM');

/**
 * Both fields get the same value, so a refusal can only concern the password itself and not a
 * mismatch.
 */
async function choosePassword(page: Page, password: string) {
  await field(page, 'Yeni Şifre').fill(password);
  await field(page, 'Yeni Şifre Tekrar').fill(password);
  await text(page, 'Onayla').click();
}

test.describe('with an outdated phone', () => {
  test.use({ world: { members: [aMember({ phoneState: 'outdated', bankPhone: '5007778899' })] } });

  test('a member updates it by card, answers the question and logs in with a new password', async ({
    page,
    backend,
  }) => {
    const member = backend.world.members[0]!;
    await openApp(page, '/login');
    await text(page, 'Şifremi Unuttum').click();
    await identify(page, member);
    await text(page, 'Güncelle').click();

    await page.getByTestId('update_phone_number_form_step_input_phoneNumber').fill('5550001122');
    await page.getByTestId('update_phone_number_form_step_btn_button').click();
    await typeCardDigits(page);
    await page.getByTestId('update_phone_numberd_card_step_btn_button').click();
    await page.getByRole('dialog').getByText('Devam Et', { exact: true }).click();
    await typeRecoveryOtp(page, backend);
    await text(page, 'Şifre Değiştirmeye Devam Et').click();

    // Updating the phone does not carry the identity over, so it is given a second time before the
    // question appears.
    await identify(page, member);
    await field(page, 'Cevabınız').fill('Pamuk');
    await page.getByTestId('security_question_known_step_btn_button').click();
    await typeRecoveryOtp(page, backend);
    await choosePassword(page, NEW_PASSWORD);
    await text(page, 'Giriş Yap').click();

    // The new password is laid over the member explicitly, so the login does not depend on what
    // the world's record holds by now.
    await typeCredentials(page, { ...member, password: NEW_PASSWORD });
    await typeOtp(page, backend);
    await expect(page).toHaveURL(/dashboard/);
    // Three codes were sent: for the phone update, the new password and the login. Each must go to
    // the bank's number, 5007778899, and none to 5550001122, the number typed into the form.
    expect(backend.world.otps.map(otp => otp.phone)).toEqual(Array(3).fill('5007778899'));
  });
});

test('neither Back nor a reload keeps the new-password page open', async ({ page, backend }) => {
  const member = backend.world.members[0]!;
  // Starts from the identity page and ends at the new-password form. It is run twice, the second
  // time from the state that Back leaves behind.
  async function reachNewPassword() {
    await identify(page, member);
    await field(page, 'Cevabınız').fill('Pamuk');
    await page.getByTestId('security_question_known_step_btn_button').click();
    await typeRecoveryOtp(page, backend);
    await expect(field(page, 'Yeni Şifre')).toBeVisible();
  }
  await openApp(page, '/user-identity');
  await reachNewPassword();

  await page.goBack();
  // Back passes over the question and lands on the identity page. The number is kept, but the
  // birth date is cleared, so the identity has to be proven again.
  await expect(field(page, 'T.C. Kimlik Numarası')).toHaveValue(member.tckn);
  await expect(page.getByTestId('user_identity_step_input_dogumTarihi')).toHaveValue('');
  await reachNewPassword();

  await page.reload();
  await splashGone(page);
  // A reload loses the number as well, unlike Back.
  await expect(field(page, 'T.C. Kimlik Numarası')).toHaveValue('');
});

test.describe('without a security question', () => {
  // With no security question the app has to ask about the credit history, and the empty finances
  // agree with the answer given below, that no credit product was ever used.
  test.use({ world: { members: [aMember({ securityQuestion: undefined, finances: {} })] } });

  test('the credit history leads on, and a reload on the way starts the road anew', async ({ page, backend }) => {
    const member = backend.world.members[0]!;
    await openApp(page, '/user-identity');
    await identify(page, member);
    // Waits until the identity page has been left; otherwise the reload could hit that page and
    // prove nothing.
    await expect(page).toHaveURL(/forgot-password/);
    await page.reload();
    await splashGone(page);

    await identify(page, member);
    await text(page, 'Hiç kredili ürün kullanmadım.').click();
    await page.getByTestId('krs_step_btn_submit').click();
    await typeRecoveryOtp(page, backend);
    await choosePassword(page, NEW_PASSWORD);
    await expect(text(page, 'Şifreniz Güncellendi')).toBeVisible();
    await page.goBack();
    // Back from the success page leads to the login, not to the form that has just been used.
    await expect(loginField(page, 'tckn')).toBeVisible();
  });
});

// Registers the same test twice. The group titles differ because Playwright needs distinct full
// titles within a file.
for (const sealActive of [false, true]) {
  test.describe(sealActive ? 'with device binding' : 'without device binding', () => {
    test.use({ world: { members: [aMember({ passwordExpired: true })], sealActive } });

    test('an expired password is renewed, and neither Back nor a reload leads around it', async ({ page, backend }) => {
      // The copy keeps the expired password even if the world's member changes, and that old
      // password is needed again below.
      const member = { ...backend.world.members[0]! };
      await logIn(page, backend);
      await expect(field(page, 'Yeni Şifre')).toBeVisible();
      await page.reload();
      await splashGone(page);
      // The reload has thrown the member out to the login. The password is still the expired one,
      // so logging in must lead to the renewal again.
      await typeCredentials(page, member);
      await typeOtp(page, backend);

      // Offers the old password as the new one, which must be refused. Back then closes the
      // refusal and returns to the form.
      await choosePassword(page, member.password);
      await expect(text(page, /şifre.*(aynı|farklı)/)).toBeVisible();
      await page.goBack();

      await choosePassword(page, NEW_PASSWORD);
      await expect(text(page, 'Şifreniz Güncellendi')).toBeVisible();
      await page.goBack();

      if (sealActive) {
        // With device binding the renewed password alone is enough. Without it the member needs
        // the full login with a fresh code.
        await loginField(page, 'password').fill(NEW_PASSWORD);
      } else {
        await typeCredentials(page, { ...member, password: NEW_PASSWORD });
        await typeOtp(page, backend);
      }
      await expect(page).toHaveURL(/dashboard/);
    });
  });
}
