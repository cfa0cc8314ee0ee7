import { TEST_CARDS } from '@backend/world/cards';
import { aMember } from '@backend/world/members';

import { expect, test } from './journey';
import { logInAt } from './logIn';

const member = aMember({ balance: 0 });
test.use({ world: { members: [member] } });

test('a second card is typed by keyboard alone, and the browser keeps nothing of it', async ({ page, backend }) => {
  const field = (label: string) => page.getByLabel(label, { exact: true });
  await logInAt(page, '/credit-score-payment-method', backend, member);

  await field('Kart Numarası').fill(TEST_CARDS.foreign);
  await page.getByText('Tekrar Dene').click();
  await expect(field('Kart Numarası')).toHaveValue('');

  await field('Kart Numarası').focus();
  const entries = {
    'Kart Numarası': TEST_CARDS.debit,
    'Kart Üzerindeki İsim': 'Deniz',
    'Son Kullanma Tarihi': '1299',
    CVV: '123',
  };
  for (const [label, text] of Object.entries(entries)) {
    await expect(field(label)).toBeFocused();
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  await expect(page.getByRole('checkbox')).toBeDisabled();
  await page.getByText('Devam Et').click();

  await expect(page).toHaveURL('/credit-score-info');
  const kept = await page.evaluate(() => JSON.stringify([history.state, localStorage, sessionStorage]));
  expect(kept).not.toMatch(/1111 ?2222/);
});
