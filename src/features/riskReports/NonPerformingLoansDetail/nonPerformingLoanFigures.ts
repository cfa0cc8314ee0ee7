/*
 * Turns the follow-up loans into five titled rows in a fixed order, with '-' wherever the loans,
 * or a single field, are missing or empty, so the number of rows stays the same.
 */
import type { NonPerformingCommLoans } from '@/features/reports/riskReportTypes';

export const nonPerformingLoanFigures = (loans: NonPerformingCommLoans | undefined) => [
  { title: 'Bildirimde Bulunan Finansal Kuruluş', value: loans?.numOfFinInsNotifying || '-' },
  { title: 'Toplam Güncel Kredi Bakiyesi', value: loans?.totCurrentCreditBalance || '-' },
  { title: 'En Yakın Takibe Alınma Tarihi', value: loans?.closestFollowUpDate || '-' },
  { title: 'En Son Takibe Alınma Tarihi', value: loans?.lastFollowUpDate || '-' },
  { title: 'Takibe Alındığı Tarihteki Kredi Bakiyeleri', value: loans?.creditBalanceDateOfFollowUp || '-' },
];
