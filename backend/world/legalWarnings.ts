/**
 * Holds the legal paragraphs once each and puts them together per kind of report, in reading
 * order. This one opens all three lists, so an edit here changes each of them.
 */
const SOURCE =
  'Bu rapor, finans kuruluşlarının rapor tarihine kadar bildirdiği verilerle hazırlanmıştır. Bildirimlerin doğruluğundan ve güncelliğinden bildirimi yapan kuruluş sorumludur.';
const NO_ADVICE =
  'Rapor bilgi verme amacı taşır; bir kredi kararı, tavsiye ya da güvence değildir. Rapora dayanılarak alınan kararların sorumluluğu kararı alana aittir.';
const PRIVACY =
  'Rapordaki bilgiler rapor sahibinin onayı olmadan üçüncü kişilerle paylaşılamaz, çoğaltılamaz ve alınma amacı dışında kullanılamaz.';
const OBJECTION =
  'Hatalı olduğunu düşündüğünüz bir bilginin düzeltilmesi için bildirimi yapan kuruluşa başvurabilirsiniz.';
/**
 * For both cheque reports, right after the source; the risk report goes without it.
 */
const CHEQUES =
  'Çek bilgileri bankalara ibraz edilmiş çekleri kapsar. Geçmiş ödemeler, yeni bir çekin ödeneceğini göstermez.';
/**
 * Used by the QR-coded report alone.
 */
const QR_CODE = 'Karekodun doğrulanması, çek üzerindeki imzanın ve yazıların doğrulandığı anlamına gelmez.';

/** Paragraph by paragraph. */
export const LEGAL_WARNINGS = {
  riskReport: [SOURCE, NO_ADVICE, PRIVACY, OBJECTION],
  chequeReport: [SOURCE, CHEQUES, NO_ADVICE, PRIVACY, OBJECTION],
  qrChequeReport: [SOURCE, CHEQUES, QR_CODE, NO_ADVICE, PRIVACY],
};
