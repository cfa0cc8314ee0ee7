import dayjs from 'dayjs';

import type * as Wire from '@/features/dashboard/dashboardTypes';
import type * as History from '@/features/reports/reportHistoryTypes';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted } from '../envelope';
import { fullName } from '../world/members';
import { CREDIT_SCORE, newestReport, RISK_REPORT } from '../world/reports';

const { Dashboard, Report } = Endpoints;

const RECENT_FOR_DAYS = 30;
const PRODUCTS_BY_HISTORY_TAB: Record<string, number> = { 1: RISK_REPORT, 3: CREDIT_SCORE };

const LONG_DAY = new Intl.DateTimeFormat('tr-TR', { dateStyle: 'long' });

export function dashboardRoutes(api: Api) {
  api.member<void, Wire.DashboardWarningsResponse>(Dashboard.Warnings, ({ member }) => ({
    ...accepted,
    guncelSonHareketVar: member.movements.some(({ at }) => dayjs().diff(at, 'day') <= RECENT_FOR_DAYS),
    uyariVar: !newestReport(member, RISK_REPORT),
    uyariMetni: 'Borç ve limitlerinizi görmek için risk raporunuzu alın.',
    yonlendirmeUrl: 'risk raporu',
  }));

  api.member<Wire.LastTransactionRequest, Wire.LastTransactionResponse>(
    Dashboard.LastTransactions,
    ({ body, member }) => ({
      ...accepted,
      lastFinancialMovementBeans: member.movements
        .slice(0, body.movementCount ?? undefined)
        .map(({ type, text, at }) => ({
          transactionType: type,
          transaction: text,
          transactionDate: `${LONG_DAY.format(at)} - ${dayjs(at).format('HH:mm')}`,
        })),
    }),
  );

  api.member<History.ReportHistoryRequest, History.ReportHistoryResponse>(Report.ReportHistory, ({ body, member }) => {
    const reports = member.reports.filter(({ productId }) => productId === PRODUCTS_BY_HISTORY_TAB[body.urunTipi]);
    if (!body.ascending) reports.reverse();
    return {
      ...accepted,
      totalCount: reports.length,
      list: reports
        .slice((body.sayfaNo - 1) * body.adet, body.sayfaNo * body.adet)
        .map(({ referenceNo, createdAt }) => ({
          raporReferansNo: referenceNo,
          talepTarihi: dayjs(createdAt).format('DD.MM.YYYY HH:mm'),
          talepEdilenUnvan: member.company?.name ?? fullName(member),
          ticariRapor: Boolean(member.company),
        })),
    };
  });
}
