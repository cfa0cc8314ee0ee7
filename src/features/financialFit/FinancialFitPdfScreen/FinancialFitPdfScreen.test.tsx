import { screen } from '@testing-library/react-native';

import { navigate, goBack } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { setAccountInfo } from '@/store/authSection';
import { accepted } from '@backend/envelope';
import { connectBackend } from '@test/connectBackend';
import { press } from '@test/memberSteps';
import { pdfFiles } from '@test/platform/pdf/pdfFile';
import { sharePdf } from '@test/platform/share/shareFile';
import { renderNavigator, move } from '@test/renderNavigator';

import type { FinancialFitPdfParams } from '../financialFitRoutes';

const PDF = Endpoints.Report.Pdf;
const SHARE = 'FinancialFitPdfScreen_share_button';
/**
 * The leading zero is deliberate: the id must arrive as the number 123 in both the request and the
 * file name.
 */
const REPORT = { referenceNo: 'NA1', talepId: '0123' };

/**
 * The reply and the account come before the navigation, because the screen sends its request on
 * arrival and sends none without an identity number.
 */
async function open(params: FinancialFitPdfParams | undefined, reply: object, vkn = '') {
  const backend = await connectBackend();
  backend.answer(PDF, reply);
  const { store } = await renderNavigator({ loggedIn: { backend }, link: 'campaigns' });
  await move(() => store.dispatch(setAccountInfo({ tckn: '10000000146', vkn })));
  await move(() => navigate('FinancialFitPdfScreen', params));
  return backend;
}

// An empty tax number gives way to the identity number. The line break inside the base64 text is
// dropped for the file but kept in what is shared.
it.each([
  ['', '10000000146'],
  ['1234567890', '1234567890'],
])('with the tax number %j asks once as %s, shares the text as it came and leaves no file', async (vkn, requester) => {
  const backend = await open(REPORT, { ...accepted, raporPdfIcerik: 'QUJD\r\nREVG' }, vkn);
  await press(SHARE);
  expect(backend.requests(PDF)).toMatchObject([
    { body: { raporReferansNo: 'NA1', talepId: 123, talepEdenKimlikNo: requester } },
  ]);
  expect([...pdfFiles]).toEqual([['file:///cache/fit_report_123.pdf', 'QUJDREVG']]);
  expect(sharePdf).toHaveBeenCalledWith(
    expect.objectContaining({ base64: 'QUJD\r\nREVG', fileName: 'Revurazo Rud Raporu.pdf' }),
  );

  // Going back must delete the cached file, so no report stays on the device.
  await move(goBack);
  expect(pdfFiles.size).toBe(0);
});

// An accepted reply can still fail: "QU-D" isn't standard base64, so no file is made. An id that
// is no number, or absent params, must end without a request, hence the 0.
it.each([
  [REPORT, { ...accepted, raporPdfIcerik: 'QU-D' }, 'PDF yüklenemedi: PDF creation failed', 1],
  [REPORT, { hataKodu: 'E404', hataMesaji: 'Rapor bulunamadı.' }, 'Rapor bulunamadı.', 1],
  [{ ...REPORT, talepId: '../x' }, accepted, /^Gösterilecek bir belge yok/, 0],
  [undefined, accepted, /^Gösterilecek bir belge yok/, 0],
])('opened with %j and answered %j says %s', async (params, reply, sentence, requests) => {
  const backend = await open(params, reply);
  await screen.findByText(sentence);
  expect(screen.queryByTestId(SHARE)).toBeNull();
  expect(backend.requests(PDF)).toHaveLength(requests);
});
