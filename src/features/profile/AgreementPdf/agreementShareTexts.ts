/** The first that the title holds a word of. */
const SUBJECTS = [
  { words: ['tek satış', 'rapor'], subject: 'Tek Satış Sözleşmesi' },
  { words: ['abonelik', 'paket'], subject: 'Abonelik Sözleşmesi' },
  { words: ['üyelik'], subject: 'Üyelik Sözleşmesi' },
];

/**
 * "Paket Rapor Sözleşmesi" gets the first subject, although it also holds "paket". A title without
 * a known word is its own subject, and slashes are dropped to keep the file name in one piece.
 */
export function agreementShareTexts(title = '') {
  const lowerCase = title.toLowerCase();
  const known = SUBJECTS.find(({ words }) => words.some(word => lowerCase.includes(word)));
  return {
    subject: known?.subject ?? (title || 'Veltora Sözleşme'),
    fileName: `${title.replace(/[/\\]/g, '') || 'Sozlesme'}.pdf`,
  };
}
