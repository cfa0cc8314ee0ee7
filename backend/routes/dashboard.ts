/*
 * Tells the dashboard whether the member has had recent movements, and warns as long as there is
 * no risk report.
 */
import dayjs from 'dayjs';

import type * as Wire from '@/features/dashboard/dashboardTypes';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted } from '../envelope';
import { newestReport, RISK_REPORT } from '../world/reports';

const { Dashboard } = Endpoints;

/**
 * Compared with whole days passed, so a movement 30 days and 23 hours old still counts.
 */
const RECENT_FOR_DAYS = 30;

export function dashboardRoutes(api: Api) {
  api.member<void, Wire.DashboardWarningsResponse>(Dashboard.Warnings, ({ member }) => ({
    ...accepted,
    guncelSonHareketVar: member.movements.some(({ at }) => dayjs().diff(at, 'day') <= RECENT_FOR_DAYS),
    uyariVar: !newestReport(member, RISK_REPORT),
    uyariMetni: 'Borç ve limitlerinizi görmek için risk raporunuzu alın.',
    yonlendirmeUrl: 'risk raporu',
  }));
}
