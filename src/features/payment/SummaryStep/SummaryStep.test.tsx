/*
 * Renders the last purchase step against a test backend and follows it to the request it sends or
 * the refusal it shows. Both cases concern cheque reports: one is bought with option 'H' and ends
 * in a report request, the other is paid by card and stops at the bank's form.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { engagement } from '@/platform/engagement/engagement';
import { Endpoints } from '@/services/endpoints';
import { refused } from '@backend/envelope';
import { connectBackend } from '@test/connectBackend';
import { pressText } from '@test/memberSteps';
import { aCard, anOption, approveAgreements } from '@test/purchase';
import { renderScreen } from '@test/renderScreen';

import { SummaryStep } from './SummaryStep';

const { Payment, Report } = Endpoints;
const checkNo = 'ABC 01 0000000001 0901 00001 0000000000000001 09876543210 ABCDEF0123456789';
/**
 * The masked name comes from this object, while the drawer's number has to be read out of
 * `checkNo`.
 */
const kkckCheckInfo = { productId: '21', checkNo, checkOwnerMasked: 'E** Z*****' };

it("names a cheque's drawer, and buys the report on that very cheque", async () => {
  const backend = await connectBackend();
  const data = { kkckCheckInfo, selectedPaymentMethod: anOption('H') };
  renderScreen(<SummaryStep screenVariant="qrReport" data={data} />, { loggedIn: { backend } });

  expect(await screen.findByText('E** Z*****')).toBeOnTheScreen();
  // The label shows that the drawer was taken for a company, and the masked value keeps the first
  // two of ten characters.
  await waitFor(() => expect(screen.getByLabelText('Vergi Kimlik Numarası').props.value).toBe('98********'));
  await approveAgreements();
  expect(engagement.recentEvents().at(-1)?.event).toMatchObject({ code: 'twirg', eb: 'Karekodlu Çek Raporu' });
  await pressText('Devam Et');

  // The same `checkNo` must arrive unchanged as `qrContent`; otherwise the report would be about
  // another cheque.
  await waitFor(() => expect(backend.requests(Report.Requests)).toHaveLength(1));
  expect(backend.requests(Report.Requests)[0]?.body).toMatchObject({ productId: '21', qrContent: checkNo });
});

it("tells why the bank's form for a cheque report is refused", async () => {
  const backend = await connectBackend();
  backend.answer(Payment.ThreeDForm, refused('K100', 'Kartınız internet alışverişine kapalı.'));
  const data = { selectedPaymentMethod: anOption('K'), selectedCardForPayment: aCard() };
  renderScreen(<SummaryStep screenVariant="checkReport" data={data} />, { loggedIn: { backend } });

  // The date row shows that the summary has been drawn, so the agreements are approved only after
  // that.
  await screen.findByLabelText('İşlem Tarihi');
  await approveAgreements();
  await pressText('Devam Et');
  expect(await screen.findByText('Kartınız internet alışverişine kapalı.')).toBeOnTheScreen();
});
