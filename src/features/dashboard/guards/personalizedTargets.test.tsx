/*
 * Checks where the dashboard's personalized buttons lead, by the arguments that `navigate`
 * receives. The first table calls `openFirstTarget` directly; the second presses the rendered
 * buttons as a guest and as a member.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { LoginType, setAuthenticated, setMemberType } from '@/store/authSection';
import { renderScreen } from '@test/renderScreen';

import { PersonalizedNavButton } from '../parts/PersonalizedNavButton/PersonalizedNavButton';
import { openFirstTarget } from './personalizedTargets';

// Only `navigate` is replaced; the rest of the module stays real.
jest.mock('@/navigation/navigationService', () => ({
  ...jest.requireActual<object>('@/navigation/navigationService'),
  navigate: jest.fn(),
}));
// Without this, the row that expects no navigation would read the call of the row before it.
beforeEach(() => jest.mocked(navigate).mockClear());

const person = { memberType: LoginType.Individual, roleId: 0 };
/**
 * The default role 5 stands for a company that may see its report.
 */
const company = (roleId = 5) => ({ memberType: LoginType.Commercial, roleId });
const referenceNo = 'R1';

// A personal report sends role 13 to the tutorial instead of the detail. An empty or absent name
// falls back to the tutorial of the member's kind, and an unknown name opens nothing.
it.each([
  ['CreditScoreDetail', person, true, ['CreditScoreDetail', { referenceNo, back: true }]],
  ['RiskReportDetail', person, true, ['RiskReportDetail', { referenceNo }]],
  ['RiskReportDetail', company(), true, ['CommercialRiskReportDetail', { referenceNo }]],
  ['RiskReportDetail', company(13), true, ['CommercialRiskReportTutorial', { referenceNo }]],
  ['RiskReportDetail', company(14), false, ['CommercialRiskReportDetail', { referenceNo }]],
  ['', person, true, ['RiskReportTutorial']],
  [undefined, company(), true, ['CommercialRiskReportTutorial']],
  ['MyPackages', person, true, ['MyPackages']],
  ['NoSuchPage', person, true, undefined],
])('leads the first target %p of %j (personal report: %p) to %j', (birinciSayfaAdi, member, sahsiRapor, expected) => {
  openFirstTarget({ birinciSayfaAdi, talepDetay: { referansNo: referenceNo, sahsiRapor } }, member);
  expect(jest.mocked(navigate).mock.lastCall).toEqual(expected);
});

// A guest's buttons ignore the server's page names. The second button opens the credit score
// without a reference number, unlike the first target.
it.each([
  ['a guest', false, 'Örnek Rapor', ['RiskReportTutorial']],
  ['a guest', false, 'Giriş Yap', ['Login']],
  ['a member', true, 'Örnek Rapor', ['MyPackages']],
  ['a member', true, 'Detaylı İncele', ['CreditScoreDetail', { back: true }]],
])('gives %s (logged in: %p) the shortcut "%s"', async (_, isMember, title, expected) => {
  const components = {
    birinciSayfaAdi: 'MyPackages',
    ikinciSayfaAdi: 'CreditScoreDetail',
    ikinciButonId: 'homepage.viewcreditscore.button',
  };
  renderScreen(<PersonalizedNavButton dashboardComponentsData={components} />, {
    actions: [setMemberType(LoginType.Individual), setAuthenticated(isMember)],
  });
  await act(async () => fireEvent.press(screen.getByText(title)));
  expect(navigate).toHaveBeenLastCalledWith(...expected);
});
