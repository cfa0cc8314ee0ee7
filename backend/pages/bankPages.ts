/*
 * Builds the HTML pages of a bank's 3D Secure step for a card payment. The code page posts the
 * transaction's id and the typed code to the bank's answer path, and can be shown again with a
 * warning after a wrong code. The verdict page then carries the result back to the shop by a form
 * that sends itself. The functions only turn their arguments into text; they neither check the
 * code nor change the payment.
 */
import { dayjs } from '@/services/calendar';
import { formatExactLiras } from '@/services/format';

import type { CardPayment } from '../world/cardPayments';
import { maskPhone } from '../world/members';
import { escapeHtml, forwardingForm, hiddenFields, page, type Fields } from './page';

/**
 * The code form posts to `answer`, so the route that judges the code must listen at the same path.
 */
export const BANK_PATHS = { start: '/bank/3d', answer: '/bank/3d/answer' };

// Deliberately not Veltora's look: the member should see that they are at their bank.
const STYLE = `
* { box-sizing: border-box; margin: 0 }
body { font: 15px/1.45 system-ui, sans-serif; color: #15302e; background: #f1f6f5 }
header { display: flex; align-items: center; gap: 10px; padding: 16px 24px; color: #fff; background: #0b5d57 }
header b { flex: 1; font-size: 18px }
header span { padding: 2px 10px; border: 1px solid #ffffff80; border-radius: 12px; font-size: 12px }
main { display: grid; gap: 14px; padding: 20px 24px }
h1 { font-size: 20px }
dl { display: grid; grid-template-columns: auto 1fr; gap: 8px 16px; padding: 14px 16px; border-radius: 12px; background: #fff }
dt, p { color: #4d6462 }
dd { font-weight: 600; text-align: right }
form { display: grid; gap: 10px }
label { font-weight: 600 }
input, button { width: 100%; height: 48px; border-radius: 10px; font: inherit; font-weight: 600 }
input { border: 1px solid #7d9492; font-size: 22px; letter-spacing: 8px; text-align: center; outline-color: #0b5d57 }
button { border: 0; color: #fff; background: #0b5d57; cursor: pointer }
button[formnovalidate] { color: #0b5d57; background: none }
[role=alert] { color: #b3261e }`;

const MARK = `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="#fff" stroke-width="2"
  stroke-linecap="round" stroke-linejoin="round"><path d="M3 9l9-6 9 6zM6 13v4M12 13v4M18 13v4M3 21h18"/></svg>`;

/**
 * `content` goes into the page as it stands, so whoever builds it must escape values that could
 * hold markup.
 */
const bankPage = (content: string) =>
  page('Örnek Bank', `<header>${MARK}<b>Örnek Bank</b><span>3D Secure</span></header><main>${content}</main>`, STYLE);

/**
 * `triesLeft` is printed as it is, so it must be lowered before the page is built again with
 * `wasWrong`. The transaction's id travels in a hidden field, which ties the posted code to its
 * payment. The second button skips the browser's check of the required code, so a member can give
 * up with the field empty; only that button sends `givesUp=1`. The date shown is the moment of
 * rendering, not one kept with the payment.
 */
export const codePage = ({ transactionId, amount, cardEnding, member, triesLeft }: CardPayment, wasWrong = false) =>
  bankPage(`
    <h1>Ödemenizi onaylayın</h1>
    <dl>
      <dt>İşyeri</dt><dd>Veltora</dd>
      <dt>Tutar</dt><dd>${formatExactLiras(amount)}</dd>
      <dt>Kart</dt><dd>•••• ${escapeHtml(cardEnding)}</dd>
      <dt>Tarih</dt><dd>${dayjs().format('DD.MM.YYYY HH:mm')}</dd>
    </dl>
    <p>${maskPhone(member.phone)} numaralı telefonunuza gönderdiğimiz 6 haneli kodu girin.</p>
    <form method="post" action="${BANK_PATHS.answer}">
      ${hiddenFields({ transactionId })}
      <label for="code">Doğrulama kodu</label>
      <input id="code" name="code" inputmode="numeric" autocomplete="one-time-code" maxlength="6" required>
      ${wasWrong ? `<p role="alert">Kod hatalı. ${triesLeft} deneme hakkınız kaldı.</p>` : ''}
      <button>Ödemeyi Onayla</button>
      <button name="givesUp" value="1" formnovalidate>Vazgeç</button>
    </form>`);

/**
 * The fields are escaped on their way into the form, so callers pass them raw.
 */
export const verdictPage = (returnAddress: string, fields: Fields) =>
  bankPage(`<p>İşyerine yönlendiriliyorsunuz…</p>${forwardingForm(returnAddress, fields)}`);

export const unknownPaymentPage = () => bankPage('<h1>İşlem bulunamadı</h1>');
