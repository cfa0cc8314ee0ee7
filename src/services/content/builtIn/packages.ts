import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const packages: BuiltInItem[] = [
  ['packages.balance', 'Bakiye:', 'Balance:'],
  ['package.paywithbkmexpress', 'BKM Express', 'BKM Express'],
  ['packages.tryagain', 'Tekrar Dene', 'Try Again'],
  ['packages.remainingusage', 'Kalan Kullanım', 'Uses Left'],
  ['package.packageselection', 'Paket Seçimi', 'Package Selection'],
  ['package.gift', ' Hediye 🎁', ' Gift 🎁'],
  ['package.piece', 'adet', 'pcs'],
  ['packages.free', 'Ücretsiz', 'Free'],
  ['packages.diffpackageoption', 'farklı paket seçeneği', 'package options'],
  ['packages.foryourcompany', 'İşletmeniz için', 'For your business'],
  ['packages.advantageous.title', 'avantajlı', 'off'],
  ['packages.popular.title', 'Popüler', 'Popular'],
  ['packages.discount.title', 'İndirim', 'Discount'],
  ['packages.startingprice', 'Başlangıç Fiyatı', 'Starting Price'],
  ['packages.unitprice', 'Birim fiyatı:', 'Unit price:'],
  ['packages.riskreportgroup', 'Notlu Risk Raporu Paketleri', 'Risk Report with Score Packages', { descTr: 'Kredi, leasing ve faktoring gibi kredili ürünlere dair limit, borç ve ödeme geçmişini tek raporda inceleyin.', descEng: 'See the limits, debts and payment history of loans, leasing and factoring in one report.' }],
  ['packages.kkcreportgroup', 'Karekodlu Çek Raporu Paketleri', 'QR Code Cheque Report Packages', { descTr: 'Çek üzerindeki karekodu okutarak keşidecinin geçmiş ödeme performansını ve çekin geçerliliğini anında öğrenin', descEng: 'Scan the QR code on a cheque to learn at once whether it is valid and how its drawer has paid' }],
  ['packages.checkreportgroup', 'Çek Raporu Paketleri', 'Cheque Report Packages', { descTr: 'Geçmiş 10 yıla ait karşılıksız, ödenmiş, iade edilmiş tüm çek verilerine ulaşın.', descEng: 'See all bounced, paid and returned cheques of the last 10 years.' }],
  ['packages.creditnotegroup', 'Kredi Notu Paketleri', 'Credit Score Packages', { descTr: "Kredi Notu'nuzu takip edin ve geliştirin.", descEng: 'Follow and improve your Credit Score.' }],
  ['packages.regularriskreportpackages', 'Düzenli Notlu Risk Raporu Paketleri', 'Regular Risk Report with Score Packages', { descTr: 'Düzenli raporlar ile finansal hayatınızı yakından takip edin.', descEng: 'Follow your financial life closely with regular reports.' }],
  ['package.paywithbankandcreditcard', 'Banka & Kredi Kartı', 'Debit & Credit Card'],
];
