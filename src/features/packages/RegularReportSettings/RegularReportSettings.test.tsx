/*
 * Checks how a package's report day is read, tried out and saved, against a backend that can lose,
 * delay or refuse a reply. Most cases start from openSettings, which gives a calendar on day 5 and
 * two changes left. The cases on saving guard above all against using up a change twice or taking
 * an unclear reply for success.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { getCurrentScreen, navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { aMember } from '@backend/world/members';
import { anOwnedPackage } from '@backend/world/packages';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';

import { readReportCalendar } from './reportCalendar';

jest.mock('@/navigation/routes', () =>
  jest
    .requireActual('@test/plainRoutes')
    .plainWhere((name: string) => !['RegularReportSettings', 'GenericSuccess'].includes(name)),
);

const { RegularReportDateDisplay, RegularDateSimulate, RegularReportDateUpdate } = Endpoints.Report;
const SAVE = 'regular-report-settings-save-button';
const SELECT = 'regular_report_settings_select_reportCreationDay';
const MAY_BE_SAVED = 'İşleminizin sonucu alınamadı. Lütfen tekrar deneyin.';

/**
 * The first report on 05012099 is what makes day 5 the current one. The number of changes is set
 * before the backend is connected, so the first calendar read already carries it.
 */
async function openSettings(changesLeft = 2) {
  const owned = anOwnedPackage('DUZENLI_RISK_2', { firstReportDate: '05012099' });
  owned.schedule!.changesLeft = changesLeft;
  const backend = await connectBackend({ members: [aMember({ packages: [owned] })] });
  await renderNavigator({ loggedIn: { backend } });
  await move(() => navigate('RegularReportSettings', { packageSalesId: owned.packageSaleId }));
  await screen.findByText('Her Ayın 5. Günü');
  return backend;
}

/**
 * Returns only when the prompt is gone, so that the next step doesn't act while the choice is
 * still open.
 */
async function chooseDay(day: number) {
  await press(SELECT);
  await pressText(`Her Ayın ${day}. Günü`);
  await waitFor(() => expect(screen.queryByText('Lütfen Seçiniz')).not.toBeOnTheScreen());
}

// With several blocked dates the second one decides: 20/02, 05/03 and 09/04 give 5. A single
// blocked date gives its own day, and with none the first used date does, here 3. The day comes
// without its leading zero, and an empty calendar has none.
it.each([
  [{ '01/01/2027': 'Kullanıldı', '20/02/2027': 'Blokeli', '05/03/2027': 'Blokeli', '09/04/2027': 'Blokeli' }, '5'],
  [{ '01/01/2027': 'Kullanıldı', '10/02/2027': 'Blokeli' }, '10'],
  [{ '03/01/2027': 'Kullanıldı', '04/02/2027': 'Kullanıldı' }, '3'],
  [{}, undefined],
])('finds the current day in %j', (calendar, day) => {
  const packageUsingStatusInfoBean = Object.entries(calendar).map(([productUsedDate, productUsedStatus]) => ({
    productUsedDate,
    productUsedStatus,
  }));
  const reply = { numberOfRemainingChanged: 1, regularReportDateDisplayBeanList: [{ packageUsingStatusInfoBean }] };
  expect(readReportCalendar(reply).day).toBe(day);
});

it('shows the dates of another day before it saves that day, and saves no other', async () => {
  const backend = await openSettings();
  // A press without a choice must only bring up the request to choose.
  await press(SAVE);
  await screen.findByText('Lütfen güncellemek istediğiniz tarihi seçiniz.');

  await chooseDay(8);
  await screen.findByText('08/07/2099');
  await press(SAVE);
  await screen.findByText('Düzenli Rapor Gönderim Tarihiniz Güncellendi');
  // An array has to match in length as well, so this also proves that the first press sent
  // nothing.
  expect(backend.requests(RegularReportDateUpdate)).toMatchObject([{ body: { newRegularReportDay: '8' } }]);

  await pressText('Paketlerim');
  await reach('MyPackages');
  // Neither the settings nor the success page may remain, or going back would lead into a finished
  // change.
  expect(openRoutes()).toEqual(['BottomNavigation', 'MyPackages']);
});

it('drops the dates of an earlier choice, and falls back to the calendar when there are no new ones', async () => {
  const backend = await openSettings();
  // The reply for day 7 is held back so that it can arrive after the choice of day 8 has already
  // failed.
  const release = backend.hang(RegularDateSimulate);
  await chooseDay(7);
  await waitFor(() => expect(backend.requests(RegularDateSimulate)).toHaveLength(1));
  backend.fail(RegularDateSimulate);
  await chooseDay(8);
  await screen.findByText('Rapor takvimi simule edilirken bir hata oluştu');

  // The late reply for day 7 comes in now, when its dates no longer belong to the choice.
  await move(release);
  await chooseDay(5);
  expect(screen.getByText('05/07/2099')).toBeOnTheScreen();
  // Day 5 is the current day, so its dates come from the calendar and no third simulation is asked
  // for.
  expect(backend.requests(RegularDateSimulate)).toHaveLength(2);
});

// All three replies have status 200, so the body has to decide. An error code and an error message
// beside an accepted reply are both refusals with their own text, while an empty body leaves the
// result unknown.
it.each([
  [{ hataKodu: 'E402', hataMesaji: 'Olmaz.' }, 200, 'Olmaz.'],
  [{ ...accepted, errorMessage: 'Bugün olmaz.' }, 200, 'Bugün olmaz.'],
  [{}, 200, MAY_BE_SAVED],
])('does not take %j (%i) for a saved day', async (reply, status, message) => {
  const backend = await openSettings();
  backend.answer(RegularReportDateUpdate, reply, { status });
  await chooseDay(8);
  await press(SAVE);

  await screen.findByText(message);
  expect(getCurrentScreen()).toBe('RegularReportSettings');
});

it('reads the calendar again before a second press, when the reply to the first was lost', async () => {
  const backend = await openSettings();
  backend.drop(RegularReportDateUpdate);
  await chooseDay(8);
  // Held before the first press, so that the calendar read following the lost reply is still open
  // at the second press.
  const answer = backend.hang(RegularReportDateDisplay);
  await press(SAVE);
  await screen.findByText(MAY_BE_SAVED);
  await press(SAVE);
  // The backend now says that the lost request did use up a change. This has to be set before the
  // held read is answered, or the page would still see two.
  backend.world.members[0]!.packages[0]!.schedule!.changesLeft = 1;
  answer();

  await screen.findByText('Rapor periyodu değiştirme hakkı: 1/2');
  // The second press must wait for that calendar and then send nothing, as another update would
  // cost the last change.
  expect(backend.requests(RegularReportDateUpdate)).toHaveLength(1);
});

it('offers no change to a member who has none left', async () => {
  await openSettings(0);

  expect(screen.getByText('Rapor periyodu değiştirme hakkı: 0/2')).toBeOnTheScreen();
  expect(screen.getByText('Rapor değiştirme hakkınız bulunmamaktadır')).toBeOnTheScreen();
  expect(screen.getByTestId(SELECT)).toBeDisabled();
  expect(screen.queryByTestId(SAVE)).toBeNull();
});

it('shows no rights and no button while the calendar has failed, and asks for it again', async () => {
  const owned = anOwnedPackage('DUZENLI_RISK_2', { firstReportDate: '05012099' });
  const backend = await connectBackend({ members: [aMember({ packages: [owned] })] });
  backend.fail(RegularReportDateDisplay);
  await renderNavigator({ loggedIn: { backend } });
  await move(() => navigate('RegularReportSettings', { packageSalesId: owned.packageSaleId }));

  await screen.findByText('Rapor takvimi günleri alınırken bir hata oluştu.');
  // Without a calendar the number of changes is unknown, so neither the count nor the save button
  // may be shown.
  expect(screen.queryByText(/hakkı|Kaydet/)).toBeNull();
  backend.restore(RegularReportDateDisplay);
  await pressText('Tekrar Dene');
  await screen.findByText('Her Ayın 5. Günü');
});
