/*
 * Drives the report-sharing pages by links and presses, then checks both what the screen shows and
 * which requests reached the backend. `start` sets up two members who have each asked the other
 * for a report, and its `open` and `openAnswer` render a page with the first one logged in. A
 * scripted answer or failure is set before the step that triggers its request, and `restore` lifts
 * it so that the same page can try again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getCurrentScreen } from '@/navigation/navigationService';
import { answerAlert, getShownAlert } from '@/platform/alert/alert';
import { Endpoints } from '@/services/endpoints';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { requestReport } from '@backend/world/reportRequests';
import { connectBackend } from '@test/connectBackend';
import { approveText, press, pressText, reach } from '@test/memberSteps';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';

const { PendingList, MyRequest, RequestDetail, Reply, CancelRequest, Agreement } = Endpoints.Permission;
const APPROVE = 'waiting_approval_detail_btn_approve';
const FIRST_CARD = 'waiting_approval_btn_cardButton_0';
/**
 * The code counts as a denial both in a refused reply and in the error body of a failed call, so
 * the hub is tested with it under several HTTP statuses.
 */
const NOT_AUTHORISED = { hataKodu: 'Y004' };

/**
 * Hidden elements are included because a box is also checked while a sheet covers the page.
 */
const box = (name: string) =>
  screen.getByTestId(`waiting_approval_detail_checkbox_${name}`, { includeHiddenElements: true });
const tick = (name: string) => move(() => fireEvent.press(box(name)));

/** Elif has asked the member for a risk report, and the member has asked her. */
async function start(member: Member = aMember()) {
  const elif = aMember({ memberNo: 2, tckn: '90000000032', firstName: 'Elif', lastName: 'Demir' });
  const backend = await connectBackend({ members: [member, elif] });
  // The first member asks and the second owns the report, so these two calls point in opposite
  // directions.
  const toMe = requestReport(backend.world, elif, member, 4);
  const own = requestReport(backend.world, member, elif, 8);
  const open = (link: string) => renderNavigator({ link, loggedIn: { backend } });
  // The link itself carries the time left, here "5 dakika", which the test of the late press uses
  // up.
  async function openAnswer(query = 'kalanSure=5%20dakika') {
    await open(`waiting-approval-detail?talepId=${toMe.id}&token=${toMe.token}&${query}`);
    // The masked name comes from the loaded record, so finding it means that the page is ready for
    // presses.
    await screen.findByText('E*** D****');
  }
  return { backend, toMe, own, open, openAnswer };
}

/**
 * The second box stays unticked at the press that opens its text, and only approving the text can
 * tick it. The last line waits for that sheet to go, so that the next press meets the page again.
 */
async function giveConsents() {
  await tick('clarificationText');
  await approveText('Okudum');
  await tick('explicitConsentDataAccess');
  expect(box('explicitConsentDataAccess')).not.toBeChecked();
  await pressText('Okudum, Onayladım');
  await waitFor(() => expect(screen.queryByText('Okudum, Onayladım')).not.toBeOnTheScreen());
}

/**
 * Refusing takes a press on the page and another on the confirming sheet. Time may pass between
 * the two, which one test below exploits.
 */
async function refuse() {
  await press('waiting_approval_detail_btn_reject');
  await pressText('Evet, Reddet');
}

// One test moves `Date.now` five minutes ahead; left in place, that would shift the clock of the
// tests after it.
afterEach(() => jest.restoreAllMocks());

describe('the hub', () => {
  it('counts only what is still live, and hands its list on without a second load', async () => {
    const { backend, open } = await start();
    // Only the middle row is live: the first has no minutes left, and a missing time is read as an
    // empty text. The count is therefore 1, and the card that remains is "Kişi 1".
    const rows = ['0 saat 0 dakika', '45 dakika', undefined].map((time, index) => ({
      talepEdenUnvan: `Kişi ${index}`,
      talepOnayIcinKalanSure: time,
    }));
    backend.answer(PendingList, { hataKodu: 'E000', onayBekleyenTalepListesi: rows });
    await open('report-sharing-approvals');
    await pressText('Onayımı Bekleyenler (1)');

    expect(await screen.findByText('Onayımı Bekleyen Talepler')).toBeOnTheScreen();
    expect(screen.getAllByTestId(/^waiting_approval_btn_cardButton/)).toHaveLength(1);
    // The 45 minutes are worded anew: 45 / 60 gives 0 whole hours, and the remainder is 45.
    expect(screen.getByTestId(FIRST_CARD)).toHaveTextContent(/Kişi 1.*0 saat 45 dakika/);
    // The list page was handed a list with an entry in it, so its own read is skipped and the
    // hub's request stays the only one.
    expect(backend.requests(PendingList)).toHaveLength(1);
  });

  it.each([200, 400, 420])('blocks the second card alone for a user who may not answer (HTTP %i)', async status => {
    const { backend, open } = await start();
    backend.answer(PendingList, NOT_AUTHORISED, { status });
    await open('report-sharing-approvals');
    await screen.findByText('Onay Bekleyenler (1)');
    await pressText('Onayımı Bekleyenler');
    await screen.findByText('Bu sayfayı görüntülemek için yetkiniz bulunmamaktadır.');
    await pressText('Tamam');
    // The member's own requests come from another endpoint, so their card keeps its count and
    // still opens.
    await pressText('Onay Bekleyenler (1)');
    await reach('PendingApproval');
  });

  it('says so when a list has not come, and asks again', async () => {
    const { backend, open } = await start();
    backend.fail(MyRequest);
    await open('report-sharing-approvals');
    await screen.findByText('Tekrar Dene');
    backend.restore(MyRequest);
    await pressText('Tekrar Dene');
    expect(await screen.findByText('Onay Bekleyenler (1)')).toBeOnTheScreen();
  });
});

describe('the requests that await the member', () => {
  it('tells a user who may not answer so, and not that nothing waits', async () => {
    const { open } = await start(aCompanyMember({ roleId: 99 }));
    // A link can only carry text, and `x` is not an array, so it does not pass for a handed list
    // and the page loads its own.
    await open('waiting-approval?approvalList=x');
    expect(await screen.findByText(/sadece firma yetkilisi/)).toBeOnTheScreen();
    expect(screen.queryByTestId('waiting_approval_text_emptyText')).toBeNull();
  });

  it('opens the error sheet at each press of a request that has been withdrawn', async () => {
    const { toMe, open } = await start();
    await open('waiting-approval');
    await screen.findByTestId(FIRST_CARD);
    // The request is withdrawn after the list has loaded, so the card is still there to press
    // although the server no longer accepts it.
    toMe.state = 'cancelled';
    // The second round shows that the same error opens the sheet again after it was closed, even
    // though the failure itself has not changed.
    for (let presses = 0; presses < 2; presses++) {
      await press(FIRST_CARD);
      await screen.findByText('Veri Yüklenemedi');
      await press(screen.getByTestId(/close/).props.testID);
      await waitFor(() => expect(screen.queryByText('Veri Yüklenemedi')).not.toBeOnTheScreen());
    }
    expect(screen.getByText(/geri çekilmiş/)).toBeOnTheScreen();
    expect(getCurrentScreen()).toBe('WaitingApproval');
  });
});

describe('an answer', () => {
  it('needs the consents of a person, also to refuse, and carries them', async () => {
    const { backend, toMe, openAnswer } = await start();
    await openAnswer();
    await refuse();
    await screen.findByText('Devam etmek için onay kutusunu işaretleyin.');
    expect(backend.requests(Reply)).toEqual([]);

    await giveConsents();
    await refuse();
    await screen.findByText('Rapor Paylaşım Onayı Reddedildi');
    // A refusal carries the same fields as an approval. The one-time duration, held as the text
    // '0', goes out as the number 0.
    expect(backend.requests(Reply)[0]?.body).toMatchObject({
      approve: false,
      requestId: toMe.id,
      token: toMe.token,
      permissionTime: 0,
      explicitConsentDataAccess: true,
      explicitConsentDataProcess: false,
      lightingTextClicked: true,
    });
  });

  it("words a company's sentence from the record and the chosen duration, never from the link", async () => {
    const { backend, toMe, openAnswer } = await start(aCompanyMember());
    // The link names a false report and owner. The sentence to which a company agrees must come
    // from the loaded record, so neither may appear.
    await openAnswer('kalanSure=5%20dakika&raporTuru=Sahte&talepEdilenUnvan=Sahte');
    expect(screen.getByText(/Tekstil.*Risk raporunun, Elif Demir tarafından alınmasına/)).toBeOnTheScreen();
    expect(screen.queryByText(/Sahte/)).toBeNull();

    await tick('clarificationText');
    await pressText('Tek Seferlik');
    await pressText('6 Ay');
    await screen.findByText(/ilave onayım gerekmeksizin/);
    // A new duration changes the sentence, so the tick given to the old wording is dropped and has
    // to be given again before approving.
    expect(box('clarificationText')).not.toBeChecked();
    await tick('clarificationText');
    await press(APPROVE);
    await screen.findByText('Rapor Paylaşım Onayı Verildi');
    // The company's single tick yields both data consents, while `lightingTextClicked` stays false
    // because no text was opened on the way.
    expect(backend.requests(Reply)[0]?.body).toMatchObject({
      permissionTime: 6,
      explicitConsentDataAccess: true,
      explicitConsentDataProcess: true,
      lightingTextClicked: false,
    });
    // Asking again for the same report finds it approved, as the six months outlast the one
    // request that was answered.
    expect(requestReport(backend.world, toMe.requester, toMe.owner, 4).state).toBe('approved');
  });

  it('counts no tick whose text is unread, and asks for a failed text again', async () => {
    const { backend, openAnswer } = await start();
    // Markup around a mere space holds nothing to read, so it must lead to the retry button and
    // not to a text that can be approved.
    backend.answer(Agreement, { hataKodu: 'E000', agreementContent: '<p> </p>' });
    await openAnswer();
    await tick('clarificationText');
    await screen.findByText('Tekrar Dene');
    expect(box('clarificationText')).toBeChecked();
    expect(screen.queryByText('Okudum')).toBeNull();
    // Until its text has been read the tick is provisional: pressing approve takes it back, and
    // the last check shows that no answer was sent.
    await move(() => fireEvent.press(screen.getByTestId(APPROVE, { includeHiddenElements: true })));
    expect(box('clarificationText')).not.toBeChecked();

    backend.restore(Agreement);
    await giveConsents();
    // The two requests are the blank text and its repeat; the second box's text does not come from
    // this endpoint.
    expect(backend.requests(Agreement).map(({ body }) => body?.templateCode)).toEqual([116, 116]);
    expect(backend.requests(Reply)).toEqual([]);
  });

  // A code in the body refuses the answer even under HTTP 200 and a `status` of '200'. The
  // server's message is shown where it has one, and otherwise a general sentence that differs for
  // a refusal and a failed call.
  it.each([
    [200, { status: '200', hataKodu: 'X1', errorMessage: 'Olmadı.' }, 'Olmadı.'],
    [200, { errorCode: 'X1' }, 'İşlem gerçekleştirilemedi.'],
    [400, {}, 'İşlem sırasında hata oluştu.'],
  ])('stays on its page after HTTP %i with %j', async (status, body, message) => {
    const { backend, openAnswer } = await start(aCompanyMember());
    backend.answer(Reply, body, { status });
    await openAnswer();
    await refuse();
    expect(await screen.findByText(message)).toBeOnTheScreen();
    expect(getCurrentScreen()).toBe('WaitingApprovalDetail');
  });

  it('leads to the requests when no reply tells whether it was given', async () => {
    const { backend, openAnswer } = await start(aCompanyMember());
    // Without a reply the answer may or may not have been recorded. The alert says so, and its
    // button takes the answer page off the stack, so that going back cannot send it twice.
    backend.drop(Reply);
    await openAnswer();
    await refuse();
    await waitFor(() => expect(getShownAlert()?.message).toMatch(/yapılmış olabilir/));
    await move(() => answerAlert(getShownAlert()?.buttons[0]));
    expect(openRoutes()).toEqual(['BottomNavigation', 'ReportSharingApprovals']);
  });

  it('is not sent from a sheet that has stayed open past the last minute', async () => {
    const { backend, openAnswer } = await start(aCompanyMember());
    await openAnswer();
    await press('waiting_approval_detail_btn_reject');
    const confirm = await screen.findByText('Evet, Reddet');
    const { now } = Date;
    // The original `now` is taken out beforehand, since calling `Date.now` inside its own
    // replacement would never end. Five minutes have then passed of a total of five, and 5 < 5 is
    // false, so the check made at the press stops the sending.
    jest.spyOn(Date, 'now').mockImplementation(() => now() + 5 * 60_000);
    await move(() => fireEvent.press(confirm));

    await screen.findByText('Süre doldu, artık işlem yapılamaz.');
    expect(screen.getByTestId(APPROVE)).toBeDisabled();
    expect(backend.requests(Reply)).toEqual([]);
  });
});

it("withdraws the member's own request, but reports no refusal as done", async () => {
  const { backend, own, open } = await start();
  async function withdraw() {
    await press('pending_approval_detail_btn_cancelRequest');
    await pressText('İptal Et');
  }
  // The first code reports success and the second an error; either one is enough to make the reply
  // a refusal.
  backend.answer(CancelRequest, { hataKodu: 'E000', errorCode: 'X1', hataMesaji: 'İptal edilemedi.' });
  await open('pending-approval');
  await pressText('Elif Demir');
  await withdraw();
  await screen.findByText('İptal edilemedi.');

  backend.restore(CancelRequest);
  await withdraw();
  expect(await screen.findByText('Rapor paylaşım talebiniz geri çekildi.')).toBeOnTheScreen();
  expect(own.state).toBe('cancelled');
});

it('does not call a request missing when the server has failed', async () => {
  const { backend, toMe, open } = await start();
  // A failed call says nothing about whether the request exists, so the page must offer a retry
  // instead of reporting it gone.
  backend.fail(RequestDetail);
  await open(`waiting-approval-detail?talepId=${toMe.id}&token=${toMe.token}&kalanSure=5%20dakika`);
  await screen.findByText('Bilgiler şu anda görüntülenemiyor.');

  backend.restore(RequestDetail);
  await pressText('Tekrar Dene');
  expect(await screen.findByText('E*** D****')).toBeOnTheScreen();
});

// The first link names no request, and the second brings its own title for one. Both end at the
// list, and no detail is asked for.
it.each([
  ['waiting-approval-detail', 'WaitingApproval'],
  ['pending-approval-detail?talepId=1&token=2&talepEdilenUnvan=Sahte', 'PendingApproval'],
])('opens the list of requests at %s', async (link, list) => {
  const { backend, open } = await start();
  await open(link);
  await reach(list);
  expect(screen.queryByText('Sahte')).toBeNull();
  expect(backend.requests(RequestDetail)).toEqual([]);
});
