import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const alertService: BuiltInItem[] = [
  ['alertservice.title', 'Uyarı Hizmeti', 'Alert Service', { descTr: 'Kredi notunuzdaki, tüm bankalardaki kredili ürünlerinizin toplam limit ve borcundaki değişiklikleri; adınıza yapılan kredili ürün başvuru ve açılışlarını takip edin.', descEng: 'Follow changes in your credit score and in the total limit and debt of your credit products at all banks, and the applications and openings made in your name.' }],
  ['alertservice.improvepaymentperformance.title', 'Ödeme Performansınızı Artırın', 'Improve Payment Performance'],
  ['alertservice.improvepaymentperformance.explanation.1', 'Toplam borcunuz 1.500.000 TL’yi aştı.', 'Your total debt has passed TL 1,500,000.', { imageTr: 'storage/alerts/debt.svg', imageEng: 'storage/alerts/debt.svg' }],
  ['alertservice.improvepaymentperformance.explanation.2', 'Limitiniz 500.000 TL’nin altına düştü.', 'Your limit has fallen below TL 500,000.', { imageTr: 'storage/alerts/limit.svg', imageEng: 'storage/alerts/limit.svg' }],
  ['alertservice.improvepaymentperformance.explanation.3', "Kredi Notu'nuz 1596 seviyesine düştü.", 'Your Credit Score has fallen to 1596.', { imageTr: 'storage/alerts/score.svg', imageEng: 'storage/alerts/score.svg' }],
  ['alertservice.explanation.2', 'Finansal Uyarılar', 'Financial Alerts'],
  ['alertservice.explanation.3', 'Meridyen Bankası adınıza kredi başvurusu yaptı.', 'Meridyen Bankası has applied for a loan in your name.', { descTr: '05/03/2025', descEng: '05/03/2025' }],
  ['alertservice.explanation.4', 'Poyraz Bank kredi kartı başvurunuzu onayladı.', 'Poyraz Bank has approved your credit card application.', { descTr: '05/03/2025', descEng: '05/03/2025' }],
  ['alertservice.explanation.6', 'Finansal Bildirimler', 'Financial Notifications'],
  ['alertservice.explanation.7', 'Toplam Limitler', 'Total Limits', { descTr: 'Toplam limit bildiriminiz bulunmuyor.', descEng: 'You have no total limit notification.' }],
  ['alertservice.explanation.8', 'Finansal güvenirlik seviyeniz yükseliyor!', 'Your financial reliability is rising!'],
  ['alertservice.explanation.9', 'Bu ay harcama limitinizi {{value}} aştınız!', 'You have passed your spending limit by {{value}} this month!'],
  ['alertservice.explanation.10', 'Limitleriniz toplamı {{value}} yükseldi!', 'The sum of your limits has risen by {{value}}!'],
  ['alertservice.explanation.11', '{{package}} paket sürenizin bitmesine  {{value}}  gün kaldı. Veltora avantajlarından yararlanmak için paketinizi yenilemeyi unutmayınız.', 'Days left of your {{package}} package: {{value}}. Remember to renew it to keep the benefits of Veltora.'],
  ['alertservice.renewpackage.button', 'Paket Yenile', 'Renew Package'],
  ['alertservice.totaldebt.title', 'Toplam Borç', 'Total Debt', { descTr: 'Toplam borç bildiriminiz bulunmuyor.', descEng: 'You have no total debt notification.' }],
  ['alertservice.creditscore.title', 'Kredi Notu', 'Credit Score', { descTr: 'Veltora Kredi Notu bildiriminiz bulunmuyor.', descEng: 'You have no Veltora Credit Score notification.' }],
  ['alertservice.financialalerts.title', 'Finansal Uyarılar', 'Financial Alerts', { descTr: 'Adınıza yapılan kredili ürün açılışı, başvurusu ve ödeme gecikme bildirimi bulunmamaktadır.', descEng: 'There is no notice of a credit product opened or applied for in your name, or of a late payment.' }],
  ['alertservice.financialnotificationsettings.button', 'Finansal Bildirim Ayarları', 'Financial Notification Settings'],
];
