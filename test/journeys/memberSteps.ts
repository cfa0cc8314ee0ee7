import type { Locator, Page } from '@playwright/test';

/** A page that was left stays in sight until the next is drawn, and a locator that has found it would wait there. */
export const inFront = (locator: Locator) =>
  locator.and(locator.page().locator(':not([inert] *)')).filter({ visible: true });

export const shown = (page: Page, text: string | RegExp) => inFront(page.getByText(text, { exact: true })).last();
export const press = (page: Page, text: string | RegExp) => shown(page, text).click();
export const field = (page: Page, name: string) =>
  page.getByTestId(new RegExp(`_input_${name}$`)).locator('xpath=descendant-or-self::input');

export async function type(page: Page, entries: Record<string, string>) {
  for (const [name, text] of Object.entries(entries)) await field(page, name).pressSequentially(text);
}
