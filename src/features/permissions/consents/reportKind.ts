import { contentLanguage } from '@/services/translations/i18n';

/** The server names reports in Turkish alone. */
const ENGLISH: Record<string, string> = {
  Risk: 'risk',
  Çek: 'cheque',
  'Karekodlu Çek': 'QR-coded cheque',
  'Veltora Kredi Notu': 'credit score',
};

/** A report's name as a company's consent takes it: the sentence itself goes on with the word for a report. */
export function reportKind(name: string) {
  const kind = name.replace(/ Raporu$/, '');
  return contentLanguage() === 'tr' ? kind : (ENGLISH[kind] ?? kind);
}
