/*
 * Turns a flat catalogue into groups for the package pages. The first package with a given key
 * stands for its group, groupOf gathers the others and works out price and texts, and a sort
 * brings the leading groups to the front. The detail pages use groupKeyOf to find a group's
 * packages again, so both sides must derive the key in the same way.
 */
import { useAppTranslation, type AppTranslation } from '@/services/translations/useAppTranslation';

import type { PackageGroup } from '../packagesSection';
import type { SaleablePackage } from '../packageTypes';

/** These groups come first, in this order; the rest keep the catalogue's. */
const LEADING_GROUPS = ['RISK_RAPOR', 'KAREKODLU_CEK_RAPOR', 'CEK_RAPOR'];
const DEFAULT_TITLE = 'Grubu Olmayan Paketler';
const DEFAULT_PROMPT = 'Aşağıdaki paketlerden birini seçin';

type GroupTexts = Partial<Record<string, { title: string; prompt?: string }>>;

function groupTextsIn({ t, c }: AppTranslation): GroupTexts {
  // Title and prompt share one key, the prompt being the desc found under it. Where that is
  // missing or empty, groupOf puts DEFAULT_PROMPT in its place.
  const fromContent = (key: string) => ({ title: t(key), prompt: c(key).desc });
  return {
    RISK_RAPOR: fromContent('packages.riskreportgroup'),
    KAREKODLU_CEK_RAPOR: fromContent('packages.kkcreportgroup'),
    CEK_RAPOR: fromContent('packages.checkreportgroup'),
    KOSGEB: {
      title: 'İDR (KOSGEB İşletme Raporu) Paketleri',
      prompt: 'Kurumun, sektörü içerisindeki konumunu ve sektördeki gelişmeleri takip edin',
    },
    TEMINAT_MEKTUBU_SORGU: {
      title: 'Teminat Mektubu Durum Sorgulama Paketleri',
      prompt: 'Firmalardan alınan teminat mektuplarının geçerli ve güncel olup olmadıklarını öğrenin',
    },
    KREDI_NOTU: fromContent('packages.creditnotegroup'),
    KREDI_NOTU_DIGER_KISI: { title: t('packages.creditnotegroup') },
    DUZENLI_RISK_RAPOR: fromContent('packages.regularriskreportpackages'),
  };
}

/**
 * An empty paketGrubu counts as none: the package with id 2 gets single_package_2 and so forms a
 * group by itself.
 */
export const groupKeyOf = ({ paketGrubu, id }: SaleablePackage) => paketGrubu || `single_package_${id}`;

function rankOf({ groupKey }: PackageGroup) {
  const rank = LEADING_GROUPS.indexOf(groupKey);
  // indexOf gives -1 for other groups, which would sort them first. Rank 3 puts them behind the
  // leading ones, and as the sort is stable they keep their order.
  return rank < 0 ? LEADING_GROUPS.length : rank;
}

function groupOf(firstPackage: SaleablePackage, catalogue: SaleablePackage[], texts: GroupTexts): PackageGroup {
  const groupKey = groupKeyOf(firstPackage);
  const packages = catalogue.filter(entry => groupKeyOf(entry) === groupKey);
  // The strict comparison keeps the earlier package on a tie: prices 300, 200, 200 give the
  // second. There is no start value, which is fine because firstPackage is itself in the list.
  const cheapest = packages.reduce((best, entry) => (entry.paketFiyati < best.paketFiyati ? entry : best));
  return {
    groupKey,
    packages,
    firstPackage,
    allProducts: packages.flatMap(({ urunList }) => urunList ?? []),
    cheapestPrice: cheapest.paketFiyati,
    cheapestPackageProducts: cheapest.urunList ?? [],
    groupTitle: packages.length === 1 ? firstPackage.paketAdi : (texts[groupKey]?.title ?? DEFAULT_TITLE),
    selectText: texts[groupKey]?.prompt || DEFAULT_PROMPT,
  };
}

/** Folds a catalogue into its groups. */
export function usePackageGrouping(catalogue: SaleablePackage[] = []): PackageGroup[] {
  const texts = groupTextsIn(useAppTranslation());
  // An entry stays only if it is the first with its key, so NEW, CEK_RAPOR, NEW leaves two. The
  // sort works on the new array from map and does not reorder the caller's catalogue.
  return catalogue
    .filter(entry => entry === catalogue.find(other => groupKeyOf(other) === groupKeyOf(entry)))
    .map(firstPackage => groupOf(firstPackage, catalogue, texts))
    .sort((a, b) => rankOf(a) - rankOf(b));
}
