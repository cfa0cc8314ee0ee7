/*
 * Writes the PDF that the gallery's journeys paste and compare, using the backend's own writer.
 */
import { writePdf } from '@backend/pdf/writePdf';

/**
 * The space at the end keeps repeated copies apart.
 */
const TERMS =
  'Üye, bu sözleşmeyle sunulan finansal hizmetleri yalnızca kendi adına kullanacağını; şifresini üçüncü kişilerle paylaşmayacağını ve iletişim bilgilerindeki değişiklikleri gecikmeden bildireceğini kabul eder. ';

/** Every kind of block, over several pages. */
export const samplePdf = () =>
  writePdf({ title: 'Örnek Belge', footnote: 'Bu belge bilgi amaçlıdır.' }, pdf => {
    // One value is undefined and a later one is 0, two cases that a plain truth test would
    // confuse.
    pdf.fields({ 'Rapor Sahibi': 'Çağrı Işıl Öztürk Şengül', 'Kimlik No': '123******90', 'Referans No': undefined });
    pdf.heading('Özet');
    pdf.rows({ 'Toplam Limit': '1.250.000 ₺', 'Toplam Borç': '86.400 TL', 'Gecikmedeki Hesap': 0 });
    pdf.heading('Hesaplar');
    // The long name falls on each index divisible by 7, so 5 of the 30 rows have it: 0, 7, 14, 21
    // and 28.
    pdf.table(
      [{ title: 'Kurum', weight: 2 }, { title: 'Açılış' }, { title: 'Borç', align: 'right' }],
      Array.from({ length: 30 }, (_, index) => [
        index % 7 ? `Kurum ${index + 1}` : 'Doğu İç Anadolu Yatırım ve Kalkınma Bankası Anonim Şirketi',
        '14.03.2024',
        `${index + 1}.500 TL`,
      ]),
    );
    pdf.heading('Koşullar');
    for (let clause = 1; clause <= 4; clause++) pdf.paragraph(`${clause}. ${TERMS.repeat(4)}`);
  });
