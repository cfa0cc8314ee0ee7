import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Animated } from 'react-native';

import * as motion from '@/components/theme/animateTo';
import { clearFlatMapCache } from '@/services/content/currentContent';
import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { setAuthenticated, setRoleId } from '@/store/authSection';
import { setRolePageMapping } from '@/store/rolePageMappingSection';
import { move, openLink, openRoutes, renderNavigator } from '@test/renderNavigator';

import { getCurrentScreen, navigate, navigationRef } from '../navigationService';
import { CommercialRoleId, ROLE_PAGE_MAPPING_FALLBACK } from '../roles';

jest.mock('../routes', () => require('@test/plainRoutes'));

const renderForRole = (roleId: number) =>
  renderNavigator({
    actions: [setRolePageMapping(ROLE_PAGE_MAPPING_FALLBACK), setRoleId(roleId), setAuthenticated(true)],
  });

it.each<[number, string, object, 'opens' | 'is denied']>([
  [5, 'UserPermissions', {}, 'opens'],
  [3, 'UserPermissions', {}, 'is denied'],
  [3, 'NewUserPermission', {}, 'is denied'],
  [3, 'WaitingApprovalDetail', {}, 'is denied'],
  [7, 'QRCodeScanner', { transactionType: 'QR_CHECK_CANCEL' }, 'is denied'],
  [7, 'QRCodeScanner', { transactionType: 'QR_REPORT_PURCHASE' }, 'opens'],
  [14, 'CommercialRiskReportDetail', { routeAuthKey: 'kendim' }, 'opens'],
  [13, 'CommercialRiskReportDetail', { routeAuthKey: 'kendim', screenVariant: 'x' }, 'is denied'],
  [8, 'PurchaseForSomeoneElse', { screenVariant: 'riskReport', routeAuthKey: 'diger' }, 'is denied'],
  [8, 'PurchaseForSomeoneElse', { screenVariant: 'veltoraCreditScore', routeAuthKey: 'diger' }, 'opens'],
  [8, 'RiskReportDetail', {}, 'is denied'],
  [13, 'RiskReportDetail', { routeAuthKey: 'diger' }, 'opens'],
  [13, 'CreditScorePaymentMethod', { purchaseForOther: 'text' }, 'is denied'],
  [8, 'CreditScorePaymentMethod', { screenVariant: 'riskReport' }, 'is denied'],
  [8, 'CreditScorePaymentMethod', { screenVariant: 'riskReport', purchaseForOther: {} }, 'opens'],
])('for role %i, %s with %j %s', async (roleId, name, params, outcome) => {
  const { store } = await renderForRole(roleId);
  await move(() => navigate('HelpContactUs'));
  await move(() => navigationRef.navigate(name, params));

  expect(getCurrentScreen()).toBe(outcome === 'opens' ? name : 'HelpContactUs');
  expect(store.getState().unauthorizedAccess.showBottomSheet).toBe(outcome === 'is denied');
});

it('answers a link to a denied page with the dashboard and the reason', async () => {
  const { store } = await renderForRole(CommercialRoleId.ROL_KURUM_USER2);
  await openLink('package-purchase?screenVariant=x');

  expect(await screen.findByText('Bu sayfaya erişim yetkiniz bulunmamaktadır.')).toBeOnTheScreen();
  expect(screen.getByText('Uyarı')).toBeOnTheScreen();
  expect(openRoutes()).toEqual(['BottomNavigation']);

  fireEvent.press(screen.getByText('Tamam'));
  await waitFor(() => expect(screen.queryByText('Uyarı')).not.toBeOnTheScreen());
  expect(store.getState().unauthorizedAccess.showBottomSheet).toBe(false);
});

it('tells of every link to a denied page, also while the last denial is still on its way out', async () => {
  await renderForRole(CommercialRoleId.ROL_KURUM_USER2);
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  jest.useFakeTimers();
  jest
    .spyOn(motion, 'animateTo')
    .mockImplementation((value, toValue, duration) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: false }),
    );

  for (let link = 0; link < 3; link++) {
    await openLink('package-purchase');
    await pass(1000);
    expect(screen.getByText('Tamam')).toBeOnTheScreen();
  }
  fireEvent.press(screen.getByText('Tamam'));
  await pass(1000);
  expect(screen.queryByText('Tamam')).not.toBeOnTheScreen();
});

it("gives the denial its own title where the server's content has none", async () => {
  const { store } = await renderForRole(CommercialRoleId.ROL_KURUM_USER2);
  storageService.setItem(STORAGE_KEYS.CONTENT, {});
  clearFlatMapCache();
  await openLink('package-purchase');

  expect(store.getState().unauthorizedAccess).toMatchObject({ showBottomSheet: true, title: 'Yetkisiz İşlem' });
});
