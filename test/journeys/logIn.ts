import { expect, type Page } from '@playwright/test';

import { ElementIDs } from '@/components/elementIds/elementIds';
import type { Backend } from '@backend/startBackend';
import type { Member } from '@backend/world/members';
import { lastOtp } from '@backend/world/otps';

import { openApp } from './openApp';
import { watchTraffic } from './watchTraffic';

export const loginField = (page: Page, name: 'vkn' | 'tckn' | 'password') =>
  page.getByTestId(`login_input_${name}`).locator('input');

export const otpBox = (page: Page, index: number, flow = 'LOGIN') =>
  page.getByTestId(ElementIDs.input(flow, `otp_number_${index}`).testID);

/** Fills the login form that is shown; the password's last digit submits it. */
export async function typeCredentials(page: Page, { company, tckn, password }: Member) {
  if (company) {
    await page.getByTestId('login_btn_tab_tabButton_commercial').click();
    await loginField(page, 'vkn').fill(company.vkn);
  }
  await loginField(page, 'tckn').fill(tckn);
  await loginField(page, 'password').fill(password);
}

/** Waits for the SMS step of a login, or of another flow, and types the code that was sent. */
export async function typeOtp(page: Page, backend: Backend, flow?: string) {
  await expect(otpBox(page, 0, flow)).toBeFocused();
  await page.keyboard.type(lastOtp(backend.world));
}

/** Opens an address that asks for a login, and gives password and SMS code. */
export async function logInAt(page: Page, path: string, backend: Backend, member = backend.world.members[0]!) {
  await openApp(page, path);
  await typeCredentials(page, member);
  await typeOtp(page, backend);
}

/** Opens the application on the login screen and logs in by password and SMS code. */
export async function logIn(page: Page, backend: Backend, member = backend.world.members[0]!) {
  await logInAt(page, '/login', backend, member);
  await expect(otpBox(page, 0)).toBeHidden();
}

/** Also waits for the dashboard's last reply. Until then the loading cover comes and goes, and takes wheel and mouse. */
export async function logInAndSettle(page: Page, backend: Backend) {
  const settled = watchTraffic(page, 1000);
  await logIn(page, backend);
  await expect(page.getByText('Son Hareketler')).toBeAttached();
  await settled();
}
