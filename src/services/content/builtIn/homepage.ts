import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const homepage: BuiltInItem[] = [
  ['homepage.calculationtools.overdraftinterestrate', 'Kredili Mevduat Faizi', 'Overdraft Interest'],
  ['homepage.hello.explanation', 'Merhaba', 'Hello'],
  ['homepage.turkeycreditscore.explanation', 'Türkiye Kredi Notu Ortalaması', 'Average Credit Score in Turkey'],
  ['homepage.turkeyaveragecreditscore', '1511', '1511'],
  ['homepage.viewcreditscore.button', 'Detaylı İncele', 'View Details'],
  ['homepage.lastfailedlogin', 'Son Başarısız Girişiniz', 'Your Last Failed Login'],
  ['homepage.lastfailedloginchannel', 'Son Başarısız Giriş Kanalı', 'Channel of the Last Failed Login'],
  ['homepage.sheet.handle', 'Daha fazlasını göster', 'Show more'],
  ['homepage.calculationtools.title', 'Hesaplama Araçları', 'Calculation Tools'],
  ['homepage.calculationtools.rentincreaserate', 'Kira Artış Oranı', 'Rent Increase Rate'],
  ['homepage.calculationtools.creditcardminimumpayment', 'Kredi Kartı Asgari Ödeme', 'Credit Card Minimum Payment'],
];
