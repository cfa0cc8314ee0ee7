import type { Page } from '@playwright/test';

import type { Backend } from '@backend/startBackend';
import type { Member } from '@backend/world/members';

import { expect } from './journey';
import { typeCredentials, typeOtp } from './logIn';
import { openApp } from './openApp';

export async function logInAt(page: Page, path: string, backend: Backend, member: Member) {
  await openApp(page, path);
  await typeCredentials(page, member);
  await typeOtp(page, backend);
}

/** Each press of the sheet's button turns one page, and the last approves. */
export async function readClarification(page: Page) {
  const button = page.getByRole('button', { name: 'Okudum', exact: true });
  const box = page.getByTestId(/_checkbox_(clarificationText|lightingTextClicked)$/);
  await box.click();
  await expect(button).toBeVisible();
  await expect(async () => {
    if (await button.isVisible()) await button.click({ timeout: 1000 });
    await expect(button).toBeHidden({ timeout: 600 });
  }).toPass({ intervals: [0] });
  await expect(box).toBeChecked();
}

export async function consentToAccess(page: Page) {
  const box = page.getByTestId(/_checkbox_explicitConsentDataAccess$/);
  await box.click();
  await page.getByRole('button', { name: 'Okudum, Onayladım' }).click();
  await expect(box).toBeChecked();
}
