import type { Numeric } from '../reportTypes';
import type { NonPerformingCommLoans, RiskReportBean } from '../riskReportTypes';

/** One tile under "Finansal Kontrol". */
export interface FinancialControlTile {
  id?: number;
  title: string;
  value: Numeric;
  /** A text counts when it is not empty. */
  isClickable?: boolean | string;
  onPress?: () => void;
}

/** The tile of the commercial loans in follow-up, which leads to them when there are any. */
export function followUpTile(
  bean: RiskReportBean | undefined,
  loans: NonPerformingCommLoans | undefined,
  onPress?: () => void,
): FinancialControlTile {
  const isClickable = loans?.creditBalanceDateOfFollowUp;
  return {
    title: 'Takibe Alınmış Ticari Kredilerin Toplam Güncel Bakiyesi',
    value: bean?.followUpLoansBeanUp?.totalBalanceWhenFollowUp ?? '-',
    isClickable,
    onPress: isClickable ? onPress : undefined,
  };
}

/** The eight tiles of a company. The first six show "-" for a zero too. */
export function RiskReportDetailControls(
  bean: RiskReportBean | undefined,
  loans: NonPerformingCommLoans | undefined,
  onPress?: () => void,
): FinancialControlTile[] {
  const accounts = bean?.commercialLimitRiskInfoBean;
  const handedOver = bean?.showCorporate ? bean.vysDataCom : bean?.vysDataInd;

  return [
    { title: 'Bildirimde Bulunan Finansal Kuruluş ', value: accounts?.nfinancialIns || '-' },
    { title: 'En Güncel Limit Tahsis Tarihi', value: accounts?.limitDate || '-' },
    { title: 'İlk Kredi Kullanım Tarihi', value: accounts?.fusingCreditDate || '-' },
    { title: 'Son Kredi Kullanım Tarihi', value: accounts?.lusingCreditDate || '-' },
    { title: 'Gecikmedeki Hesap Sayısı', value: accounts?.ndelayedAcc || '-' },
    { title: 'Gecikmedeki Borç Toplamı', value: accounts?.totalDebt || '-' },
    followUpTile(bean, loans, onPress),
    { title: 'Varlık Yönetimi Şirketlerindeki Borçların Toplamı', value: handedOver?.totalDebt ?? '-' },
  ].map((tile, id) => ({ ...tile, id }));
}
