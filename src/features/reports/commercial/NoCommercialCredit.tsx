import { Notice } from '../parts/Notice';

/** Stands in the place of a company's limit cards when no bank has reported any. */
export function NoCommercialCredit() {
  return (
    <Notice text="Rapor tarihi itibarıyla finans kuruluşlarınca bildirilmiş bir ticari kredi bilgisi bulunmamaktadır" />
  );
}
