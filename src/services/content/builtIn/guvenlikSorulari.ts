import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const guvenlikSorulari: BuiltInItem[] = [
  ['1', 'En çok ziyaret etmek istediğiniz ülke hangisidir?', 'Which country would you most like to visit?'],
  ['2', 'En yakın arkadaşınızın adı nedir?', "What is your best friend's name?"],
  ['3', 'Son mezun olduğunuz okulunuzun adı nedir?', 'What is the name of the last school you graduated from?'],
  ['4', 'İlk okulunuzun adı nedir?', 'What is the name of your primary school?'],
  ['5', 'İlk evcil hayvanınızın adı nedir?', 'What was the name of your first pet?'],
  ['7', 'Çocukluk lakabınız nedir?', 'What was your childhood nickname?'],
  ['8', 'En sevdiğiniz tatil yeri neresidir?', 'What is your favourite holiday destination?'],
  ['9', 'En sevdiğiniz kitap hangisidir?', 'What is your favourite book?'],
  ['10', 'En sevdiğiniz yemek hangisidir?', 'What is your favourite dish?'],
  ['11', 'Hayranı olduğunuz ünlünün adı nedir?', 'What is the name of the celebrity you admire?'],
  ['12', 'En sevdiğiniz öğretmeninizin adı nedir?', 'What is the name of your favourite teacher?'],
  ['13', 'Size alınan en güzel hediye nedir?', 'What is the best gift you have received?'],
];
