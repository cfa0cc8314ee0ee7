/*
 * Gives members their alert rules and past notices: samples for a demo person, empty ones for
 * everybody else. Dates are counted back from the moment of creation, so the samples keep their
 * age however late the program starts.
 */
import { NOTICE_TYPES, THRESHOLD_TYPES, type AlertResult, type AlertRules } from '@/features/alerts/alertTypes';
import { dayjs } from '@/services/calendar';

import { addMemberPart } from './parts';

/**
 * One counter serves all members, so rule ids do not repeat within a run; the first is 52_001.
 */
let lastRuleId = 52_000;

export const newRuleId = () => ++lastRuleId;

/** A stored rule: `anAlertRule(3, 150_000)` watches for a debt over that amount. */
export const anAlertRule = (uyariTurId: number, threshold?: number) => ({
  uyariDetayId: newRuleId(),
  durum: '1',
  girisTarihi: dayjs().subtract(60, 'day').format('YYYY-MM-DDTHH:mm:ss.SSSZ'),
  kriterDegeri: threshold?.toString(),
  uyariTurId,
});

/**
 * The time of day is fixed: 26 days ago means that date at 10:15, whatever the hour now.
 */
const aNotice = (daysAgo: number, uyariTurId: number, uyariSonuc: string): AlertResult => ({
  uyariTurId,
  uyariSonuc,
  uretimTarihi: dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD[T]10:15:00'),
});

/**
 * A function, so that each member gets separate objects, new rule ids and fresh dates.
 */
const sampleAlerts = () => ({
  alertRules: {
    BORC: anAlertRule(THRESHOLD_TYPES.BORC.over, 180_000),
    LIMIT: anAlertRule(THRESHOLD_TYPES.LIMIT.over, 125_000),
    KREDI: anAlertRule(THRESHOLD_TYPES.KREDI.over, 1400),
    YENI_URUN_ACILISI: anAlertRule(NOTICE_TYPES.YENI_URUN_ACILISI),
    BASVURU: anAlertRule(NOTICE_TYPES.BASVURU),
  },
  alertNotices: [
    aNotice(26, NOTICE_TYPES.BASVURU, 'Poyraz Bank’ta adınıza ek hesap başvurusu yapıldı.'),
    aNotice(24, NOTICE_TYPES.YENI_URUN_ACILISI, 'Poyraz Bank’ta adınıza yeni bir ek hesap açıldı.'),
  ],
});

declare module './members' {
  interface Member {
    alertRules: AlertRules;
    /** What the notices have found. What the thresholds find follows from the member's figures. */
    alertNotices: AlertResult[];
  }
}

addMemberPart(({ kind, isDemo }) =>
  isDemo && kind === 'person' ? sampleAlerts() : { alertRules: {}, alertNotices: [] },
);
