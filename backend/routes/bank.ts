/*
 * Serves the HTML pages of a card payment at the bank: a start page, the answer to the code, and
 * the return pages under the site's own paths. The bank's pages find their payment by the posted
 * transactionId, and then either show the code form or let decide settle the payment and build the
 * page that carries the verdict on. The payment object in world is the memory between requests: it
 * keeps the state and the tries left.
 */
import { THREE_D_SECURE_PATHS } from '@/features/payment/paymentCodes';

import type { Api } from '../api';
import { BANK_PATHS, codePage, unknownPaymentPage, verdictPage } from '../pages/bankPages';
import type { Fields } from '../pages/page';
import { returnPage } from '../pages/returnPage';
import { findCardPayment, type CardPayment } from '../world/cardPayments';
import { kindOfCard } from '../world/cards';

/** The verdict of a payment that has one already stands. */
function decide(payment: CardPayment, verdict: 'approved' | 'refused') {
  // A second verdict changes nothing: after a refusal, posting the right code still leads to the
  // error page.
  if (payment.state === 'open') payment.state = verdict;
  const { state, transactionId: MD, proof: PaRes } = payment;
  return state === 'approved'
    ? verdictPage(payment.successUrl, { MD, PaRes, mdStatus: '1' })
    : verdictPage(payment.errorUrl, { MD, mdStatus: '0' });
}

/** The card's bank, and the two pages of the web branch to which it posts its verdict. */
export function bankRoutes({ server, world }: Api) {
  function onPost(path: string, answer: (fields: Fields, ownAddress: string) => string) {
    server.post<{ Body: Record<string, unknown> | undefined }>(path, ({ body = {}, protocol, host }, reply) => {
      // Values become strings here, so the handlers can compare fields such as the code with ===.
      // A field that was not posted stays undefined.
      const fields = Object.fromEntries(Object.entries(body).map(([name, value]) => [name, String(value)]));
      return reply.type('text/html; charset=utf-8').send(answer(fields, `${protocol}://${host}${path}`));
    });
  }

  const atBank = (path: string, answer: (payment: CardPayment, fields: Fields) => string) =>
    onPost(path, fields => {
      const payment = findCardPayment(world, fields.transactionId);
      return payment ? answer(payment, fields) : unknownPaymentPage();
    });

  atBank(BANK_PATHS.start, payment => {
    const card = kindOfCard(payment.cardEnding);
    if (card === 'trusted') return decide(payment, 'approved');
    if (card === 'declined') return decide(payment, 'refused');
    world.announce(`SMS to ${payment.member.phone}: the bank's code for your payment is ${payment.code}`);
    return codePage(payment);
  });

  atBank(BANK_PATHS.answer, (payment, { code, givesUp }) => {
    if (!givesUp && code === payment.code) return decide(payment, 'approved');
    // Giving up uses a try as well, but refuses at once. With one try left, a wrong code brings
    // the count to 0 and refuses; with two left, the form comes back.
    payment.triesLeft -= 1;
    return givesUp || payment.triesLeft <= 0 ? decide(payment, 'refused') : codePage(payment, true);
  });

  for (const path of Object.values(THREE_D_SECURE_PATHS)) {
    onPost(path, (fields, ownAddress) => returnPage(ownAddress, fields));
  }
}
