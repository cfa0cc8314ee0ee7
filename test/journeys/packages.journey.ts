import { dayjs } from '@/services/calendar';
import { anInvoiceAddress } from '@backend/world/invoiceAddress';
import { aMember } from '@backend/world/members';

import { barriersOf } from './barriers';
import { expect, test } from './journey';
import { typeCredentials, typeOtp } from './logIn';
import { openApp } from './openApp';
import { approveAgreements } from './purchaseSteps';

test.slow();
test.use({ world: { members: [aMember({ balance: 1000, invoiceAddress: anInvoiceAddress() })] } });

test('a guest finds a package, logs in, buys it, and moves the day of its reports', async ({ page, backend }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const firstReport = dayjs().add(1, 'day');
  const newDay = firstReport.date() === 3 ? 4 : 3;

  await openApp(page);
  await page.getByTestId('nonLoginPackagesSeeAll').click();
  await button(/Düzenli Notlu Risk Raporu Paketleri/).press('Enter');
  await button(/3 Ayda Bir Düzenli Risk Raporu/).click();
  await button('Giriş Yap').click();
  await typeCredentials(page, backend.world.members[0]!);
  await typeOtp(page, backend);

  await page.getByTestId('individual_package_detail_btn_purchaseButton').click();
  await page.getByRole('radio', { name: /Bakiye/ }).click();
  await page.getByRole('textbox').fill(firstReport.format('DD.MM.YYYY'));
  await page.getByTestId('package_purchase_btn_paymentOptionStep_continueButton').click();
  await approveAgreements(page);
  await page.getByTestId('package_purchase_btn_summary_confirmButton').click();
  await expect(page.getByText('Satın Alma İşlemi Tamamlandı')).toBeVisible();
  await button('İşlemler').click();

  await button('Tümünü Gör (1)').click();
  await expect(page.getByTestId('my-packages-list')).toContainText('4/4');
  expect(await barriersOf(page)).toEqual([]);
  await button('Paket İşlemleri').click();
  await button('Düzenli Rapor Ayarları').click();
  await expect(page.getByText(firstReport.format('DD/MM/YYYY'))).toBeVisible();
  await button(/Rapor Oluşturma Tarihi/).click();
  await page.getByRole('radio', { name: `Her Ayın ${newDay}. Günü` }).click();
  await expect(page.getByText(new RegExp(`^0${newDay}/`))).toHaveCount(4);
  await button('Kaydet').click();
  await expect(page.getByText('Düzenli Rapor Gönderim Tarihiniz Güncellendi')).toBeVisible();

  await page.goBack();
  await expect(page.getByText('Rapor periyodu değiştirme hakkı: 1/2')).toBeVisible();
});
