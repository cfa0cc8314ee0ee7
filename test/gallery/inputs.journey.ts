import type { Locator, Page } from '@playwright/test';

import { expect, test } from '../journeys/journey';

const masked = (page: Page, name: string) => page.getByTestId(`gallery_input_${name}`);
const input = (page: Page, name: string) => masked(page, name).locator('input');
const box = (page: Page, index: number) => page.getByTestId(`gallery_input_otp_number_${index}`);

async function press(field: Locator, ...keys: string[]) {
  for (const key of keys) await field.page().keyboard.press(key);
}

/** Presses the field as a member would, then types as fast as the browser takes it. */
async function type(field: Locator, text: string) {
  await field.click();
  await field.page().keyboard.type(text);
}

const KEYS: Partial<Record<string, string>> = {
  '⌫': 'Backspace',
  '⌦': 'Delete',
  '←': 'ArrowLeft',
  '→': 'ArrowRight',
  '⇤': 'Home',
  '⇥': 'End',
};

async function expectCode(page: Page, code: string) {
  for (let index = 0; index < 6; index++) await expect(box(page, index)).toHaveValue(code.charAt(index));
}

test.beforeEach(async ({ page }) => {
  await page.goto('/?page=Inputs');
  await expect(box(page, 0)).toBeFocused();
});

test('identity number and password keep every digit, and stand in no attribute but the value', async ({ page }) => {
  await type(input(page, 'tckn'), '12x34567890199');
  await expect(input(page, 'tckn')).toHaveValue('12345678901');

  await type(input(page, 'password'), '918');
  await input(page, 'password').click({ position: { x: 18, y: 45 } });
  await page.keyboard.type('273');
  await expect(input(page, 'password')).toHaveValue('918273');
  await expect(input(page, 'password')).toHaveAttribute('type', 'password');
  await page.getByTestId('gallery_input_password_showPasswordIconButton').click();
  await expect(input(page, 'password')).not.toHaveAttribute('type', 'password');

  await type(input(page, 'pin'), '564738');
  await expect(input(page, 'pin')).toHaveValue('564738');
  expect((await page.content()).replace(/ value="\d+"/g, '')).not.toMatch(/12345678901|918273|564738/);
});

test('amounts are regrouped around the caret', async ({ page }) => {
  await type(input(page, 'rent'), '12345');
  await press(input(page, 'rent'), 'Backspace');
  await expect(input(page, 'rent')).toHaveValue('1.234 TL');

  await type(input(page, 'cheque'), '123456');
  await press(input(page, 'cheque'), 'ArrowRight', '7', '5');
  await expect(input(page, 'cheque')).toHaveValue('123.456,75');

  await type(masked(page, 'debt'), '5000,00');
  await masked(page, 'debt').blur();
  await type(masked(page, 'debt'), '0');
  await expect(masked(page, 'debt')).toHaveValue('50.000 TL');
});

test('an amount means what was typed or pasted, and is corrected where the caret stands', async ({ page }) => {
  await type(input(page, 'rate'), '12,5');
  await expect(input(page, 'rate')).toHaveValue('12,5');

  const rent = input(page, 'rent');
  await rent.click();
  await page.keyboard.insertText('12.500,00 TL');
  await expect(rent).toHaveValue('12.500 TL');
  await press(rent, 'End', 'ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'Backspace', '7', 'ArrowRight', 'ArrowRight');
  await press(rent, 'Backspace', '8');
  await expect(rent).toHaveValue('17.800 TL');
  await press(rent, 'End', '9', ',', '5');
  await expect(rent).toHaveValue('178.009 TL');

  await input(page, 'tckn').click();
  await page.keyboard.insertText('200 000 00282');
  await expect(input(page, 'tckn')).toHaveValue('20000000282');
});

test('a phone number is typed, corrected in the middle, filled in whole and erased', async ({ page }) => {
  const phone = masked(page, 'phone');
  await type(phone, '0011122339');
  await expect(phone).toHaveValue('+90 (500) 111 22 33');
  await press(phone, 'Home', 'ArrowRight', 'Backspace', '3');
  await expect(phone).toHaveValue('+90 (530) 111 22 33');

  await press(phone, 'ControlOrMeta+a', 'Backspace');
  await page.keyboard.type('05004445566');
  await expect(phone).toHaveValue('+90 (500) 444 55 66');

  await phone.fill('05554443322');
  await expect(phone).toHaveValue('+90 (555) 444 33 22');
  await press(phone, ...Array<string>(16).fill('Backspace'));
  await expect(phone).toHaveValue('+90 (5)');
  await phone.blur();
  await expect(phone).toHaveValue('');
  await phone.fill('+90 (532) 000 11 22');
  await expect(phone).toHaveValue('+90 (532) 000 11 22');
});

test('a key deletes what was typed, never what the field has drawn', async ({ page }) => {
  const phone = masked(page, 'phone');
  for (const [field, keys, value] of [
    [phone, '32115⌫42233', '+90 (532) 114 22 33'],
    [phone, '0532114224⌫33', '+90 (532) 114 22 33'],
    [phone, '32111←←⌦7', '+90 (532) 117  '],
    [masked(page, 'birthDate'), '1507⌫81990', '15.08.1990'],
    [input(page, 'cheque'), '1500⌦', '1.500,0'],
    [input(page, 'cheque'), '1500→⌫', '150,00'],
    [input(page, 'cheque'), '100000⇤⌦2', '200.000,00'],
    [input(page, 'cheque'), '1500⇤⇥0', '15.000,00'],
    [input(page, 'rent'), ',15000', '15.000 TL'],
    [input(page, 'rate'), '785⌫', '78'],
  ] as const) {
    await field.click();
    await press(field, 'ControlOrMeta+a', 'Backspace', ...Array.from(keys, key => KEYS[key] ?? key));
    await expect(field).toHaveValue(value);
  }

  await phone.focus();
  await press(phone, 'Tab', 'Shift+Tab');
  await page.keyboard.type('+905004445566');
  await expect(phone).toHaveValue('+90 (500) 444 55 66');
});

test('dates and card digits pass their separators in both directions', async ({ page }) => {
  const date = masked(page, 'birthDate');
  await type(date, '150319907');
  await expect(date).toHaveValue('15.03.1990');
  await press(date, ...Array<string>(10).fill('Backspace'));
  await expect(date).toHaveValue('__.__.____');
  await page.keyboard.type('5.11.1985');
  await expect(date).toHaveValue('05.11.1985');
  await date.fill('29.02.1988');
  await expect(date).toHaveValue('29.02.1988');

  const card = masked(page, 'firstEight');
  await type(card, '123456789');
  await expect(card).toHaveValue('1234 5678');
  await press(card, ...Array<string>(5).fill('Backspace'));
  await expect(card).toHaveValue('123_ ____');

  await type(page.getByTestId('DateRangeInput_from'), '31022023');
  await expect(page.getByTestId('DateRangeInput_from')).toHaveValue('28/02/2023');
});

test('each key reaches the one-time password once, and a pasted code is spread over the boxes', async ({ page }) => {
  await page.keyboard.type('11a2');
  await page.keyboard.press('F2');
  await expectCode(page, '112');
  await page.keyboard.press('Backspace');
  await expectCode(page, '11');

  await box(page, 0).focus();
  await page.keyboard.type('71');
  await expectCode(page, '71');

  await press(box(page, 0), 'Shift+Tab', 'Shift+Tab');
  await expect(box(page, 0)).toBeFocused();
  // The Tab key selects the digit, until the caret is placed behind it.
  await expect(box(page, 0)).toHaveJSProperty('selectionStart', 1);
  await page.keyboard.type('72');
  await expectCode(page, '72');

  await box(page, 0).focus();
  await page.keyboard.insertText('987 654');
  await expectCode(page, '987654');
  await expect(box(page, 5)).toBeFocused();
  await page.keyboard.press('Backspace');
  await expectCode(page, '98765');

  await box(page, 1).click({ delay: 100 });
  await expect(box(page, 5)).toBeFocused();
});

test('a choice is made and a box is ticked by keyboard alone', async ({ page }) => {
  await page.getByTestId('gallery_select_bank').press('Enter');
  await page.getByTestId('gallery_select_bank_list_item_2').press('Enter');
  await expect(page.getByTestId('gallery_text_selectInput_bank_selectedItemText')).toHaveText('Boğaziçi Bank');
  await expect(page.getByTestId('gallery_select_bank_list')).toBeHidden();

  await page.getByTestId('gallery_checkbox_consent').press('Space');
  await expect(page.getByTestId('gallery_checkbox_consent')).toBeChecked();
});

test('the error line of a field that is left does not push a control from under the mouse', async ({ page }) => {
  const consent = page.getByTestId('gallery_checkbox_consent');
  await masked(page, 'firstEight').click();
  await consent.click({ position: { x: 8, y: 8 }, delay: 200 });
  await expect(consent).toBeChecked();
  await expect(page.getByText('Bu alan zorunludur.')).toBeVisible();
});
