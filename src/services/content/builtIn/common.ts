import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const common: BuiltInItem[] = [
  ['common.loading', 'Yükleniyor', 'Loading'],
  ['common.requestotpcode', 'Yeni SMS Kodu İste', 'Request New SMS Code'],
  ['common.back.button', 'Geri', 'Back'],
  ['common.backtohome', 'Ana Sayfaya Dön', 'Back to Home'],
  ['common.close.button', 'Kapat', 'Close'],
  ['common.search', 'Ara', 'Search'],
  ['common.noresultfound.error', 'Aradığınız kriterlere göre sonuç bulunamadı', 'No results found according to your search criteria.'],
  ['common.transactioncomplated.title', 'İşleminiz Tamamlandı', 'Your Transaction Is Complete'],
  ['common.requestfailed', 'İşleminiz Başarısız', 'Your Transaction Failed'],
];
