/*
 * Tests that a report about another member needs that member's consent. In the first test the
 * consent is given for a single request, with both members logged in at the same time in separate
 * browser contexts. In the second an exception defined in advance grants it, and deleting the
 * exception brings the question back. The state of a request is read directly from the backend's
 * world.
 */
import { requestReport } from '@backend/world/reportRequests';

import { expect, lookBeforePressing, test } from './journey';
import { logInAt } from './logIn';
import { followLink } from './openApp';
import { approveAgreements, resultMessage } from './purchaseSteps';
import { approveOnlyRequest, consentToAccess, nameOtherPerson, typePerson } from './sharingSteps';

const RISK_REPORT_OF_ANOTHER = 4;

test.slow();

test('one member asks, the other approves in another browser, and the report opens', async ({
  page,
  browser,
  backend,
}) => {
  const [asker, owner] = [backend.world.members[0]!, backend.world.members.find(it => it.firstName === 'Elif')!];
  await logInAt(page, '/login', backend, asker);
  await page.getByText('Kredi Notu Sorgula').first().click();
  await nameOtherPerson(page, owner);
  await page.getByRole('radio', { name: /Bakiyenden Öde/ }).click();
  await page.getByTestId(/^credit_score_payment_method_btn_.*_button$/).click();
  await approveAgreements(page);
  await page.getByTestId(/^credit_score_information_btn_.*_button$/).click();
  await expect(resultMessage(page)).toHaveText('Rapor Talebiniz Oluşturuldu');
  // Holds on to the live object, not a copy. Its report is undefined now and is filled in by the
  // approval, which is why the last line can read the reference number from it.
  const request = backend.world.reportRequests[0]!;
  expect(request.report).toBeUndefined();

  // A context of its own has separate cookies and storage, so the owner can log in without ending
  // the asker's session.
  const elsewhere = await browser.newContext();
  // Init scripts run when a document is created, so this has to be added before the page is
  // opened.
  await elsewhere.addInitScript(lookBeforePressing);
  const other = await elsewhere.newPage();
  // The full address is given, so this context needs no base URL.
  await logInAt(other, `${backend.address}/report-sharing-approvals`, backend, owner);
  await approveOnlyRequest(other, asker);
  await other.goBack();
  // While a request waits, this label carries its number, as in "(1)". The exact match without it
  // proves that none is left.
  await expect(other.getByText('Onayımı Bekleyenler', { exact: true })).toBeVisible();
  await elsewhere.close();

  await followLink(page, '/operations');
  await page.getByTestId('operations_btn_pastReports').click();
  await page.getByTestId('past_reports_card_report_0').click();
  await expect(page.getByText(request.report!.referenceNo)).toBeVisible();
});

test('an exception spares the question until it is deleted, by keyboard', async ({ page, backend }) => {
  const [asker, owner] = [backend.world.members[0]!, backend.world.members.find(it => it.firstName === 'Elif')!];
  // Files a new request straight at the backend with each call and returns the state it gets, so
  // the same question can be asked with and without the exception.
  const ask = () => requestReport(backend.world, asker, owner, RISK_REPORT_OF_ANOTHER).state;
  await logInAt(page, '/user-permissions', backend, owner);
  await page.getByRole('button', { name: 'Yeni İstisna Tanımla' }).click();
  await typePerson(page, asker);
  await page.getByRole('button', { name: /İzin Süresi/ }).click();
  await page.getByText('3 Ay').click();
  await consentToAccess(page);
  await page.getByTestId('new_user_permission_submit_button').click();
  await page.getByRole('button', { name: 'Onayla', exact: true }).click();
  await page.getByRole('button', { name: 'Rapor Paylaşım Onayları' }).click();
  expect(ask()).toBe('approved');

  await page.getByText('Tanımlı İstisnalarım').click();
  // `press` focuses the button and sends the key, so both the deletion and its confirmation must
  // work without a pointer.
  await page.getByRole('button', { name: 'Sil: D**** Y*****' }).press('Enter');
  await page.getByTestId('delete_permission_confirmation_modal_confirm_button').press('Enter');
  // Waits for the empty list, so that the next request is made after the deletion has taken
  // effect.
  await expect(page.getByText('Onay verdiğiniz tanımlı istisna bulunmamaktadır.')).toBeVisible();
  expect(ask()).toBe('waiting');
});
