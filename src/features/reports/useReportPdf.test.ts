import { act } from '@testing-library/react-native';

import { Endpoints } from '@/services/endpoints';
import { connectBackend } from '@test/connectBackend';
import { renderController } from '@test/renderScreen';

import { useReportPdf } from './useReportPdf';

const { PdfContent } = Endpoints.Report;
const PDF = { islemSonucu: '1', pdfIcerik: 'JVBERi0=' };

async function askTwice(kind: 'riskReport' | 'chequeReport', reply: object) {
  const backend = await connectBackend();
  backend.answer(PdfContent, reply);
  const onPdfShareError = jest.fn();
  const usePdf = () => useReportPdf({ kind, referenceNo: 'VL1', requestId: '7', onPdfShareError });
  const { result } = renderController(usePdf, { loggedIn: { backend } });
  // Each call has its own act and reads result.current afresh, so the second one runs with the
  // state that the first has left.
  await act(() => result.current.onBeforeShare());
  await act(() => result.current.onBeforeShare());
  return { pdf: result.current.data, bodies: backend.requests(PdfContent).map(({ body }) => body), onPdfShareError };
}

it.each([
  ['riskReport', true],
  ['chequeReport', false],
] as const)('fetches the PDF of a %s once, naming who asks: %p', async (kind, namesRequester) => {
  const { pdf, bodies } = await askTwice(kind, PDF);

  expect(pdf).toBe(PDF.pdfIcerik);
  // An array must match in length too, so this also proves that the second call sent nothing. The
  // requestId '7' has gone out as the number 7.
  expect(bodies).toMatchObject([{ referansNo: 'VL1', talepId: 7 }]);
  expect(Boolean(bodies[0]?.talepEdenKimlikNo)).toBe(namesRequester);
});

// Each fault is laid over the good reply: a result code that is a number and not text, a PDF of
// blanks alone, or an added error code.
it.each([{ islemSonucu: 1 }, { pdfIcerik: '  ' }, { hataKodu: 'E999' }])(
  'keeps no PDF that comes with %j',
  async fault => {
    const { pdf, onPdfShareError } = await askTwice('riskReport', { ...PDF, ...fault });

    expect(pdf).toBeUndefined();
    expect(onPdfShareError).toHaveBeenCalledTimes(2);
  },
);
