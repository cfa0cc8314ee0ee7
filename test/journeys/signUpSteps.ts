/*
 * Carries a browser through registration: the form with its two agreements, the credit question,
 * the one-time code and the password. signUp runs these steps in the order in which the pages
 * follow each other, and each step expects its page to be the current one. submitCard is outside
 * that chain, for a journey that is asked for card digits. The steps share newMember, so the
 * password chosen at the end belongs to the identity number given at the start.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '@backend/startBackend';
import { anApplicant } from '@backend/world/applicants';

import { expect } from './journey';
import { typeOtp } from './logIn';
import { field, tickByReading, typeCardDigits } from './memberSteps';
import { openApp } from './openApp';

export const newMember = anApplicant({ password: '190928' });

export const input = (page: Page, name: string) => field(page, name, 'register');
export const submitForm = (page: Page) => page.getByTestId('register_btn_registerFormStep_submit').click();

/**
 * Both agreements have the same approve button, so they must be read one after the other.
 */
async function readAgreement(page: Page, box: string) {
  const approve = page.getByTestId('register_modal_agreement_textwall_button_approve');
  await tickByReading(page.getByTestId(`register_checkbox_${box}`), approve);
}

export async function fillForm(page: Page, phone: string) {
  await input(page, 'tckn').fill(newMember.tckn);
  await input(page, 'phoneNumber').fill(phone);
  await input(page, 'birthDate').fill('21.06.1994');
  await input(page, 'email').fill('ece@example.com');
  await readAgreement(page, 'clarificationText');
  await readAgreement(page, 'membershipAgreement');
}

export async function answerQuestion(page: Page, product = 'Kredi Kartı') {
  await page.getByText('Açık veya kapalı kredili ürünüm var.').click();
  await page.getByTestId('register_select_usedFinancialCorp').click();
  await page.getByText('Meridyen Bankası').click();
  // The list must be gone before the next select is pressed, as it could still cover it.
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.getByTestId('register_select_creditVariant').click();
  // Exact, because a longer text that contains the product's name would match too.
  await page.getByText(product, { exact: true }).click();
  await page.getByTestId('krs_step_btn_submit').click();
}

export async function submitCard(page: Page, lastFour: string) {
  await typeCardDigits(page, lastFour);
  await page.getByTestId('register_btn_cardValStep_submit').click();
}

export const typeCode = (page: Page, backend: Backend) => typeOtp(page, backend, 'Register');

export async function choosePassword(page: Page) {
  await input(page, 'password').fill(newMember.password);
  await input(page, 'passwordAgain').fill(newMember.password);
  await page.getByTestId('password_step_btn_UYELIK_submit').click();
  // Leaving the registration address shows that the password was taken; without this wait a caller
  // could go on too early.
  await expect(page).not.toHaveURL(/register/);
}

/** The shortest way: the bank knows her phone, and the device is not bound. */
export async function signUp(page: Page, backend: Backend) {
  await openApp(page, '/register');
  await fillForm(page, newMember.phone);
  await submitForm(page);
  await answerQuestion(page);
  await typeCode(page, backend);
  await choosePassword(page);
}
