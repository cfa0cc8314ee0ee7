import { waitFor } from '@testing-library/react-native';

import { reportService } from '@/features/reports/reportService';
import { Endpoints } from '@/services/endpoints';
import { addReport, CREDIT_SCORE, newestReport } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { createTestStore } from '@test/createTestStore';
import { renderController } from '@test/renderScreen';

import { setMyPackages } from './operationSection';
import { useGetOperationsFinancialReports } from './useGetOperationsFinancialReports';

const { SearchReport, SameDayControlRequest } = Endpoints.Report;
const useReports = () => useGetOperationsFinancialReports(true);

it("loads the member's latest reports", async () => {
  const backend = await connectBackend();
  const { store } = renderController(useReports, { loggedIn: { backend } });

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
  const { store } = renderController(useReports, { actions: [setMyPackages({ packages: [] })] });

  expect(store.getState().apiService.queries).toEqual({});
  expect(store.getState().operation.isPackagesExist).toBeUndefined();
});

it('keeps the last answer to whether a report was made today', async () => {
  const backend = await connectBackend();
  const store = createTestStore({ loggedIn: { backend } });
  const { initiate } = reportService.endpoints.getSameDayReportRequestControl;
  async function ask() {
    await store.dispatch(initiate({ productId: CREDIT_SCORE }, { forceRefetch: true }));
    return store.getState().operation.sameDayReportRequestControl;
  }

  expect(await ask()).toMatchObject({ reportGeneratedToday: false });
  const { referenceNo } = addReport(backend.world.members[0]!, CREDIT_SCORE);
  expect(await ask()).toMatchObject({ reportGeneratedToday: true, reportReferenceNo: referenceNo });
  backend.fail(SameDayControlRequest, 500);
  expect(await ask()).toMatchObject({ reportReferenceNo: referenceNo });
});
