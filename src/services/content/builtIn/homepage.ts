import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const homepage: BuiltInItem[] = [
  ['homepage.calculationtools.overdraftinterestrate', 'Kredili Mevduat Faizi', 'Overdraft Interest'],
  ['homepage.hello.explanation', 'Merhaba', 'Hello'],
  ['homepage.profile.tab', 'Profil', 'Profile'],
  ['homepage.turkeycreditscore.explanation', 'Türkiye Kredi Notu Ortalaması', 'Average Credit Score in Turkey'],
  ['homepage.turkeyaveragecreditscore', '1511', '1511'],
  ['homepage.viewcreditscore.button', 'Detaylı İncele', 'View Details'],
  ['homepage.lastfailedlogin', 'Son Başarısız Girişiniz', 'Your Last Failed Login'],
  ['homepage.lastfailedloginchannel', 'Son Başarısız Giriş Kanalı', 'Channel of the Last Failed Login'],
  ['homepage.calculationtools.title', 'Hesaplama Araçları', 'Calculation Tools'],
  ['homepage.calculationtools.rentincreaserate', 'Kira Artış Oranı', 'Rent Increase Rate'],
  ['homepage.calculationtools.creditcardminimumpayment', 'Kredi Kartı Asgari Ödeme', 'Credit Card Minimum Payment'],
  ['homepage.detailinfo.button', 'Detaylı Bilgi', 'Details'],
  ['homepage.checksummary', 'Çek Özeti', 'Cheque Summary'],
  ['homepage.numberofunpaidchecks', 'Ödenmemiş Çek Adedi', 'Unpaid Cheques'],
  ['homepage.checkindex', 'Çek Endeksi', 'Cheque Index'],
  ['homepage.checkpaymentperformance.0', 'Keşidecinin tüm çekleri karşılıksız.', "All of the drawer's cheques have bounced."],
  ['homepage.checkpaymentperformance.1-500', 'Keşidecinin hâlen ödenmemiş karşılıksız çek(ler)i bulunuyor. ', 'The drawer has bounced cheques that are still unpaid.'],
  ['homepage.checkpaymentperformance.501-999', 'Daha önce arkası yazılan bir çeki olmasına rağmen, (gecikmeli de olsa) hâlihazırda keşideci tüm çekleri ödemiş.', 'Although a cheque has bounced before, the drawer has by now paid all cheques, even if late.'],
  ['homepage.checkpaymentperformance.1000', 'Keşidecinin tüm çekleri zamanında ödenmiş.', "All of the drawer's cheques were paid on time."],
  ['homepage.threedaysfreestart', 'Veltora Mobil \\n3 Gün Ücretsiz!', 'Veltora Mobile \\nFree for 3 Days!', { descTr: "Kredi Notu ve Risk Raporu'nuzu 3 gün boyunca ücretsiz oluşturabilir ve görüntüleyebilirsiniz.", descEng: 'For 3 days you can create and view your Credit Score and Risk Report for free.' }],
  ['homepage.threedaysfreeend', 'Ücretsiz Süreniz Sona Erdi', 'Your Free Period Has Ended', { descTr: 'Finansal sağlığınızı yönetebilmek için bir pakete geçiş yapabilirsiniz.', descEng: 'Switch to a package to go on managing your financial health.' }],
  ['homepage.samplereport.button', 'Örnek Rapor', 'Sample Report'],
  ['homepage.getcreditscore.button', 'Giriş Yap', 'Log In'],
  ['homepage.calculationtools.seeall.link', 'Tümünü Gör', 'See All'],
];
