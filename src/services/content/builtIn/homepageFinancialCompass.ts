import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const homepageFinancialCompass: BuiltInItem[] = [
  ['homepage.financialcompass.title', 'Finansal Pusula', 'Financial Compass'],
  ['homepage.financialcompass.explanation.1', 'Tüm bankalardaki kredi, kredi kartı ve kredili mevduat hesaplarınızın borç limit oranını görüntüleyin, ödeme performansınızı kontrol altına alın.', 'See the debt-to-limit ratio of your loans, credit cards and overdraft accounts at all banks, and take control of your payment performance.'],
  ['homepage.financialcompass.creditcardlimits.title', 'Kredi Kartı Limitlerim', 'My Credit Card Limits'],
  ['homepage.financialcompass.creditcardlimits.debt', 'Vadesi geçmiş kredi kartı ödemeniz bulunuyor', 'You have an overdue credit card payment'],
  ['homepage.financialcompass.availablelimit.title', 'Kullanılabilir Limit', 'Available Limit'],
  ['homepage.financialcompass.creditdebts.title', 'Kredi Borçlarım', 'My Loan Debts'],
  ['homepage.financialcompass.creditdebtscard.debt', 'Vadesi geçmiş kredi ödemeniz bulunuyor', 'You have an overdue loan payment'],
  ['homepage.financialcompass.totalloaninstallments.title', 'Kredi Taksitleri Toplamı', 'Total Loan Instalments'],
  ['homepage.financialcompass.additionalaccountlimits.title', 'Ek Hesap (KMH) Limitlerim', 'My Overdraft Limits'],
  ['homepage.financialcompass.additionalaccountlimit.debt', 'Vadesi geçmiş KMH ödemeniz bulunuyor', 'You have an overdue overdraft payment'],
  ['homepage.financialcompass.viewdetail.link', 'Detaylı İncele', 'View Details'],
  ['homepage.financialcompass.remainingdebt.title', 'Kalan Borç Tutarı', 'Remaining Debt'],
];
