/*
 * Sends addresses along the whole road of a link: `parseLink` reads one, the navigator opens its
 * pages, and the store keeps it until a login lets it be replayed. The parser and `addressOf` are
 * called directly; the other cases render the navigator and compare its open routes with the
 * stored `deepLink`. Guest, member, first run and expired password are set up through store
 * actions, because the same address leads to different pages in each state.
 */
import { setAccountInfo, setAuthenticated, setLoginResponse } from '@/store/authSection';
import { completeNotification } from '@/store/onboardingSection';
import { move, openLink, openRoutes, renderNavigator, shownParams } from '@test/renderNavigator';

import { getCurrentScreen, goBack, navigate, resetStackWithTab, resetToTabs } from '../navigationService';
import { routes } from '../routes';
import type { ScreenName } from '../screenNames';
import { addressOf } from './addressOf';
import { AUTH_REQUIRED_PATHS, LINKING_SCREENS } from './linkTables';
import { parseLink } from './parseLink';

// Jest lifts these mocks above the imports, so the factories must load their modules with
// `require`.
jest.mock('../routes', () => require('@test/plainRoutes'));
// The parser builds its host prefixes from this address when its module loads, so the web links
// below have to use the same host.
jest.mock('@/config', () => ({
  config: { ...require('@test/buildConfig').default, WEB_BRANCH_URL: 'https://sube.example' },
}));

const asMember = { actions: [setAuthenticated(true)] };

// In the fourth row the value of `path` decodes to `risk-report&referenceNo=7&empty=`: the number
// moves into the path and the packed empty value is dropped. In the last row the second `a` wins,
// "+" stays a plus, the nameless and the undecodable pieces vanish, and everything after the
// second "?" is lost.
it.each([
  ['veltoramobile://faq/', '/faq', {}],
  ['https://www.sube.example//credit-score#top', '/credit-score', {}],
  ['https://sube.example/ers/pub?path=risk-report&referenceNo=123', '/risk-report/123', { path: 'risk-report' }],
  ['/ers/pub?path=risk-report%26referenceNo%3D7%26empty%3D', '/risk-report/7', { path: 'risk-report' }],
  ['/ers/mobil/campaign-detail?campaignId=yaz%20k', '/campaign-detail/yaz%20k', {}],
  ['/ers/pub', '/ers/pub', {}],
  ['/verify-email?email=a%40b.tr', '/verify-email/a%40b.tr', {}],
  ['/faq?a=1&&=2&a=b+c=d&bad=%E0%A4%A&flag?later=1', '/faq', { a: 'b+c=d', flag: '' }],
])('reads %s', (address, path, params) => {
  expect(parseLink(address)).toEqual({ path, params });
});

// The web prefixes end in a slash, so a longer host that merely begins with the right name does
// not match.
it.each(['https://sube.example.evil.test/faq', 'http://sube.example/faq', 'other://faq'])('ignores %s', address => {
  expect(parseLink(address)).toBeUndefined();
});

/** The pages that a link to `name` opens above the dashboard. */
function linkedNames(path: string, name: ScreenName, isMember: boolean): string[] {
  const { when, linked = [{ name }] } = routes[name] ?? {};
  // The login test comes first, as in `receiveLink`, and looks at the first segment only.
  if (!isMember && AUTH_REQUIRED_PATHS.has(path)) return ['Login'];
  if (isMember && (when || linked[0]?.name === 'Login')) return [];
  if (when && when !== 'guest') return [];
  return linked.map(page => page.name);
}

it.each([false, true])(
  'opens every link, and finds a way back from it (logged in: %s)',
  async isMember => {
    await renderNavigator({ actions: [setAuthenticated(isMember)] });

    for (const [pattern, name] of Object.entries(LINKING_SCREENS)) {
      // The doubled dashboard keeps `at(-2)` meaningful when a link opens nothing: the dashboard
      // is shown, and going back stays there. With one page X the list ends in Dashboard, X.
      const names = ['Dashboard', 'Dashboard', ...linkedNames(pattern.split('/')[0]!, name, isMember)];

      await openLink(pattern.replace(/:.*/, '7'));
      // The pattern stands on both sides so that a failure inside the loop names its link.
      expect([pattern, getCurrentScreen()]).toEqual([pattern, names.at(-1)]);
      await move(goBack);
      expect([pattern, getCurrentScreen()]).toEqual([pattern, names.at(-2)]);
      // Each link must start from bare tabs, or pages left by the one before would change where
      // Back leads.
      await move(resetToTabs);
    }
  },
  120_000,
);

// `constructor` is a name that plain objects inherit; it must not be taken for a link, so the run
// begins at its usual first step.
it.each([
  { link: 'calculation-tools', steps: [], first: 'CalculationTools' },
  { link: 'credit-score', steps: [], first: 'NotificationRequest' },
  { link: 'credit-score', steps: [completeNotification()], first: 'Onboarding' },
  { link: 'constructor', steps: [], first: 'NotificationRequest' },
])('begins a first run by $link on $first alone', async ({ link, steps, first }) => {
  await renderNavigator({ link, isFirstRun: true, actions: steps });

  expect(openRoutes()).toEqual([first]);
});

// A broken query value or doubled slashes must not hide a protected path: `//settings` is still
// tested as `settings`.
it.each([
  '/credit-score',
  'credit-score?a=%',
  'ers/pub?path=//settings',
  'reset-password-period',
  'security-questions',
  'last-transaction',
  'last-transaction-filter',
])('asks a guest to log in for %s', async link => {
  await renderNavigator({ link });

  expect(openRoutes()).toEqual(['Login']);
});

// Query values reach a page only if its route admits them, so `screenVariant=other` and `back`
// disappear. The number `1%2F2` is encoded again inside the path, which keeps its slash from
// splitting it into two segments.
it.each([
  ['academy?id=7', 'VeltoraAcademyDetail', { id: '7' }],
  ['academy', 'VeltoraAcademy', undefined],
  ['login?initialTab=1', 'Dashboard', undefined],
  ['otp', 'Dashboard', undefined],
  ['ers/pub?path=risk-report&referenceNo=1%2F2', 'RiskReportDetail', { referenceNo: '1/2' }],
  ['package-purchase?screenVariant=riskReport&routeAuthKey=x&transactionType=y', 'PackagePurchase', undefined],
  ['credit-score-info?screenVariant=riskReport', 'CreditScoreInformation', { screenVariant: 'riskReport' }],
  ['credit-score-info?screenVariant=other', 'CreditScoreInformation', undefined],
  ['credit-score?referenceNo=7&back=1', 'CreditScoreDetail', { referenceNo: '7' }],
  ['report-preview?name=Kazandiniz', 'ReportPreview', undefined],
  ['raporPaylasimOnay.xhtml', 'WaitingApproval', undefined],
])('opens %s for a member', async (link, name, params) => {
  const { store } = await renderNavigator(asMember);
  await openLink(link);

  expect([getCurrentScreen(), shownParams()]).toEqual([name, params]);
  // `receiveLink` stores the link for a member too, so it has to be cleared once opened.
  expect(store.getState().deepLink.path).toBeNull();
});

it.each([
  { link: 'credit-score', pages: ['CreditScoreDetail'] },
  { link: 'profile', pages: ['Profile'] },
  { link: 'invoice-preferences', pages: ['InvoicePreferences'] },
  { link: 'faq', pages: ['Dashboard'] },
  { link: 'financial-movements-filter', pages: ['FinancialMovements', 'FinancialMovementsFilter'] },
])('ends a login after the link $link on $pages alone', async ({ link, pages }) => {
  const { store } = await renderNavigator({ link });
  await move(() => navigate('Otp'));
  await move(() => store.dispatch(setAuthenticated(true)));

  // Only the number of routes is compared, since a tab such as Profile appears at the root as the
  // tab bar. For `faq` the replay opens nothing, and the hook itself leaves the one-time-password
  // step for the tabs.
  expect([getCurrentScreen(), openRoutes()?.length]).toEqual([pages.at(-1), pages.length]);
  await move(goBack);
  expect(getCurrentScreen()).toBe(pages.at(-2) ?? 'Dashboard');
  expect(store.getState().deepLink.path).toBeNull();
});

it('keeps the link until a security question has been chosen', async () => {
  // An id of 0 means that no question is chosen yet: the login ends on the dashboard and the link
  // stays stored.
  const { store } = await renderNavigator({ link: 'packages', actions: [setLoginResponse({ securityQuestionId: 0 })] });
  await move(() => navigate('Otp'));
  await move(() => store.dispatch(setAuthenticated(true)));
  expect(getCurrentScreen()).toBe('Dashboard');

  await move(() => store.dispatch(setLoginResponse({ securityQuestionId: 3 })));
  expect(openRoutes()).toEqual(['Packages']);
});

it('only stores a link while the password has expired', async () => {
  const { store } = await renderNavigator({
    actions: [setAuthenticated(true), setAccountInfo({ passwordExpired: true })],
  });
  await move(() => resetStackWithTab('Dashboard', [{ name: 'ResetPasswordWithPeriod' }]));
  await openLink('packages');
  expect(getCurrentScreen()).toBe('ResetPasswordWithPeriod');

  // Clearing the flag runs the hook's effect again, and that opens the stored link.
  await move(() => store.dispatch(setAccountInfo({ passwordExpired: false })));
  expect(openRoutes()).toEqual(['Packages']);
});

// The email and the report number are left out, although a link may carry both in its path.
it.each([
  [{ name: 'CampaignDetail', params: { campaignId: 'yaz k', tckn: '1' } }, '/campaign-detail/yaz%20k'],
  [{ name: 'VeltoraAcademyDetail', params: { id: 'a1' } }, '/academy/a1'],
  [{ name: 'VerifyEmail', params: { email: 'a@b.tr' } }, '/verify-email'],
  [{ name: 'RiskReportDetail', params: { referenceNo: '7' } }, '/risk-report'],
  [{ name: 'GenericSuccess', params: { iconName: 'redCircleError' } }, undefined],
])('shows only what a reload may open in the address of %j', (route, address) => {
  expect(addressOf(route)).toBe(address);
});
