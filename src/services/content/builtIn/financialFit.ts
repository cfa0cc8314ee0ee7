import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const financialFit: BuiltInItem[] = [
  ['financialfit.title', 'Finansal Sağlık Hizmetleri', 'Financial Health Services'],
  ['financialfit.howimprovecreditscore.explanation.1', 'Ödemelerinizi zamanında yapın', 'Pay on time', { imageTr: 'storage/icons/calendar-tick.svg', imageEng: 'storage/icons/calendar-tick.svg' }],
  ['financialfit.howimprovecreditscore.explanation.2', 'Kredi taksitlerinizi ve kart borçlarınızı son ödeme tarihinden önce ödeyin.', 'Pay your instalments and card debts before they are due.'],
  ['financialfit.howimprovecreditscore.explanation.3', 'Ödemelerinizi unutmamak için otomatik ödeme talimatı verin.', 'Set up standing orders, so that you forget no payment.'],
  ['financialfit.howimprovecreditscore.explanation.4', 'Borcunuzu limitinize göre düşük tutun', 'Keep your debt low against your limit', { imageTr: 'storage/icons/ring.svg', imageEng: 'storage/icons/ring.svg' }],
  ['financialfit.howimprovecreditscore.explanation.5', 'Kart ve ek hesap limitlerinizin tamamını kullanmaktan kaçının.', 'Avoid using the whole of your card and overdraft limits.'],
  ['financialfit.howimprovecreditscore.explanation.6', 'Mümkün oldukça asgari tutarı değil, dönem borcunun tamamını ödeyin.', 'Whenever you can, pay the whole statement and not the minimum.'],
  ['financialfit.howimprovecreditscore.explanation.7', 'Kredili ürünlerinizi dengeli kullanın', 'Use your credit products in measure', { imageTr: 'storage/icons/bars.svg', imageEng: 'storage/icons/bars.svg' }],
  ['financialfit.howimprovecreditscore.explanation.8', 'Düzenli kullanılan ve zamanında ödenen ürünler olumlu bir geçmiş oluşturur.', 'Products that are used regularly and paid on time build a good history.'],
  ['financialfit.howimprovecreditscore.explanation.9', 'Yeni ürünleri ihtiyacınız kadar açın', 'Open only the products that you need', { imageTr: 'storage/icons/card-add.svg', imageEng: 'storage/icons/card-add.svg' }],
  ['financialfit.howimprovecreditscore.explanation.10', 'Kısa sürede açılan çok sayıda kredi ve kart notunuzu olumsuz etkileyebilir.', 'Many loans and cards opened within a short time can lower your score.'],
  ['financialfit.isactive', 'False', 'False'],
];
