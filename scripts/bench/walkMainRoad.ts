import type { Locator, Page } from '@playwright/test';

import type { Backend } from '../../backend/startBackend';
import { lastOtp } from '../../backend/world/otps';
import { loginField, otpBox } from '../../test/journeys/logIn';
import { splashGone } from '../../test/journeys/openApp';
import { confirmButton } from '../../test/journeys/purchaseSteps';

export interface Walk {
  /** Milliseconds from each press to the next paint, as the browser reports them. */
  presses: Map<string, number>;
  /** Milliseconds from the SMS code's last digit until the score is painted. */
  codeToScore: number;
}

const SCORE = 'dashboard_creditNoteStatus';
/** A member reads a page before pressing on. */
const READING_MS = 2000;
/** About as long as a finger rests on a button. */
const PRESS = { delay: 80 };
/** The browser reports no event that is quicker. */
const QUICKEST_MS = 16;

// Text, not a function: the compiler's helpers would not reach the page.
const WATCH = `
  new PerformanceObserver(list => {
    for (const { interactionId, startTime, duration } of list.getEntries()) {
      if (interactionId) performance.measure('press', { start: startTime, duration });
    }
  }).observe({ type: 'event', durationThreshold: ${QUICKEST_MS} });
  addEventListener('keydown', event => performance.mark('key', { startTime: event.timeStamp }), true);
  new MutationObserver((_, observer) => {
    if (!document.querySelector('[data-testid="${SCORE}"]')) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => performance.measure('score', 'key')));
  }).observe(document, { childList: true, subtree: true });`;

const durationsOf = (page: Page, name: string) =>
  page.evaluate(measure => performance.getEntriesByName(measure).map(entry => entry.duration), name);

function timePresses(page: Page) {
  const presses = new Map<string, number>();

  /** Of presses that share a name, the slowest counts. */
  async function time(name: string, act: () => Promise<void>) {
    await page.evaluate(() => performance.clearMeasures('press'));
    await act();
    await page.waitForTimeout(READING_MS);
    presses.set(name, Math.max(presses.get(name) ?? QUICKEST_MS, ...(await durationsOf(page, 'press'))));
  }

  const press = (name: string, control: Locator) => time(name, () => control.click(PRESS));
  const pressText = (text: string) =>
    press(`"${text}"`, page.getByText(text, { exact: true }).filter({ visible: true }).first());
  const type = (name: string, text: string) => time(name, () => page.keyboard.type(text, { delay: 150 }));
  return { presses, press, pressText, type };
}

/** From the guest's first screen: logs in, buys the score from the balance, reads it and returns. */
export async function walkMainRoad(page: Page, { world }: Backend): Promise<Walk> {
  const [member] = world.members;
  if (!member) throw new Error('The back end has no member to log in.');
  const { presses, press, pressText, type } = timePresses(page);
  await page.addInitScript(WATCH);
  await page.goto('/');
  await splashGone(page);
  await page.waitForTimeout(READING_MS);

  await pressText('Giriş Yap');
  await loginField(page, 'tckn').click();
  await type('a key of the identity number', member.tckn);
  await loginField(page, 'password').click();
  await type('a key of the password', member.password);
  await otpBox(page, 0).waitFor();
  await page.waitForTimeout(READING_MS);
  await type('a key of the SMS code', lastOtp(world));
  await page.waitForFunction(`performance.getEntriesByName('score').length`, undefined, { polling: 500 });
  const [codeToScore = NaN] = await durationsOf(page, 'score');
  await page.waitForTimeout(READING_MS);

  await pressText('Kredi Notu Sorgula');
  await pressText('Kendi Adıma');
  await press('a way to pay', page.getByRole('radio', { name: /Bakiyenden Öde/ }));
  await pressText('Devam Et');
  const approve = page.getByText('Okudum, onaylıyorum', { exact: true });
  for (const name of ['infoFormAgreement', 'serviceAgreement']) {
    await press('an agreement', page.getByTestId(new RegExp(`_checkbox_${name}$`)));
    await approve.waitFor();
    while (await approve.isVisible()) await pressText('Okudum, onaylıyorum');
  }
  await press('"Onayla"', confirmButton(page));
  await pressText('Notunu Görüntüle');
  await press('Back', page.getByTestId(/_btn_back$/).filter({ visible: true }));
  await press('another tab', page.getByTestId('Auth_bottomNav_operations'));
  await press('the home tab', page.getByTestId('Auth_bottomNav_homePage'));
  return { presses, codeToScore };
}
