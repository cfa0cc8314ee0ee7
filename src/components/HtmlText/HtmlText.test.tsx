/*
 * Checks the reader of HTML through a compact notation, then the component itself through a press
 * on a link.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { addressOpener } from '@test/platform/addressOpener/addressOpener';
import { renderScreen } from '@test/renderScreen';

import { HtmlText } from './HtmlText';
import { readHtml, type Span } from './readHtml';

/**
 * Bold is written as *a*, italic as _a_, and an address follows in brackets. Bold hides italic
 * here, and underlining is not shown.
 */
const shown = ({ text, isBold, isItalic, address }: Span) =>
  (isBold ? `*${text}*` : isItalic ? `_${text}_` : text) + (address ? `(${address})` : '');
/**
 * One > stands for each level of list depth, so '>> • b' is a bullet in a list within a list.
 */
const linesOf = (html: string) =>
  readHtml(html).map(({ spans, marker, depth, isHeading }) =>
    [isHeading && '#', '>'.repeat(depth), marker, spans.map(shown).join('')].filter(Boolean).join(' '),
  );

// Unclosed and stray tags still give sensible blocks, and script or style text disappears. Links
// with another scheme or none keep their words but lose the address, even when the scheme is spelt
// with an entity.
it.each([
  ['<p>\n  Bir <b>iki</b>\n <em>üç</em> </p><p>Dört', ['Bir *iki* _üç_', 'Dört']],
  ['<br>Bir<br><BR/> İki<br>', ['Bir\n\nİki']],
  ['<h2>Başlık</h2>&Ccedil;ek &amp; &lt;b&gt;&nbsp;&#8378;', ['# Başlık', 'Çek & <b>\u00a0₺']],
  ['<ol><li><p>a</p><ul><li>b</ul><li>c</ol>d', ['> 1. a', '>> • b', '> 2. c', 'd']],
  ['<table><tr><td>a<td>b<tr><td>c</table>', ['a b', 'c']],
  ['<strong>a</i></strong></div><unknown>b', ['*a*b']],
  ['a<script>alert("<p>x")</script><style>p{}</style><!-- c --><svg><text>x</text></svg><img onerror=x>b', ['ab']],
  ['<a href=" HTTPS://a.example/?a=1&amp;b=2">a</a>', ['a(HTTPS://a.example/?a=1&b=2)']],
  ['<a href="java&#115;cript:x//https://a">a</a><a href="tel:1">b</a><a href="//a.example">c</a>', ['abc']],
  ['<a href="https://a.example">&Ccedil;ek ko&#351;ulu</a>', ['Çek koşulu(https://a.example)']],
  ['<header>a</header><figure>b<figcaption>c</figure>d', ['a', 'b', 'c', 'd']],
  ['<ol start="4"><li>a<li>b</ol><ol start="x"><li>c', ['> 4. a', '> 5. b', '> 1. c']],
  ['<p> </p>', []],
])('reads %j', (html, lines) => {
  expect(linesOf(html)).toEqual(lines);
});

it('survives any depth of nesting', () => {
  // With 20,000 unclosed tags, a reader that called itself for each level could exhaust the stack.
  expect(linesOf(`${'<span>'.repeat(20_000)}a`)).toEqual(['a']);
});

it('opens a link outside the application', () => {
  renderScreen(<HtmlText html='Bkz. <a href="https://a.example">koşullar</a>' />);
  fireEvent.press(screen.getByText('koşullar'));
  expect(addressOpener.open).toHaveBeenCalledWith('https://a.example');
});
