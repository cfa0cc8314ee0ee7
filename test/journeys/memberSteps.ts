import type { Page } from '@playwright/test';

export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();
export const press = (page: Page, text: string | RegExp) => shown(page, text).click();
export const field = (page: Page, name: string) =>
  page.getByTestId(new RegExp(`_input_${name}$`)).locator('xpath=descendant-or-self::input');

export async function type(page: Page, entries: Record<string, string>) {
  for (const [name, text] of Object.entries(entries)) await field(page, name).pressSequentially(text);
}
