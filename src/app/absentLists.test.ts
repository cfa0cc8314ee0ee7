import { readAlertFindings } from '@/features/alerts/alertFindings';
import { readAlertConfiguration } from '@/features/alerts/alertService';
import { readSecurityQuestions } from '@/features/auth/authService';
import { readCalculationItems } from '@/features/calculationTools/calculationToolsService';
import { readCheckReport } from '@/features/chequeReports/CheckReportDetail/readCheckReport';
import { readCurrencies } from '@/features/cheques/CheckRegistrationApproveSteps/currencyOptions';
import { readHistory } from '@/features/cheques/CheckRegistrationHistory/historyEntries';
import { checkListSource } from '@/features/cheques/CheckRegistrationSystem/checkList';
import { readAllMovements } from '@/features/dashboard/dashboardReplies';
import { readCards, readSpendingAlert } from '@/features/financialCompass/compassReplies';
import { readCities, readDistricts } from '@/features/invoice/invoiceService';
import { purchaseSource } from '@/features/operations/FinancialMovements/purchaseSource';
import { readCatalogue, readMyPackages } from '@/features/packages/packageReplies';
import { readReportCalendar, readSimulatedDates } from '@/features/packages/RegularReportSettings/reportCalendar';
import { readBalance, readOptions, readUsablePackages } from '@/features/payment/paymentService';
import { readOfferedDurations, readOwnRequests, readRequestsToMe } from '@/features/permissions/requestReplies';
import { readGiven, readReceived } from '@/features/permissions/UserPermissions/exceptionLists';
import { readActiveDevices } from '@/features/profile/ActiveDeviceInfo/activeDevices';
import { readAgreements } from '@/features/profile/agreementService';
import { readIsEmailVerified } from '@/features/profile/profileService';
import { financialFitHistorySource } from '@/features/reports/history/financialFitHistorySource';
import { reportHistorySource } from '@/features/reports/history/reportHistorySource';
import { readLatestReports } from '@/features/reports/reportService';
import { readBanks, readPasswordPeriods } from '@/services/onboardingService';
import { accepted } from '@backend/envelope';

const aCheque = { errorCode: 'E000', permissionProfileBeanList: [{ name: 'Ayşe' }] };
const chequeTables = (nofSubmittedCheck?: string, checkInfoSummaryList?: []) =>
  readCheckReport({ checkReportBean: { generalCheckInfo: { nofSubmittedCheck, nofBank: '2' }, checkInfoSummaryList } })
    .record?.tables;

it.each<[string, () => unknown, unknown]>([
  ['packages', () => readMyPackages({}), []],
  ['packages that can pay', () => readUsablePackages(accepted), []],
  ['ways to pay', () => readOptions(accepted).paymentOptionsList, []],
  ['a balance', () => readBalance(accepted), { amount: 0, text: '-' }],
  ['movements', () => readAllMovements(accepted), []],
  ['purchases', () => purchaseSource.read({}, []).rows, []],
  ['agreements', () => readAgreements({}), []],
  ['devices', () => readActiveDevices(accepted), { devices: [], lastFailedLogin: undefined }],
  ['a verified address', () => readIsEmailVerified({}), false],
  ['requests to the member', () => readRequestsToMe(accepted), []],
  ["the member's own requests", () => readOwnRequests(accepted), []],
  ['exceptions', () => readGiven({ risk: accepted, cheque: accepted }), { rows: [] }],
  ['exceptions of one kind', () => readGiven({ risk: accepted, cheque: aCheque }).rows.length, 1],
  ['exceptions from others', () => readReceived({ risk: accepted, cheque: accepted }), { rows: [] }],
  ['registered cheques', () => checkListSource.read({ totalCount: 0 }, []).rows, []],
  ['changes of a cheque', () => readHistory({}), []],
  ['currencies', () => readCurrencies({}).map(({ subTitle }) => subTitle), ['TRY']],
  ['past reports', () => reportHistorySource.read({}, []).rows, []],
  ['past financial-fit reports', () => financialFitHistorySource.read({}, []).rows, []],
  ['latest reports', () => readLatestReports({}), undefined],
  ['produced reports', () => readSimulatedDates({ newReportDates: ['05032027'] }).length, 1],
  [
    'options of one kind',
    () => readCalculationItems({ bilesenListesi: [{ anahtar: 'AY' }] }).bilesenListesi,
    [{ anahtar: 'AY', degerListesi: [] }],
  ],
  ['alerts', () => readAlertFindings({}), { notices: [] }],
  ['saved alert rules', () => readAlertConfiguration({ ...accepted, uyariId: 0 }).uyariTanimDetaylari, {}],
  ['a spending limit', () => readSpendingAlert({ uyariId: 1 }), { limit: undefined }],
  ['cards', () => readCards({}), expect.objectContaining({ count: '0', debt: '' })],
  ['periods of a password', () => readPasswordPeriods({}), []],
  ['cheques where none is counted', () => chequeTables('0')?.periods, []],
  ['cheques that a court has stopped', () => chequeTables('4')?.precautionary, []],
])('takes a reply without %s for a member who has none', (_, read, expected) => {
  expect(read()).toEqual(expected);
});

it.each<[string, () => unknown]>([
  ['the catalogue', () => readCatalogue({})],
  ['the report calendar', () => readReportCalendar({ numberOfRemainingChanged: 1 })],
  ['the cities', () => readCities({})],
  ['the districts', () => readDistricts({})],
  ['the banks', () => readBanks(accepted)],
  ['the security questions', () => readSecurityQuestions({})],
  ['the durations of an exception', () => readOfferedDurations({})],
  ['alert rules that are saved back', () => readAlertConfiguration({ ...accepted, uyariId: 1 })],
  ['a first page of what is counted', () => reportHistorySource.read({ totalCount: 2 }, [])],
])('refuses a reply without %s', (_, read) => {
  expect(read).toThrow('absent');
});

it('clears no drawer by a table that has not come', () => {
  expect([chequeTables('4')?.periods, chequeTables()?.periods, chequeTables('4', [])?.periods]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
