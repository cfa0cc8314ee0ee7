import { ReportPackages } from '@/features/packages/ReportPackages/ReportPackages';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { LoginType } from '@/store/authSection';

import { useElementIds } from './useElementIds';

const OFFERS = {
  checkReport: {
    title: 'financialreports.checkreportpackages.title',
    own: [5, 7, 11],
    other: [6, 8, 12],
    group: {
      groupKey: 'CEK_RAPOR',
      groupTitle: 'Çek Raporu Paketleri',
      selectText: 'Geçmiş 10 yıla ait karşılıksız, ödenmiş, iade edilmiş tüm çek verilerine ulaşın.',
    },
  },
  qrReport: {
    title: 'financialreports.kkcpackages',
    own: [20],
    other: [21],
    group: {
      groupKey: 'KAREKODLU_CEK_RAPOR',
      groupTitle: 'Karekodlu Çek Raporu Paketleri',
      selectText:
        'Çek üzerindeki karekodu okutarak keşidecinin geçmiş ödeme performansını ve çekin geçerliliğini anında öğrenin.',
    },
  },
};

/** The member's right to one more report like the one on screen, or the packages that would give it. */
export function ChequeReportPackages({
  variant,
  isAboutMember,
}: {
  variant: keyof typeof OFFERS;
  isAboutMember: boolean;
}) {
  const { t } = useAppTranslation();
  const { text } = useElementIds();
  const { title, own, other, group } = OFFERS[variant];

  return (
    <ReportPackages
      productIds={isAboutMember ? own : other}
      kind={LoginType.Commercial}
      title={t(title)}
      group={group}
      ids={{ title: text('availablePackagesTitle'), description: text('availablePackagesDescription') }}
      cardIds={{
        getPackageCardTitle: id => text(`packageCardTitle_${id}`),
        getPackageCardUnitPrice: id => text(`packageCardUnitPrice_${id}`),
        getPackageCardPrice: id => text(`packageCardPrice_${id}`),
      }}
    />
  );
}
