/*
 * Pins how consent HTML turns into plain text and when the viewer lets it be approved.
 */
import { screen } from '@testing-library/react-native';

import { stripHtml } from '@/services/format/stripHtml';
import { renderScreen } from '@test/renderScreen';

import { ConsentHtmlViewer } from './ConsentHtmlViewer';

// Paragraphs part with a blank line, list items get a bullet, and tags match in either case.
it.each([
  ['<p>A</p><P>B</P><ul><li>x</li></ul>', 'A\n\nB\n\n• x'],
  ['a<br />b<br>c &amp; <b>d</b>', 'a\nbc &amp; d'],
])('reads %j as %j', (html, text) => expect(stripHtml(html)).toBe(text));

it.each([undefined, '<p> </p>'])('offers no approval of %j', html => {
  renderScreen(<ConsentHtmlViewer title="Rıza" html={html} buttonTitle="Onayla" onApprove={() => {}} />);
  expect(screen.getByTestId('consent_html_viewer_approve_button')).toBeDisabled();
});
