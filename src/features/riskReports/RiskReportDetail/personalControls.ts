/*
 * Turns the credit part of a report into the tiles of the financial control section, in the order
 * they are listed. The tile for followed-up loans is built by followUpTile, which also gets the
 * press handler, and the others are plain title and value pairs.
 */
import { followUpTile, type FinancialControlTile } from '@/features/reports/commercial/riskReportDetailControls';
import type { NonPerformingCommLoans, RiskReportBean } from '@/features/reports/riskReportTypes';

/** The ten tiles of a person. Only a figure that is missing shows as "-". */
export function personalControls(
  bean: RiskReportBean | undefined,
  loans: NonPerformingCommLoans | undefined,
  onPress?: () => void,
): FinancialControlTile[] {
  const accounts = bean?.currentCreditBean;

  // The final map also covers the tile from followUpTile. Because it uses ??, a 0 stays 0 and an
  // empty text stays empty, while null and undefined become "-". Without a bean the plain tiles
  // therefore all show "-".
  return [
    {
      title: 'Bildirimde Bulunan Finansal Kuruluş Sayısı',
      value: accounts?.numberOfFinancialInstitutionForNotification,
    },
    { title: 'Toplam Kredi Hesap Sayısı', value: accounts?.numberOfCreditAccount },
    { title: 'Son Kredi Kullanım Tarihi', value: accounts?.lastCreditUsageDate },
    { title: 'Gecikmedeki Hesap Sayısı', value: accounts?.numberOfFollowUpAccount },
    { title: 'Gecikmedeki Borç Toplamı', value: accounts?.delayedTotalDebt },
    { title: 'Olumsuz Ödeme Davranışları', value: accounts?.unfavorableSituatioOnThePaymentDate },
    { title: 'En Uzun Gecikme Süresi', value: accounts?.currentLongestDelayTime },
    { title: 'Takibe Alınmış Kredi Tutarı', value: bean?.followUpLoansBeanUp?.totalLimit },
    followUpTile(bean, loans, onPress),
    { title: 'Varlık Yönetimi Şirketlerindeki Borçların Toplamı', value: bean?.vysDataInd?.totalDebt },
  ].map(tile => ({ ...tile, value: tile.value ?? '-' }));
}
