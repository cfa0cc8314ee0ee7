import type { Locator, Page } from '@playwright/test';

import { expect } from './journey';

/** A page that was left stays in sight until the next is drawn, and a locator that has found it would wait there. */
export const inFront = (locator: Locator) =>
  locator.and(locator.page().locator(':not([inert] *)')).filter({ visible: true });

export const shown = (page: Page, text: string | RegExp) => inFront(page.getByText(text, { exact: true })).last();
export const press = (page: Page, text: string | RegExp) => shown(page, text).click();
export const field = (page: Page, name: string, screen = '') =>
  page.getByTestId(new RegExp(`${screen}_input_${name}$`)).locator('xpath=descendant-or-self::input');

export async function type(page: Page, entries: Record<string, string>) {
  for (const [name, text] of Object.entries(entries)) await field(page, name).pressSequentially(text);
}

export async function typeCardDigits(page: Page, lastFour = '4444') {
  await inFront(field(page, 'firstEightDigits')).fill('11112222');
  await inFront(field(page, 'lastFourDigits')).fill(lastFour);
}

const click = (button: Locator) => button.click({ timeout: 1000 });

/** Each press of a legal text's button turns one page, and the last approves. */
export async function approveText(button: Locator, pressButton = click) {
  await expect(button).toBeVisible();
  await expect(async () => {
    if (await button.isVisible()) await pressButton(button);
    await expect(button).toBeHidden({ timeout: 600 });
  }).toPass({ intervals: [0] });
}

export async function tickByReading(box: Locator, button: Locator) {
  await box.click();
  await approveText(button);
  await expect(box).toBeChecked();
}

export const clarificationBox = (page: Page) =>
  inFront(page.getByTestId(/_checkbox_(clarificationText|lightingTextClicked)$/));
export const clarificationButton = (page: Page) => page.getByRole('button', { name: 'Okudum', exact: true });

export const readClarification = (page: Page) => tickByReading(clarificationBox(page), clarificationButton(page));
