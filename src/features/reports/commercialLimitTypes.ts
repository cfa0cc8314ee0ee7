import type { ApiResponseEnvelope } from '@/services/api/envelope';

import type { Numeric } from './reportTypes';

/** Without a report's reference, the member's own latest limits are meant. */
export interface CommercialLimitRiskRequest {
  raporReferansNo?: string;
}

/** Amounts are texts ready to be shown; ratios are percentages. */
export interface CommercialLimitRiskResponse extends ApiResponseEnvelope {
  toplamLimit?: string;
  toplamBorc?: string;
  toplamLimitBorcOrani?: string;
  progress?: Numeric;
  /** DD/MM/YYYY */
  guncellemeTarihi?: string;
  toplamNakdiLimit?: string;
  toplamNakdiBorc?: string;
  toplamNakdiLimitBorcOrani?: Numeric;
  toplamGayriNakdiLimit?: string;
  toplamGayriNakdiBorc?: string;
  toplamGayriNakdiLimitBorcOrani?: Numeric;
  nakdiProgress?: Numeric;
  gayriNakdiProgress?: Numeric;
  toplamGrupLimit?: string;
  toplamGrupBorc?: string;
  grupProgress?: Numeric;
  bildirimdeBulunanFinansKurulusuSayisi?: Numeric;
  enGuncelLimitTahsisTarihi?: string;
  ilkKrediKullandirimTarihi?: string;
  sonKrediKullandirimTarihi?: string;
  gecikmedekiHesapSayisi?: Numeric;
  gecikmedekiBorcToplami?: string;
  takibeAlindigiTarihtekiBorcTutarlariToplami?: string;
  referansNo?: string;
  guncelRiskRaporTalepId?: Numeric;
  /** With these four, the member's own report behind the summary is found. */
  detayReferansNo?: string;
  detayTalepId?: string;
  kaynakTablo?: string;
  raporTarihi?: string;
}
