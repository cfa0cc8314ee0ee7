/*
 * Drives the alert screens against a test backend, from opening the settings to saving rules and
 * reading results. Tests of navigation log a member in and move through the real navigator, while
 * most tests of the results render the one screen alone. A test sets a reply with `answer` or
 * `fail`, returns to the normal one with `restore`, and then checks both what is shown and which
 * requests were made.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { onToast } from '@/components/Toast/showToast';
import { getCurrentScreen, goBack, navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted, refused } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { anAlertRule } from '@backend/world/alerts';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { anOwnedPackage } from '@backend/world/packages';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach, typeIntoField } from '@test/memberSteps';
import { move, openLink, openRoutes, renderNavigator } from '@test/renderNavigator';
import { renderScreen } from '@test/renderScreen';

import { AlertService } from './AlertService/AlertService';

const { NoticeQuery, NoticeSaveUpdate, ResultWatch } = Endpoints.Alert;
const BACK = 'create_financial_alert_btn_back';
const SAVE = 'create_financial_alert_btn_save';
const SETTINGS = 'Finansal Bildirim Ayarları';
const NO_DEBT_ALERT = 'Toplam borç bildiriminiz bulunmuyor.';

const toasts = jest.fn();
// One listener serves the whole file and records only the first text of a toast. The mock is
// cleared before each test, so a toast of an earlier test cannot satisfy a later one.
onToast(({ text1 }) => toasts(text1));
beforeEach(() => toasts.mockClear());

async function logIn(member: Member) {
  const backend = await connectBackend({ members: [member] });
  await renderNavigator({ loggedIn: { backend } });
  return backend;
}

/**
 * The member starts with a debt rule of type 3, over 150.000. Waiting for the save button makes
 * sure that the form is there before a test types or presses.
 */
async function openSettings(member = aMember({ alertRules: { BORC: anAlertRule(3, 150_000) } })) {
  const backend = await logIn(member);
  await move(() => navigate('AlertService'));
  await pressText(SETTINGS);
  await screen.findByTestId(SAVE);
  return backend;
}

/**
 * `prepare` runs before the render, because replies set afterwards could miss the requests that
 * the screen makes when it opens.
 */
async function showResults(prepare: (backend: Backend) => void, member = aMember()) {
  const backend = await connectBackend({ members: [member] });
  prepare(backend);
  renderScreen(<AlertService />, { loggedIn: { backend } });
  return backend;
}

describe('the settings', () => {
  it('save nothing and ask nothing while they are untouched, and the results are read again', async () => {
    const backend = await openSettings();
    expect(screen.getByDisplayValue('150.000 TL')).toBeVisible();
    // The results were already read on the way to the settings, so the test counts one more
    // request than before, not a fixed number.
    const readBefore = backend.requests(ResultWatch).length;
    await press(SAVE);
    await press(BACK);
    await reach('AlertService');
    expect(backend.requests(NoticeSaveUpdate)).toEqual([]);
    await waitFor(() => expect(backend.requests(ResultWatch)).toHaveLength(readBefore + 1));
  });

  it("save a company's new rule, and return to the results above a tab that it has", async () => {
    const backend = await openSettings(aCompanyMember());
    // The range is left alone, so the rule goes out with the form's default for a limit, type 4.
    await typeIntoField('totalLimit', '20000000');
    await press(SAVE);

    expect(await screen.findByText('12.500.000 TL')).toBeVisible();
    expect(toasts).toHaveBeenCalledWith('Ayarlarınız kaydedildi');
    // The two statuses go back as they came, and `uyariDetayId` 0 marks the rule as an added one.
    expect(backend.requests(NoticeSaveUpdate)[0]?.body).toMatchObject({
      email1Status: '1',
      smsStatus: '0',
      uyariTanimDetaylari: { LIMIT: { uyariDetayId: 0, kriterDegeri: '20000000', uyariTurId: 4 } },
    });
    // The settings page is gone from the stack, so going back cannot return to the saved form. The
    // save names the Discover tab, yet this company's member lands on Dashboard.
    expect(openRoutes()).toEqual(['BottomNavigation', 'AlertService']);
    await move(goBack);
    expect(getCurrentScreen()).toBe('Dashboard');
  });

  it('keep their values through a wrong score and a refusal, and can be left unsaved', async () => {
    const backend = await openSettings();
    backend.answer(NoticeSaveUpdate, refused('E500', 'Kaydedilemedi.'));
    // 1901 is one above the highest score, so validation stops the save before a request is made.
    // 1900 passes and meets the refusal, which is why one request is counted at the end.
    await typeIntoField('creditScore', '1901');
    await press(SAVE);
    expect(await screen.findByText(/1-1900 arası/)).toBeVisible();

    await typeIntoField('creditScore', '1900');
    await press(SAVE);
    expect(await screen.findByText('Kaydedilemedi.')).toBeVisible();
    expect(screen.getByDisplayValue('1900')).toBeVisible();

    // After the refusal the form still differs from the stored rules, so back asks first and does
    // not leave at once.
    await press(BACK);
    await pressText('Kaydetmeden Çık');
    await reach('AlertService');
    expect(backend.requests(NoticeSaveUpdate)).toHaveLength(1);
  });

  // An `uyariId` of 1 says that rules were saved. The first reply then lacks all of them, the
  // second only the `kriterDegeri` of the debt; an empty field in the form would look like a rule
  // that the member removed.
  it.each([
    ['rules', { ...accepted, uyariId: 1 }],
    ['a threshold', { ...accepted, uyariId: 1, uyariTanimDetaylari: { BORC: { uyariDetayId: 7, uyariTurId: 3 } } }],
  ])('do not open without %s that the server holds, which a save would delete', async (_, reply) => {
    const backend = await logIn(aMember({ alertRules: { KREDI: anAlertRule(7, 1200) } }));
    backend.answer(NoticeQuery, reply);
    // Both ways in are tried: a link opens the page, which offers a retry in place of the form,
    // while the button on the results stays where it is and shows a toast.
    await openLink('create-financial-alert');
    await screen.findByTestId('create_financial_alert_btn_readRetry');
    expect(screen.queryByTestId(SAVE)).toBeNull();

    await move(() => navigate('AlertService'));
    await pressText(SETTINGS);
    await waitFor(() => expect(toasts).toHaveBeenCalled());
    expect(getCurrentScreen()).toBe('AlertService');
  });

  it('fetch their rules after a link, whatever it says, and can be left while those are refused', async () => {
    const backend = await logIn(aMember({ alertRules: { KREDI: anAlertRule(7, 1200) } }));
    backend.answer(NoticeQuery, refused('E500', 'Okunamadı.'));
    // The link can carry only the text `x` where a configuration is expected, so the page has to
    // ask the server all the same.
    await openLink('create-financial-alert?alertConf=x');
    await reach('CreateFinancialAlert');
    expect(await screen.findByText('Okunamadı.')).toBeVisible();
    await press(BACK);
    await reach('Dashboard');

    await openLink('create-financial-alert?alertConf=x');
    await screen.findByText('Okunamadı.');
    // With the normal reply back, the retry alone must bring the stored score of 1200 and take the
    // error away, without opening the page again.
    backend.restore(NoticeQuery);
    await press('create_financial_alert_btn_readRetry');
    expect(await screen.findByDisplayValue('1200')).toBeVisible();
    expect(screen.queryByText('Okunamadı.')).toBeNull();
  });
});

describe('the results', () => {
  it('show what a threshold has found, and the end of the package', async () => {
    // Bought 355 days ago, the package is near enough to its end for the renewal button to appear.
    const packages = [anOwnedPackage('KLASIK', { boughtDaysAgo: 355 })];
    await showResults(() => {}, aMember({ alertRules: { BORC: anAlertRule(3, 180_000) }, packages }));
    // The debt of 200.129,67 is 20.129,67 above the threshold of 180.000, about 11.2 percent, in
    // line with the %11 shown.
    expect(await screen.findByText('Bu ay harcama limitinizi %11 aştınız!')).toBeVisible();
    expect(screen.getByText('200.129,67 TL')).toBeVisible();
    // The member has no limit rule, so the section for limits must be absent.
    expect(screen.queryByText('Toplam Limitler')).toBeNull();
    expect(await screen.findByText('Paket Yenile')).toBeVisible();
  });

  it.each([0, undefined])('tell a score whose change is %p, and a change with two decimals', async oran => {
    const found = (uyariTurId: number, uyariSorguSonucTemp: object) => ({ uyariTurId, uyariSorguSonucTemp });
    // Type 7 is a score and type 6 a limit. The percentage is taken from `oran`: 12.3456 is shown
    // as 12,35, although going from 900 to 1000 would be about 11,11. A score must still be shown
    // when its change is 0 or missing.
    const uyariSonucList = [
      found(7, { kriterDegeri: 1200, hesaplananDeger: 1100, oran }),
      found(6, { kriterDegeri: 900, hesaplananDeger: 1000, oran: 12.3456 }),
    ];
    await showResults(it => it.answer(ResultWatch, { ...accepted, uyariSonucList }));
    expect(await screen.findByText('1100')).toBeVisible();
    expect(screen.getByText('Limitleriniz toplamı %12,35 yükseldi!')).toBeVisible();
  });

  it('put notices that stand alone before the settings', async () => {
    await showResults(() => {}, aMember({ alertNotices: [{ uyariTurId: 12, uyariSonuc: 'Başvuru yapıldı.' }] }));
    await screen.findByText('Başvuru yapıldı.');
    // The pattern picks out the two headings, and the matches come in the order of the tree, so
    // the array also proves their order on the page.
    expect(screen.getAllByText(/^Finansal /).map(text => text.props.children)).toEqual(['Finansal Uyarılar', SETTINGS]);
  });

  it('are asked for after a refused configuration, with which the settings do not open', async () => {
    const backend = await showResults(it => {
      // The refusal still carries an `uyariId`, which is enough to ask for the results. The
      // settings need an accepted reply, so pressing their button ends in a toast with the
      // refusal's message.
      it.answer(NoticeQuery, { ...refused('E500', 'Okunamadı.'), uyariId: 900_001 });
    });
    expect(await screen.findByText(NO_DEBT_ALERT)).toBeVisible();
    expect(backend.requests(NoticeQuery)[0]?.body).toMatchObject({ islemKodu: 'UYARI_SORGULAMA' });

    await pressText(SETTINGS);
    await waitFor(() => expect(toasts).toHaveBeenCalledWith('Okunamadı.'));
  });

  // A failure of either request must show the retry, since the text for no debt alert would tell
  // the member something that was not read. Once the path is restored, that same text is the right
  // answer.
  it.each([NoticeQuery, ResultWatch])('never read as none when %s fails', async path => {
    const backend = await showResults(it => it.fail(path));
    await screen.findByText('Tekrar Dene');
    expect(screen.queryByText(NO_DEBT_ALERT)).toBeNull();

    backend.restore(path);
    await pressText('Tekrar Dene');
    expect(await screen.findByText(NO_DEBT_ALERT)).toBeVisible();
  });
});

// The same button leads a visitor to the login and a logged-in member to the packages, with a
// title to match.
it.each([
  ['Giriş Yap', 'Login', false],
  ['Satın Al', 'Packages', true],
])('leads from the product page by "%s" to %s', async (title, route, isMember) => {
  const backend = await connectBackend();
  await renderNavigator(isMember ? { loggedIn: { backend } } : {});
  await openLink('alert-service-tutorial');
  expect(await screen.findByTestId('alert_service_tutorial_btn_buy')).toHaveTextContent(title);
  await press('alert_service_tutorial_btn_buy');
  await reach(route);
});
