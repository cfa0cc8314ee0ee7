import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const financialNotificationSettings: BuiltInItem[] = [
  ['financialnotificationsettings.notsaved.error', 'Emin misiniz?', 'Are you sure?', { descTr: 'Yaptığınız değişiklikler kaydedilmeden çıkmak istediğinize emin misiniz?', descEng: 'Do you want to leave without saving your changes?' }],
  ['financialnotificationsettings.title', 'Finansal Bildirim Ayarları', 'Financial Notification Settings', { descTr: 'Borç, limit ve kredi notunuza alarm kurarak finansal hayatınızı sağlıklı yönetin', descEng: 'Keep your finances healthy with alerts on your debt, your limits and your credit score' }],
  ['financialnotificationsettings.totaldebt.title', 'Toplam Borç', 'Total Debt', { descTr: 'Kredi, kredi kartı, ek hesap ve varlık yönetim şirketlerindeki borçlarınızın toplamı', descEng: 'The sum of what you owe on loans, credit cards and overdraft accounts, and to asset management companies' }],
  ['financialnotificationsettings.sumoflimits.title', 'Limitler Toplamı', 'Sum of Limits', { descTr: 'Kredi kartı ve ek hesaplarınızın toplam limitleri', descEng: 'The total limits of your credit cards and overdraft accounts' }],
  ['financialnotificationsettings.explanation.1', 'Altındaysa', 'If below'],
  ['financialnotificationsettings.explanation.2', 'Üzerindeyse', 'If above'],
  ['financialnotificationsettings.explanation.3', 'Eşitse', 'If equal'],
  ['financialnotificationsettings.explanation.4', 'İçin ne zaman bildirim almak istersiniz?', '– when would you like to be notified?'],
  ['financialnotificationsettings.explanation.7', 'Finansal güvenilirliğinizin riskli olduğunu ifade eder.', 'Means that your financial reliability is at risk.'],
  ['financialnotificationsettings.explanation.8', 'Finansal güvenilirliğinizin gelişime açık olduğunu ifade eder.', 'Means that your financial reliability is open to improvement.'],
  ['financialnotificationsettings.explanation.9', 'Finansal güvenilirliğinizin dengede olduğunu ifade eder.', 'Means that your financial reliability is balanced.'],
  ['financialnotificationsettings.explanation.10', 'Finansal güvenilirliğinizin yüksek olduğunu ifade eder.', 'Means that your financial reliability is high.'],
  ['financialnotificationsettings.explanation.11', 'Finansal güvenilirliğinizin prestijli olduğunu ifade eder.?', 'Means that your financial reliability is prestigious.'],
  ['financialnotificationsettings.explanation.12', 'Ayarlarınız kaydedildi', 'Your settings have been saved'],
  ['financialnotificationsettings.explanation.13', 'Gelecek 12 aydaki borçlarınızın ödeme olasılıklarınızı tahminlemek için hesaplanan not.', 'The score that estimates how likely you are to pay your debts in the next 12 months.'],
  ['financialnotificationsettings.invalidscore.error', 'Girilen değer hatalıdır.1-1900 arası değer girebilirsiniz.', 'This value is not valid. Enter one from 1 to 1900.'],
  ['financialnotificationsettings.newproductlaunch.title', 'Yeni Ürün Açılışı', 'New Product Opening', { descTr: 'Bankalarda adıma yeni kredi ürünü (kredi, kredi kartı ve kredili mevduat hesabı) açıldığında haber ver.', descEng: 'Tell me when a bank opens a new credit product (loan, credit card or overdraft account) in my name.' }],
  ['financialnotificationsettings.applicationnotice.title', 'Başvuru Uyarısı', 'Application Alert', { descTr: 'Adıma kredi başvurusu yapıldığında haber ver.', descEng: 'Tell me when a credit application is made in my name.' }],
  ['financialnotificationsettings.delaywarning.title', 'Gecikme Uyarısı', 'Delay Alert'],
];
