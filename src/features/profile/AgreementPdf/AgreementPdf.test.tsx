/*
 * Checks the texts used for sharing an agreement, then the PDF screen against a test backend. The
 * screen cases start with a reply that yields no PDF, retry with a good one, and follow the cached
 * file until the screen closes.
 */
import { screen } from '@testing-library/react-native';

import { Endpoints } from '@/services/endpoints';
import { accepted, refused } from '@backend/envelope';
import { connectBackend } from '@test/connectBackend';
import { pressText } from '@test/memberSteps';
import { pdfFiles } from '@test/platform/pdf/pdfFile';
import { renderScreen } from '@test/renderScreen';

import { AgreementPdfScreen } from './AgreementPdfScreen';
import { agreementShareTexts } from './agreementShareTexts';

const DETAIL = Endpoints.Auth.UserAgreementDetail;
const params = { agreementId: '42', packageId: '7', title: 'Satış', agreementDate: '01/02/2025' };

// The first title holds both "rapor" and "paket", and the earlier subject wins. "ÜYELİK" stays its
// own subject, because lowercasing "İ" leaves a combining dot that "üyelik" does not have.
it.each([
  ['Paket Rapor Sözleşmesi', 'Tek Satış Sözleşmesi', 'Paket Rapor Sözleşmesi.pdf'],
  ['Üyelik/Paket', 'Abonelik Sözleşmesi', 'ÜyelikPaket.pdf'],
  ['ÜYELİK', 'ÜYELİK', 'ÜYELİK.pdf'],
  [undefined, 'Veltora Sözleşme', 'Sozlesme.pdf'],
])('shares %p with the subject %p', (title, subject, fileName) => {
  expect(agreementShareTexts(title)).toEqual({ subject, fileName });
});

it.each([
  ['no Base64', { ...accepted, agreementDetail: 'a-b' }, 'PDF creation failed'],
  ['no document', accepted, 'PDF creation failed'],
  ['a refusal', refused('E100', 'Yok'), 'PDF creation failed'],
  ['an empty body', {}, 'Failed to fetch agreement data'],
])('tells of %s, and keeps the next document only while it is open', async (_case, reply, error) => {
  const backend = await connectBackend();
  backend.answer(DETAIL, reply);
  const { unmount } = renderScreen(<AgreementPdfScreen route={{ name: 'AgreementPdf', params }} />, {
    loggedIn: { backend },
  });
  await screen.findByText(new RegExp(`^PDF yüklenemedi: ${error}`));

  // The line break inside the Base64 must be gone from the file that is written.
  backend.answer(DETAIL, { ...accepted, agreementDetail: 'JVBE\r\nRi0=' });
  await pressText('Tekrar Dene');
  await screen.findByText('Onay Tarihi ve Saati: 01/02/2025');
  expect([...pdfFiles]).toEqual([['file:///cache/agreement_42.pdf', 'JVBERi0=']]);
  // Closing the screen has to remove the file from the cache.
  unmount();
  expect(pdfFiles.size).toBe(0);
});
