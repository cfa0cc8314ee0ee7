/*
 * Signs a new member up, from the form over the credit question and the one-time code to the
 * password. The first test meets a refusal at the form, the question and the card and corrects
 * each. The second uses a phone that needs no card, and leaves the page along the way to see that
 * the step reached is kept.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './journey';
import { logIn, loginField } from './logIn';
import { followLink, openApp } from './openApp';
import {
  answerQuestion,
  choosePassword,
  fillForm,
  input,
  newMember as person,
  submitCard,
  submitForm,
  typeCode,
} from './signUpSteps';

/** A link leaves the page, and another finds it at the same step. */
async function leaveAndReturn(page: Page, step: string) {
  await expect(page.getByTestId(step)).toBeVisible();
  await followLink(page, '/login');
  // Without this check, the last one could pass on the old page before it has been left.
  await expect(page.getByTestId(step)).toBeHidden();
  await followLink(page, '/register');
  await expect(page.getByTestId(step)).toBeVisible();
}

test('a person signs up with a card, past every refusal, and then logs in', async ({ page, backend }) => {
  await openApp(page, '/register');
  await fillForm(page, '5550001122');
  // One day off the right date, 21.06.1994, so the identity check has to refuse it.
  await input(page, 'birthDate').fill('22.06.1994');
  await submitForm(page);
  await expect(page.getByText('Kimlik Bilgileri Doğrulanamadı')).toBeVisible();
  await page.getByText('Tamam', { exact: true }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Only the date is typed again; the rest of the form must have survived the refusal.
  await input(page, 'birthDate').fill('21.06.1994');
  await submitForm(page);
  // When the step changes, the focus has to move to the heading, where a keyboard or screen reader
  // user continues.
  await expect(page.getByRole('heading', { name: 'Üye Ol' })).toBeFocused();

  await answerQuestion(page, 'Konut Kredisi');
  await expect(page.getByText(/kayıtlarımızla eşleşmedi/)).toBeVisible();
  // Called without an answer, the step falls back to its default, which is the accepted one.
  await answerQuestion(page);
  await submitCard(page, '0000');
  await expect(page.getByText(/Kart bilgileriniz doğrulanamadı/)).toBeVisible();
  await submitCard(page, '4444');
  // The code goes to a number ending in 66, not to the 5550001122 typed into the form.
  await expect(page.getByText('(500) *** ** 66')).toBeVisible();
  await typeCode(page, backend);
  await choosePassword(page);

  await logIn(page, backend, person);
});

test.describe('with the multi-factor layer', () => {
  test.use({ world: { sealActive: true } });

  test('a known phone needs no card, Back loses nothing, and the password opens the device', async ({
    page,
    backend,
  }) => {
    await openApp(page, '/login');
    await page.getByTestId('login_btn_registerButton').click();
    await fillForm(page, person.phone);
    await submitForm(page);
    await leaveAndReturn(page, 'krs_step_btn_submit');
    // Like the header's arrow, the browser's Back leads to the form, still filled in, and only from there out.
    await page.goBack();
    // The form comes back filled in, although the step after it had already been reached.
    await expect(input(page, 'birthDate')).not.toHaveValue('');
    await expect(page).toHaveURL(/register/);
    await page.getByTestId('register_btn_back').click();
    await expect(page).toHaveURL(/login/);
    await page.getByTestId('login_btn_registerButton').click();
    // Leaving by the page's own arrow is a real exit, so the form is filled in again from the
    // start.
    await fillForm(page, person.phone);
    await submitForm(page);
    await answerQuestion(page);
    await leaveAndReturn(page, 'register_btn_otp_submit');
    await typeCode(page, backend);
    await leaveAndReturn(page, 'password_step_btn_UYELIK_submit');
    await choosePassword(page);

    await openApp(page);
    await expect(page.getByText('Ece Kaya')).toBeVisible();
    await loginField(page, 'password').fill(person.password);
    await expect(loginField(page, 'password')).toBeHidden();
    // The one code was used for signing up, so opening the app with the password on this device
    // asked for no other.
    expect(backend.world.otps).toHaveLength(1);
  });
});
