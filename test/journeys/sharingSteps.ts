/*
 * Collects the steps around asking for and approving a report about another member.
 * `nameOtherPerson` is the asker's side and `approveOnlyRequest` the owner's, each built on one of
 * the two smaller steps, which tests also call directly.
 */
import type { Page } from '@playwright/test';

import { fullName, type Member } from '@backend/world/members';

import { expect } from './journey';
import { readClarification } from './memberSteps';

/**
 * The click on the box opens a text, and agreeing to that text is what ticks it. The last line
 * confirms that the tick arrived.
 */
export async function consentToAccess(page: Page) {
  const box = page.getByTestId(/_checkbox_explicitConsentDataAccess$/);
  await box.click();
  await page.getByRole('button', { name: 'Okudum, Onayladım' }).click();
  await expect(box).toBeChecked();
}

export async function typePerson(page: Page, { tckn, birthDate }: Member) {
  await page.getByLabel('T.C. Kimlik Numarası').fill(tckn);
  // Turns 14/03/1988 into 14.03.1988, since the field is filled at once and not key by key.
  await page.getByTestId(/_input_birthDate$/).fill(birthDate.replaceAll('/', '.'));
}

/** From the sheet that asks whom a new report is about. */
export async function nameOtherPerson(page: Page, owner: Member) {
  // The wording depends on the member: "Diğer Kişi Adına" and "Diğer Firma veya Kişi Adına" both
  // match.
  await page.getByText(/^Diğer .*Adına/).click();
  await typePerson(page, owner);
  await page.getByTestId('purchase_for_someone_else_input_phoneNumber').fill(owner.phone);
  await page.getByTestId(/^purchase_for_someone_else_btn_continue/).click();
}

/**
 * Works only while exactly one request is waiting, as the number is part of the text pressed
 * first.
 */
export async function approveOnlyRequest(page: Page, asker: Member) {
  await page.getByText('Onayımı Bekleyenler (1)').click();
  await page.getByRole('button', { name: fullName(asker) }).click();
  await readClarification(page);
  await consentToAccess(page);
  await page.getByRole('button', { name: 'Onayla', exact: true }).click();
  await expect(page.getByText('Rapor Paylaşım Onayı Verildi')).toBeVisible();
}
