import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

const IDENTIFIER = /\w_(text|input|btn|switch|select|modal|list|card|radio|checkbox|tab|container|icon)_/;

/** What stands between the shown page and a screen reader. The colours are prescribed, and not judged here. */
export async function barriersOf(page: Page) {
  const { violations } = await new AxeBuilder({ page })
    .options({ resultTypes: ['violations'], iframes: false })
    .setLegacyMode()
    .disableRules('color-contrast')
    .analyze();
  const spoken = await page.locator('body').ariaSnapshot();
  return [
    ...violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html.replace(/ (class|style)="[^"]*"/g, '')}`)),
    ...spoken.split('\n').filter(line => IDENTIFIER.test(line)),
  ];
}
