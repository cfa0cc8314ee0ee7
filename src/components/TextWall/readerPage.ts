import { config } from '@/config';

import type { AppTheme } from '../theme/themes';

/** The text fades out over this many points where it goes on. Its end stands clear of them. A low page has less to give. */
const FADE = 28;
const LARGEST_FADE = 0.25;

/**
 * Our script in the page. Sent the key, it pages down and answers "<key> more <page> <pages>" or "<key> end", by where
 * the reader stood when asked. A pressed link, also by the middle button, is not followed but reported as
 * "<key> link <address>".
 * It can fetch nothing of ours, so it asks for the font with "<key> font".
 * Escape is passed on, so that the sheet closes, and so is "Touch" for all that a reader does, who else would count as
 * idle.
 */
const readerScript = (key: string) => `(function () {
  var page = document.documentElement, isWhole = false;
  function post(text) { window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*'); }
  addEventListener('DOMContentLoaded', function () { isWhole = true; });
  post('${key} font');
  addEventListener('message', function (event) {
    var font = String(event.data).split('${key} font ')[1];
    if (font) document.fonts.add(new FontFace('Reader', 'url(data:font/woff2;base64,' + font + ')'));
    if (event.data !== '${key}' || !isWhole) return;
    var turn = innerHeight - Math.min(${FADE}, innerHeight * ${LARGEST_FADE}), below = page.scrollHeight - innerHeight - scrollY;
    var shown = Math.round(scrollY / turn) + 2, left = Math.ceil((below - turn - 1) / turn);
    scrollBy({ top: turn, behavior: matchMedia('(prefers-reduced-motion: reduce)').matches ? 'auto' : 'smooth' });
    post('${key} ' + (below <= 1 ? 'end' : 'more ' + shown + ' ' + (shown + Math.max(left, 0))));
  }, true);
  function follow(event) {
    var link = event.button < 2 && event.target.closest('a, area');
    if (!link) return;
    event.preventDefault();
    var address = (link.getAttribute('href') || '').trim();
    var place = address[0] === '#' && document.getElementById(address.slice(1));
    place ? place.scrollIntoView() : post('${key} link ' + address);
  }
  ['click', 'auxclick'].forEach(function (type) { addEventListener(type, follow, true); });
  addEventListener('keydown', function (event) { if (event.key === 'Escape') post('Escape'); });
  var touchedAt = 0;
  ['pointerdown', 'wheel', 'keydown', 'scroll', 'focusin'].forEach(function (type) {
    addEventListener(type, function () {
      if (Date.now() - touchedAt < 1000) return;
      touchedAt = Date.now();
      post('Touch');
    }, { capture: true, passive: true });
  });
})();`;

const readerStyle = ({ colors, dark }: AppTheme) => `
  html, body { height: auto !important; overflow: visible !important; }
  html { background: ${colors.background}; color-scheme: ${dark ? 'dark' : 'light'}; scrollbar-width: thin; }
  html::after {
    content: ''; position: fixed; inset: auto 0 0; height: min(${FADE}px, ${LARGEST_FADE * 100}vh); pointer-events: none;
    background: linear-gradient(transparent, ${colors.background});
  }
  body { margin: 0; padding-bottom: ${FADE}px; color: ${colors.primaryText}; font: 15px/1.55 Reader, system-ui, sans-serif; overflow-wrap: break-word; }
  h1, h2, h3 { font-size: 1.1em; line-height: 1.3; }
  img, table { max-width: 100%; }
  ${dark ? `body, body * { color: ${colors.primaryText} !important; background: none !important; }` : ''}
  a[href] { color: ${colors.accentText} !important; }`;

/** The first can lead elsewhere by itself. A shadow root would hide its links from our script. */
const DEFUSED_ATTRIBUTES = /http-equiv|shadowroot/gi;

/** The page around a server's text. The text may style itself, but can neither run a script nor lead elsewhere. */
export function readerPage(text: string, key: string, theme: AppTheme) {
  const policy = `script-src 'nonce-${key}'; frame-src 'none'; object-src 'none'; form-action 'none'; base-uri 'none'`;
  return `<!DOCTYPE html><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<meta http-equiv="Content-Security-Policy" content="${policy}">
<script nonce="${key}">${readerScript(key)}</script><style>${readerStyle(theme)}</style>
${text.replace(DEFUSED_ATTRIBUTES, 'data-$&')}`;
}

/** Links in a legal text open on our two sites and in the mail application, and nowhere else. */
export function isAllowedLink(address: string) {
  try {
    const { protocol, host } = new URL(address);
    const ourHosts = [config.OPERATOR_SITE_HOST, config.PRODUCT_SITE_HOST].map(name => name.toLowerCase());
    return protocol === 'mailto:' || (['http:', 'https:'].includes(protocol) && ourHosts.includes(host));
  } catch {
    return false;
  }
}
