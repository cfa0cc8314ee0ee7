import { anAlertRule } from '@backend/world/alerts';
import { aMember } from '@backend/world/members';

import { expect, test } from './journey';
import { logInAt } from './logIn';

const member = aMember({ alertRules: { LIMIT: anAlertRule(6, 100_000) } });

test.use({ world: { members: [member] } });

test("a member sets one rule and removes another, and saves them from the browser's Back", async ({
  page,
  backend,
}) => {
  await logInAt(page, '/create-financial-alert', backend, member);

  await page.getByTestId('create_financial_alert_input_totalDebt').pressSequentially('180000');
  await page.getByText('Altındaysa').first().click();
  await expect(page.getByText('180.000 TL İçin ne zaman bildirim almak istersiniz?')).toBeVisible();
  await page.getByText('Eşitse').waitFor();
  await page.getByText('Üzerindeyse').last().click();
  await expect(page.getByText('Eşitse')).toBeHidden();

  const limit = page.getByTestId('create_financial_alert_input_totalLimit');
  await limit.click();
  for (let digit = 0; digit < 6; digit++) await page.keyboard.press('Backspace');
  await expect(limit).toHaveValue('');

  await page.goBack();
  await expect(page.getByText('Emin misiniz?', { exact: true })).toBeVisible();
  await page.getByTestId('create_financial_alert_text_infoButton').click();

  await expect(page.getByText('Ayarlarınız kaydedildi')).toBeVisible();
  await expect(page.getByText('Bu ay harcama limitinizi %11 aştınız!')).toBeVisible();
  await expect(page.getByText('Toplam Limitler')).toBeHidden();
});
