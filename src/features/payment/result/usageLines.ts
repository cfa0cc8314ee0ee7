import type { ProductUsage } from '../paymentTypes';

/** One line for each counted product of a package. */
export const usageLines = (uses: ProductUsage['paketKullanimList'] = []) =>
  uses
    .filter(use => use.urunAdi && use.kalanToplamAdet != null)
    .map(({ urunAdi, kalanToplamAdet }) => `${urunAdi} Kalan Kullanım: ${kalanToplamAdet} Adet`)
    .join('\n');
