/*
 * Drives the confirmation step in a rendered navigator against a simulated backend, and checks the
 * texts shown, the requests sent and the routes left open. A test first sets up the member and how
 * the endpoints answer, then opens the step, approves the agreements where the payment needs them,
 * and confirms. Holding back, failing or dropping a reply at one endpoint brings about the
 * different endings: bought, refused, unknown, or staying on the step. The agreement tests at the
 * end work on the boxes and their sheets, and sell nothing.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { onToast } from '@/components/Toast/showToast';
import { goBack, reset } from '@/navigation/navigationService';
import { answerAlert, getShownAlert } from '@/platform/alert/alert';
import { engagement } from '@/platform/engagement/engagement';
import { GENERIC_ERROR_TEXT } from '@/services/api/apiError';
import { Endpoints } from '@/services/endpoints';
import { accepted, refused } from '@backend/envelope';
import { aCompanyMember, aMember } from '@backend/world/members';
import { anOwnedPackage } from '@backend/world/packages';
import { connectBackend } from '@test/connectBackend';
import { approveText, press, pressText, reach } from '@test/memberSteps';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { setConnected } from '@test/platform/connectivity/connectivity';
import {
  aCard,
  agreementBox,
  anOption,
  approveAgreements,
  approveAndConfirm,
  CONFIRM_BUTTON,
  followUnknownEnding,
  openConfirmation,
  shownResult,
} from '@test/purchase';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';

import { setAgreementsInfo } from '../paymentSection';

const { Account, Metadata, Payment, Report } = Endpoints;
const BOUGHT = 'Kredi Notunuz Oluşturuldu';

/**
 * An empty form is enough here: the mere presence of this object makes the report one about
 * somebody else.
 */
const ABOUT_ELIF = { type: 'personal', formData: {}, isThirdPartyPurchase: true } as const;

/**
 * Waits until the button can be pressed again, so that requests are counted after the attempt has
 * ended and not in the middle of it.
 */
const idle = () => waitFor(() => expect(screen.getByTestId(CONFIRM_BUTTON)).toBeEnabled());

describe('buying', () => {
  it('pays from the balance once, however often it is confirmed, and does not let the member leave meanwhile', async () => {
    const backend = await connectBackend({ members: [aMember({ balance: 100 })] });
    // The event list may already hold entries from before, so only what is added after this count
    // is compared.
    const eventsBefore = engagement.recentEvents().length;
    const { store } = await openConfirmation(backend);
    expect(await screen.findByDisplayValue('69,90 TL')).toBeOnTheScreen();
    await approveAgreements();

    // The reply is held back so that the repeated presses and both ways of going back fall within
    // the running sale.
    const answer = backend.hang(Report.Requests);
    // The first press sets `isBuying` before anything is awaited; a later one that still reaches
    // the handler returns at that flag, so five presses make one request.
    for (let count = 0; count < 5; count++) await move(() => fireEvent.press(screen.getByTestId(CONFIRM_BUTTON)));
    await move(pressBackButton);
    await press('credit_score_information_btn_back');
    expect(openRoutes()?.at(-1)).toBe('CreditScoreInformation');
    answer();

    // A balance of 100 less the price of 69.90 leaves 30.10.
    expect(await shownResult()).toEqual([BOUGHT, 'Kalan Veltora Bakiyesi:\n 30,10 TL']);
    expect(backend.requests(Report.Requests)).toHaveLength(1);
    expect(openRoutes()).toEqual(['BottomNavigation', 'PaymentResult']);
    // The approved texts belong to one sale, so they must be gone from the store once it has gone
    // through.
    expect(store.getState().payment.agreementsInfo).toEqual({ infoForm: null, serviceAgreement: null });
    const events = engagement.recentEvents().slice(eventsBefore);
    // `useApprovalEvents` counts each of the two agreements once and then the approval of both,
    // which makes the first three; the last comes with the purchase and so carries the price.
    expect(events.map(({ event }) => event.code)).toEqual(['nuatc', 'nuatc', 'twirg', 'thvai']);
    expect(events.at(-1)?.event).toMatchObject({ ea: 'Bireysel', eb: 'Veltora Kredi Notu', ee: '69.9' });
  });

  it('pays from a package without amount or agreements, and tells the uses left', async () => {
    // Three uses are left of product 9, and this purchase spends one of them, hence the 2 on the
    // result page.
    const owned = anOwnedPackage('KLASIK', { left: { 9: 3 } });
    const backend = await connectBackend({ members: [aMember({ packages: [owned] })] });
    const { packageCode, packageSaleId } = owned;
    await openConfirmation(backend, {
      selectedPaymentMethod: anOption('P'),
      selectedPackageForPayment: { packageCode, packageSaleId, productName: 'Klasik' },
    });
    expect(screen.queryByText(/Tutar/)).toBeNull();
    // With no boxes on the form, confirming works without any approval beforehand.
    expect(screen.queryByRole('checkbox')).toBeNull();

    await press(CONFIRM_BUTTON);
    expect(await shownResult()).toEqual([BOUGHT, expect.stringContaining('Kredi Notu Kalan Kullanım: 2 Adet')]);
  });

  it('charges a card at once when neither the member nor the bank wants 3-D Secure', async () => {
    const backend = await connectBackend({ members: [aCompanyMember()] });
    // The member gives up 3-D Secure for this card, which has no instalments either; the
    // instalment test below shows that those lead to the bank all the same.
    await openConfirmation(backend, { selectedCardForPayment: aCard({ use3DSecure: false }) });
    expect(screen.getByText('Firma Adı')).toBeOnTheScreen();
    expect(screen.getByText('Banka & Kredi Kartı\n1111 **** **** 4444')).toBeOnTheScreen();

    await approveAndConfirm();
    expect(await shownResult()).toEqual([BOUGHT, '']);
    // The result page alone would not tell a direct charge from one by way of the bank; that no
    // form was requested does.
    expect(backend.requests(Payment.ThreeDForm)).toEqual([]);
  });

  it('shows a paid report as bought, whatever else the server fails to answer', async () => {
    const backend = await connectBackend();
    // The reference number in this reply is what proves the sale. The two requests that fail
    // afterwards only add to the result page.
    backend.answer(Report.Requests, { status: 200, reportDetail: { referenceNo: 'VL1' } });
    backend.fail(Report.RequestDetail);
    backend.drop(Account.UserBalance);
    await openConfirmation(backend);

    await approveAndConfirm();
    // The second text stays empty because the remaining balance could not be read.
    expect(await shownResult()).toEqual([BOUGHT, '']);
    expect(screen.queryByText('İşleminize devam edilemiyor')).toBeNull();
    await pressText('Notunu Görüntüle');
    expect(openRoutes()).toEqual(['BottomNavigation', 'CreditScoreDetail']);
  });

  it('waits five seconds at most for what the result tells besides, and finds a report that did not come', async () => {
    const backend = await connectBackend();
    // A success without `reportDetail` still counts as bought, but leaves no reference by which
    // the report could be opened.
    backend.answer(Report.Requests, { status: 200 });
    backend.hang(Account.UserBalance);
    const { store } = await openConfirmation(backend);

    await approveAndConfirm();
    await waitFor(() => expect(backend.requests(Account.UserBalance).length).toBeGreaterThan(0));
    // The limit of 6000 ms leaves one second beyond the five that the page may wait for the
    // balance.
    expect(await screen.findByText(BOUGHT, {}, { timeout: 6000 })).toBeOnTheScreen();
    expect(store.getState().auth.isLoading).toBe(false);
    await pressText('Notunu Görüntüle');
    // Without a reference the same button opens the list of past reports, where the test before
    // reached the detail.
    expect(openRoutes()).toEqual(['BottomNavigation', 'PastReports']);
  });

  it('keeps the summary, and sells nothing, without a connection', async () => {
    const backend = await connectBackend();
    await openConfirmation(backend);
    await approveAgreements();
    // The connection goes only after the approvals, since their texts have to be fetched.
    setConnected(false);
    await press(CONFIRM_BUTTON);
    await waitFor(() => expect(getShownAlert()?.title).toBe('Bağlantı Problemi'));
    await move(() => answerAlert(getShownAlert()?.buttons[0]));
    expect(backend.requests(Report.Requests)).toEqual([]);

    setConnected(true);
    // The boxes are not approved again: the failed attempt must leave both the page and its
    // approvals as they were.
    await press(CONFIRM_BUTTON);
    expect((await shownResult())[0]).toBe(BOUGHT);
  });

  it('ends on the failure page alone when the purchase is refused', async () => {
    // A balance of 5 cannot cover the price of 69.90, so the backend itself refuses the sale.
    await openConfirmation(await connectBackend({ members: [aMember({ balance: 5 })] }));

    await approveAndConfirm();
    expect(await shownResult()).toEqual(['İşleminiz Başarısız', 'Bakiyeniz bu işlem için yeterli değil.']);
    // After a refusal nothing lies beneath the result, not even `BottomNavigation`, which a
    // successful sale keeps.
    expect(openRoutes()).toEqual(['PaymentResult']);
  });

  // Each row gives the wording for the title, the purchase for another, the place followed from
  // the unknown ending, and the routes then expected above `BottomNavigation`, the topmost last.
  it.each([
    ['own report', undefined, undefined, ['PastReports']],
    // It waits for her consent, or was made at once: who does not find it in the one place goes back to the other.
    ['report about somebody else', ABOUT_ELIF, 'Onay Bekleyenler', ['PastReports', 'PendingApproval']],
    ['report about somebody else', ABOUT_ELIF, 'Geçmiş Raporlar', ['PendingApproval', 'PastReports']],
  ])(
    'offers to pay for no %s again whose sale had no reply, but leads to it',
    async (_, purchaseForOther, place, pages) => {
      const backend = await connectBackend();
      // A dropped request gets no reply at all, so the app cannot know whether the sale took
      // place. Offering payment again could charge the member twice.
      backend.drop(Report.Requests);
      await openConfirmation(backend, { screenVariant: 'riskReport', purchaseForOther });

      await approveAgreements();
      await press('credit_score_information_btn_riskReport_button');
      await followUnknownEnding(place);
      expect(openRoutes()).toEqual(['BottomNavigation', ...pages]);
      // In the second row `PendingApproval` lies on top; going back uncovers `PastReports`, so the
      // tab can be checked in all three rows.
      if (pages.at(-1) !== 'PastReports') await move(goBack);
      expect(await screen.findByRole('tab', { name: 'Risk Raporu' })).toBeSelected();
    },
  );

  it('sells nothing more while the sale of a closed page runs, and tells when that ends unknown', async () => {
    const backend = await connectBackend();
    await openConfirmation(backend);
    await approveAgreements();
    let loseReply = () => {};
    // The executor runs at once, so `loseReply` already holds the rejecting function when the test
    // calls it further down.
    const lostSale = new Promise<Response>((_, reject) => (loseReply = () => reject(new TypeError('Lost'))));
    // Only the next fetch gets this promise, and that has to be the sale. It bypasses the backend,
    // which therefore records no report request for it.
    jest.spyOn(globalThis, 'fetch').mockReturnValueOnce(lostSale);
    await move(() => fireEvent.press(screen.getByTestId(CONFIRM_BUTTON)));

    // Paying from a package needs no agreements, so the second confirmation is not stopped by an
    // unticked box before it reaches the purchase.
    const byPackage = { screenVariant: 'veltoraCreditScore', selectedPaymentMethod: anOption('P') } as const;
    // The reset closes the page whose sale is still running. Its successor starts with its own
    // `isBuying` unset, so what holds back the second sale must outlive the page.
    await move(() => reset('CreditScoreInformation', byPackage));
    await screen.findByLabelText('İşlem Tarihi');
    await press(CONFIRM_BUTTON);
    await idle();
    // The lost sale never reached the backend, so a request found here could only come from the
    // second page.
    expect(backend.requests(Report.Requests)).toEqual([]);

    // The first sale ends only now, and its unknown ending must show although the page that began
    // it is closed.
    loseReply();
    await followUnknownEnding();
    expect(openRoutes()).toEqual(['BottomNavigation', 'PastReports']);
  });

  it('takes instalments to the bank, also when the member wants no 3-D Secure', async () => {
    const backend = await connectBackend();
    await openConfirmation(backend, { selectedCardForPayment: aCard({ use3DSecure: false, installment: '3' }) });
    expect(screen.getByText('69,90 TL')).toBeOnTheScreen();
    // Three instalments of 23.30 make up the full price of 69.90.
    expect(screen.getByText('3 x 23,30 TL')).toBeOnTheScreen();

    await approveAndConfirm();
    await reach('ThreeDSecure');
    // The report may not be requested before the bank has been visited, or it would be sold
    // unpaid.
    expect(backend.requests(Report.Requests)).toEqual([]);
    // The bank form takes the price and the instalment count as numbers, although the card holds
    // the count as the text '3', and the expiry date as four digits without a separator.
    expect(backend.requests(Payment.ThreeDForm)[0]?.body).toMatchObject({
      satisTutar: 69.9,
      kartNo: '1111222233334444',
      cvv: '123',
      sonKullanimTarihi: '1235',
      taksitSayisi: 3,
      successUrl: expect.stringMatching(/\/ers\/anasayfa\/odeme\/ThreeDSecureGateWay_success$/),
    });
  });

  // The first reply is refused with a reason, which is shown word for word. The second is accepted
  // but brings no form, so it counts as a failure too and gets a fixed text.
  it.each([
    [refused('K100', 'Kartınız internet alışverişine kapalı.'), 'Kartınız internet alışverişine kapalı.'],
    [{ ...accepted, formContent: '' }, 'Ödeme işlemi gerçekleştirilemedi.'],
  ])('stays, and says why, when the bank form is refused with %j', async (reply, text) => {
    const backend = await connectBackend();
    backend.answer(Payment.ThreeDForm, reply);
    await openConfirmation(backend, { selectedCardForPayment: aCard() });

    await approveAndConfirm();
    expect(await screen.findByText(text)).toBeOnTheScreen();
    expect(openRoutes()?.at(-1)).toBe('CreditScoreInformation');
    expect(backend.requests(Report.Requests)).toEqual([]);
  });

  it('tells of a bank form that failed to come, and lets the member try again', async () => {
    const backend = await connectBackend();
    backend.fail(Payment.ThreeDForm);
    await openConfirmation(backend, { selectedCardForPayment: aCard() });
    const toasts: string[] = [];
    // Toasts are collected over both attempts, so the comparison at the end also proves that the
    // second one raised none.
    const stopListening = onToast(({ text1 }) => toasts.push(text1));

    await approveAndConfirm();
    await idle();
    backend.restore(Payment.ThreeDForm);
    // The approvals survive the failed attempt, so a single press is enough to try again.
    await press(CONFIRM_BUTTON);
    await reach('ThreeDSecure');
    stopListening();
    expect(toasts).toEqual([GENERIC_ERROR_TEXT]);
  });

  it('asks again for a profile that did not come, and sends nothing without one', async () => {
    const backend = await connectBackend();
    backend.fail(Account.User);
    await openConfirmation(backend, { selectedCardForPayment: aCard() });
    // Opening the step has already asked for the profile in vain; counting from here isolates the
    // one further request that confirming makes.
    const askedBefore = backend.requests(Account.User).length;

    await approveAndConfirm();
    await idle();
    expect(backend.requests(Account.User)).toHaveLength(askedBefore + 1);
    // `buy` gives up before the purchase when the store still holds no profile, so no card data is
    // sent.
    expect(backend.requests(Payment.ThreeDForm)).toEqual([]);

    backend.restore(Account.User);
    await press(CONFIRM_BUTTON);
    await reach('ThreeDSecure');
  });

  it('leads a link to the payment step, whatever text it carries', async () => {
    const backend = await connectBackend();
    // The link carries the bare text H, where the step expects an object with a `paymentOption`.
    // Such a text must not pass for a chosen method.
    await renderNavigator({ loggedIn: { backend }, link: 'credit-score-info?selectedPaymentMethod=H' });

    await screen.findByText('Bakiyenden Öde');
    expect(openRoutes()).not.toContain('CreditScoreInformation');
    expect(backend.requests(Report.Requests)).toEqual([]);
  });
});

describe('the agreements', () => {
  it('are ticked by their approval, also when the box was pressed twice', async () => {
    await openConfirmation(await connectBackend());
    await move(() => fireEvent.press(agreementBox('infoFormAgreement')));
    // A plain toggle would be off again after two presses. The approval has to set the tick, not
    // flip it.
    await move(() => fireEvent.press(agreementBox('infoFormAgreement')));
    await approveText('Okudum, onaylıyorum');
    expect(agreementBox('infoFormAgreement')).toBeChecked();
  });

  it('lose their tick when dismissed, and must be approved anew once unticked', async () => {
    const backend = await connectBackend();
    await openConfirmation(backend);
    await approveAgreements();

    // This press unticks the approved box; the next one ticks it again and asks for its sheet.
    await move(() => fireEvent.press(agreementBox('serviceAgreement')));
    // Looked up beforehand, so that nothing stands between the renewed tick and the press on the
    // button.
    const confirm = screen.getByTestId(CONFIRM_BUTTON);
    await move(() => fireEvent.press(agreementBox('serviceAgreement')));
    // Ticked, but its sheet is only about to open.
    await act(async () => fireEvent.press(confirm));
    await screen.findByText('Hizmet Sözleşmesi');
    await move(pressBackButton);

    await waitFor(() => expect(agreementBox('serviceAgreement')).not.toBeChecked());
    expect(agreementBox('infoFormAgreement')).toBeChecked();
    // One box is now unticked, so validation turns the press away before the purchase is tried.
    await press(CONFIRM_BUTTON);
    await idle();
    expect(backend.requests(Report.Requests)).toEqual([]);
    // Three sheets were opened but only two texts requested: the reopened one needs a new
    // approval, not a new download.
    expect(backend.requests(Metadata.Agreement).map(({ body }) => body?.agreementType)).toEqual(['2', '1']);
  });

  it("cannot be approved without their own text, not even with another product's", async () => {
    const backend = await connectBackend();
    backend.fail(Metadata.Agreement);
    const { store } = await openConfirmation(backend);
    // Plants the text of another package under the same agreement type, as an earlier visit to the
    // step might have left it.
    await move(() => store.dispatch(setAgreementsInfo({ type: 'infoForm', packageCode: 'OTHER', content: 'Başka' })));

    await move(() => fireEvent.press(agreementBox('infoFormAgreement')));
    await screen.findByText('Tekrar Dene');
    // Neither the planted text nor the approval button may show, as the member would otherwise
    // approve what does not belong to this purchase.
    expect(screen.queryByText(/Başka|^Okudum/)).toBeNull();
    backend.restore(Metadata.Agreement);
    await pressText('Tekrar Dene');
    // The agreement comes as markup, so an opening heading tag shows that the real text has
    // arrived.
    await screen.findByText(/<h\d/);
    await move(pressBackButton);

    // Having seen the text is not enough: closing the sheet without approving it takes the tick
    // away.
    await waitFor(() => expect(agreementBox('infoFormAgreement')).not.toBeChecked());
  });
});
