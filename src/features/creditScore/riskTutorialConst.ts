import type { IconName } from '@/components/Icon/Icon';
import { SCORE_ZONES } from '@/features/reports/scoreScale';

/** What the product pages tell of the credit score. */
export const RISK_TUTORIAL_CONST = {
  /** The legend of the scale; `text` is a zone's CMS key. */
  cardExplanation: SCORE_ZONES.map(({ key, color }) => ({ backgroundColor: color, text: key })),
  /** Where a credit score counts. */
  usageArea: [
    {
      title: 'Banka İşlemleri',
      icon: 'bank',
      description:
        'Bankalar kredi, kredi kartı ve kredili mevduat başvurularını incelerken ödeme alışkanlıklarınızı, borçluluğunuzu ve güvenilirliğinizi değerlendirmek için kredi notunuza bakar.',
    },
    {
      title: 'Araç Kiralama',
      icon: 'car',
      description:
        'Araç kiralama firmaları kredi notu yüksek kişilere daha kolay araç kiralar. Notu düşük kişilerden ek depozito, kefil ya da başka bir teminat isteyebilir.',
    },
    {
      title: 'Konut Kiralama',
      icon: 'house',
      description:
        'Ev sahipleri kredi notu yüksek kiracıları daha kolay kabul eder. Notu düşük kişilerden daha yüksek depozito ya da kefil isteyebilir.',
    },
    {
      title: 'Alışveriş İşlemleri',
      icon: 'shop',
      description:
        'Taksitli alışverişlerde, kredili ödemelerde ve beyaz eşya, mobilya gibi yüksek tutarlı ürünlerde satıcılar Veltora Kredi Notunuzu dikkate alabilir.',
    },
  ] satisfies { title: string; icon: IconName; description: string }[],
};
