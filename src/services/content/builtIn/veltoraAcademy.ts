import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const veltoraAcademy: BuiltInItem[] = [
  ['veltoraacademy.title', 'Veltora Akademi', 'Veltora Academy', { descTr: 'Finansal hayatınızı daha iyi yönetmek için yeni yollar keşfedin.', descEng: 'Discover new ways to manage your financial life better.', imageTr: '/storage/academy/academy.svg', imageEng: '/storage/academy/academy.svg' }],
  ['veltoraacademy.contents.title', 'İçerikler', 'Contents'],
  ['veltoraacademy.creditcard.title', 'Akademi İçerikleri', 'How to Determine Credit Card Limit?', { descTr: 'Kredi notundan kart limitine, bütçeden çeklere kadar merak ettiklerinizi birkaç dakikada okuyabileceğiniz yazılarda topladık.', descEng: 'From card limits to credit scores, budgets and cheques: the answers, in articles that take a few minutes to read.' }],
  ['veltoraacademy.categories.title', 'Kategoriler', 'Categories'],
  ['veltoraacademy.contents.explanation.1', '{{value}} içerik gösteriliyor', 'Showing {{value}} content'],
];
