/*
 * Checks the PDF page from two sides: what is on the screen, and which files exist, as told by
 * pdfFiles. The second matters because a document that is no longer shown must not stay behind as
 * a file.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { logout } from '@/store/authSection';
import { press, pressText } from '@test/memberSteps';
import { pdfFiles, writePdfFile } from '@test/platform/pdf/pdfFile';
import { renderScreen } from '@test/renderScreen';

import { ShowPdf } from './ShowPdf';

const [FIRST, SECOND] = [btoa('%PDF-1.4 first'), btoa('%PDF-1.4 second')];
const VIEW = 'show_pdf_container_pdf';
const NO_DOCUMENT = /Gösterilecek bir belge yok/;

const page = (pdfIcerik?: string) => <ShowPdf route={{ name: 'ShowPdf', params: { pdfIcerik } }} />;

it('shows a document that came in lines, and leaves no file behind', () => {
  // Puts a line break after every eight characters. The expected text is the unbroken FIRST, so
  // the breaks have to be gone by the time the viewer gets it.
  renderScreen(page(FIRST.replace(/.{8}/g, '$&\r\n')));
  expect(screen.getByTestId(VIEW)).toHaveTextContent(FIRST);

  screen.unmount();
  expect(pdfFiles.size).toBe(0);
});

it('replaces a document without touching the same one on another page', async () => {
  // Both pages start with the same content. Were their file shared, replacing the second page's
  // document would take the first page's away as well.
  function TwoPages() {
    const [upper, setUpper] = useState(FIRST);
    return (
      <>
        {page(FIRST)}
        {page(upper)}
        <Text onPress={() => setUpper(SECOND)}>next</Text>
      </>
    );
  }
  renderScreen(<TwoPages />);
  await pressText('next');

  expect(screen.getAllByTestId(VIEW).map(view => view.props.children)).toEqual([FIRST, SECOND]);
  expect([...pdfFiles.values()]).toEqual([FIRST, SECOND]);
});

it('takes the document away when the session ends', async () => {
  const { store } = renderScreen(page(FIRST));
  await act(async () => void store.dispatch(logout()));

  expect(pdfFiles.size).toBe(0);
  // The route still holds the content after the logout, so it is the end of the session that hides
  // the document here.
  expect(screen.getByText(NO_DOCUMENT)).toBeOnTheScreen();
});

// No content and malformed content get different sentences. The malformed ones have, in turn, a
// space inside, characters of the URL-safe alphabet, padding in the middle and too much padding.
it.each<readonly [string | undefined, RegExp]>([
  [undefined, NO_DOCUMENT],
  ['', NO_DOCUMENT],
  ...['JVBE Ri0x', 'JVBE-i_x', 'JV=BERi0', 'JVBER==='].map(text => [text, /Belge açılamadı/] as const),
])('answers the content %p with a sentence', (content, sentence) => {
  renderScreen(page(content));

  expect(screen.getByText(sentence)).toBeOnTheScreen();
  expect(pdfFiles.size).toBe(0);
});

it('can try again after a failed write, and after the viewer gave up', async () => {
  // Only the first write throws. The first retry therefore brings up the viewer, whose error event
  // then makes the retry button appear a second time.
  writePdfFile.mockImplementationOnce(() => {
    throw new Error('No space left');
  });
  renderScreen(page(FIRST));
  await press('show_pdf_btn_retryPdf');

  fireEvent(screen.getByTestId(VIEW), 'error', new Error('Unreadable'));
  await press('show_pdf_btn_retryPdf');

  expect(screen.getByTestId(VIEW)).toHaveTextContent(FIRST);
  // The second retry must not leave the file of the earlier attempt beside its own.
  expect(pdfFiles.size).toBe(1);
});
