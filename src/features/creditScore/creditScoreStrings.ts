/** The fixed texts of a report's page. */
export const CREDIT_SCORE_DETAIL_STRINGS = {
  SCREEN_TITLE: 'Veltora Kredi Notu',
  REPORT_OWNER: 'Rapor Sahibi',
  REFERENCE_NO: 'Referans No',
  REPORT_DATE_PREFIX: 'Rapor Tarihi: ',
  TCKN: 'TC Kimlik Numarası: ',
  SCORE_ZONE_TITLE: 'Güvenli Bölge',
  SCORE_ZONE_DESCRIPTION: 'Tebrikler! Ödeme performansı ve finansal güvenirlik yüksek.',
  SCORE_HISTORY_TITLE: 'Kredi Notu Geçmişi',
  INCREASING_SCORE_HISTORY_DESCRIPTION: 'Tebrikler!  Kredi notunuz yükseldi.',
  DECREASING_SCORE_HISTORY_DESCRIPTION: 'Dikkat! Kredi notunuz düştü.',
  QUERY_BUTTON_TITLE: 'Kredi Notu Sorgula',
};
