/*
 * Runs the hook without a screen of its own, against a test backend, and checks what it leaves in
 * the store: the newest report, the text of a failed load, or nothing at all for a guest.
 */
import { waitFor } from '@testing-library/react-native';

import { setMyPackages } from '@/features/packages/ownedPackagesSection';
import { Endpoints } from '@/services/endpoints';
import { CREDIT_SCORE, newestReport } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { renderController } from '@test/renderScreen';

import { useGetOperationsFinancialReports } from './useGetOperationsFinancialReports';

const { SearchReport } = Endpoints.Report;
const useReports = () => useGetOperationsFinancialReports();

it("loads the member's latest reports", async () => {
  const backend = await connectBackend();
  const { store } = renderController(useReports, { loggedIn: { backend } });

  // The expected number is taken from the same world that the backend answers from, so no
  // reference is written out here.
  const { referenceNo } = newestReport(backend.world.members[0]!, CREDIT_SCORE)!;
  await waitFor(() => expect(store.getState().operation.veltoraCreditNote?.referansNo).toBe(referenceNo));
});

it('tells of a failed load, HTTP 420 included', async () => {
  const backend = await connectBackend();
  backend.fail(SearchReport, 420);
  const { store } = renderController(useReports, { loggedIn: { backend } });

  await waitFor(() => expect(store.getState().operation.reportErrorMessage).toBe('Beklenmedik bir hata oluştu.'));
});

it('asks nothing for a guest, and forgets what was held', () => {
  // Packages are stored beforehand, so that the undefined expected below has to come from the
  // hook's own clearing.
  const { store } = renderController(useReports, { actions: [setMyPackages({ packages: [] })] });

  expect(store.getState().apiService.queries).toEqual({});
  expect(store.getState().ownedPackages.isPackagesExist).toBeUndefined();
});
