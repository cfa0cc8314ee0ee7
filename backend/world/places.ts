/*
 * Lists cities and their districts as rows of label and value. A city's value is its position in
 * CITIES, and DISTRICTS is keyed by the same number, so reordering CITIES would shift the codes of
 * both.
 */
import type { PlaceRow } from '@/features/invoice/invoiceTypes';

/** In the order of their codes, from 1. */
const CITIES =
  `Adana Adıyaman Afyonkarahisar Ağrı Amasya Ankara Antalya Artvin Aydın Balıkesir Bilecik Bingöl Bitlis Bolu
  Burdur Bursa Çanakkale Çankırı Çorum Denizli Diyarbakır Edirne Elazığ Erzincan Erzurum Eskişehir Gaziantep Giresun
  Gümüşhane Hakkari Hatay Isparta Mersin İstanbul İzmir Kars Kastamonu Kayseri Kırklareli Kırşehir Kocaeli Konya Kütahya
  Malatya Manisa Kahramanmaraş Mardin Muğla Muş Nevşehir Niğde Ordu Rize Sakarya Samsun Siirt Sinop Sivas Tekirdağ Tokat
  Trabzon Tunceli Şanlıurfa Uşak Van Yozgat Zonguldak Aksaray Bayburt Karaman Kırıkkale Batman Şırnak Bartın Ardahan
  Iğdır Yalova Karabük Kilis Osmaniye Düzce`.split(/\s+/);

/** Some districts of some cities. Every other city has its centre alone. */
const DISTRICTS: Partial<Record<string, string>> = {
  6: 'Altındağ Çankaya Etimesgut Gölbaşı Keçiören Mamak Sincan Yenimahalle',
  7: 'Alanya Kaş Kemer Kepez Konyaaltı Manavgat Muratpaşa',
  16: 'Gemlik İnegöl Mudanya Nilüfer Osmangazi Yıldırım',
  32: 'Eğirdir Merkez Şarkikaraağaç Yalvaç',
  34: 'Ataşehir Bakırköy Beşiktaş Beykoz Beyoğlu Fatih Kadıköy Kartal Maltepe Pendik Sarıyer Şişli Ümraniye Üsküdar',
  35: 'Bornova Buca Çeşme Karşıyaka Konak Urla',
};

/**
 * Codes are given before the sort, so Aksaray keeps 68 although it is listed among the first. The
 * sort works on the new array from `map`, and CITIES stays in code order.
 */
export const cities = (): PlaceRow[] =>
  CITIES.map((label, index) => ({ label, value: index + 1 })).sort((a, b) => a.label.localeCompare(b.label, 'tr'));

/** A district's code is that of its city, and two digits more. */
export function districtsOf(cityCode = ''): PlaceRow[] {
  // A code that is not a number from 1 to 81 has no city, and must not fall through to Merkez
  // below.
  if (!CITIES[Number(cityCode) - 1]) return [];
  // Kadıköy, seventh in city 34, gets 3407; city 1 has no entry and gives Merkez alone, as 101. A
  // name inserted midway renumbers those after it.
  const names = (DISTRICTS[cityCode] ?? 'Merkez').split(' ');
  return names.map((label, index) => ({ label, value: Number(cityCode) * 100 + index + 1 }));
}
