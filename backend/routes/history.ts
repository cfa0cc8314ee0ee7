/*
 * Serves two paged lists: the member's reports and the member's fit reports. Both filter first,
 * then cut and order the rows with inOrder, and take the page last, so totalCount covers the kept
 * matches and not just the rows on the page. The two requests differ in their date format and in
 * how they number pages.
 */
import dayjs from 'dayjs';

import type * as Wire from '@/features/reports/reportHistoryTypes';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted } from '../envelope';
import { between, latest, mentions, pageOf } from '../search';
import type { Drawer } from '../world/chequeLeaves';
import { drawerOf } from '../world/chequeReport';
import { productIdsOf } from '../world/prices';
import type { Report } from '../world/reports';
import { timeOf } from '../world/timeOf';

/**
 * A tab without an entry gives undefined, so the filter below finds nothing for it instead of
 * failing.
 */
const PRODUCTS_BY_TAB: Partial<Record<string, number[]>> = {
  1: productIdsOf('riskReport'),
  2: productIdsOf('checkReport'),
  3: productIdsOf('veltoraCreditScore'),
  4: productIdsOf('qrReport'),
};

function inOrder<Row>(rows: Row[], asked: { ascending?: boolean; sonHareketAdeti: number | null }) {
  // The cut comes before the turn, so latest gets the rows in their stored order whichever
  // direction was asked for. toReversed copies, which matters because a plain reverse could turn
  // the member's own array.
  const kept = latest(rows, asked.sonHareketAdeti);
  return asked.ascending ? kept : kept.toReversed();
}

export function historyRoutes(api: Api) {
  api.member<Wire.ReportHistoryRequest, Wire.ReportHistoryResponse>(
    Endpoints.Report.ReportHistory,
    ({ body, member }) => {
      // A scanned cheque names its own drawer, which goes before the person the report is about. A
      // report without `about` falls back to the member.
      const subjectOf = ({ about = member, scanned }: Report) => scanned?.leaf.drawer ?? drawerOf(about);
      const isMeant = ({ id, name }: Drawer) => mentions(name, body.anahtarKelime) || id === body.anahtarKelime;
      const isInRange = between(body.baslangicTarihi, body.bitisTarihi, 'DDMMYYYY');
      const found = member.reports.filter(
        report =>
          PRODUCTS_BY_TAB[body.urunTipi]?.includes(report.productId) &&
          isInRange(report.createdAt) &&
          isMeant(subjectOf(report)),
      );
      const reports = inOrder(found, body);
      // pageOf gets page 1 of this request as 0, while the fit history below hands over its
      // sayfaNo unchanged.
      return {
        ...accepted,
        totalCount: reports.length,
        list: pageOf(reports, body.sayfaNo - 1, body.adet).map(report => ({
          raporReferansNo: report.referenceNo,
          talepTarihi: timeOf(report.createdAt),
          talepEdilenUnvan: subjectOf(report).name,
          ticariRapor: Boolean((report.about ?? member).company),
        })),
      };
    },
  );

  api.member<Wire.FinancialFitHistoryRequest, Wire.FinancialFitHistoryResponse>(
    Endpoints.Dashboard.FinancialFit,
    ({ body, member }) => {
      const isInRange = between(body.talepBaslangicTarihiBaslangic, body.talepBaslangicTarihiBitis, 'YYYYMMDD');
      const { id, name } = drawerOf(member);
      // All fit reports in this list belong to the member, so name and id are judged once for the
      // whole list. A null talepEdenKimlikNo means no restriction; any id but the member's own
      // empties the list.
      const isMeant = mentions(name, body.raporSahibiUnvan) && [null, id].includes(body.talepEdenKimlikNo);
      const reports = inOrder(
        member.fitReports.filter(({ createdAt }) => isMeant && isInRange(createdAt)),
        body,
      );
      return {
        ...accepted,
        totalCount: reports.length,
        talepListe: pageOf(reports, body.sayfaNo, body.adet).map(({ referenceNo, requestId, createdAt }) => ({
          raporReferansNo: referenceNo,
          talepId: requestId,
          talepTarihi: dayjs(createdAt).format('DD/MM/YYYY HH:mm'),
          raporSahibiUnvan: name,
        })),
      };
    },
  );
}
