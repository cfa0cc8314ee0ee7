/*
 * Finds the package group that belongs to the chosen report or package type, and gives the title
 * and the action of a button leading there. The stored type picks an entry of `LINKS`, the entry's
 * key narrows the catalogue, and the first group made of the remaining offers becomes the target.
 * Opening it first stores the selection and then navigates.
 */
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { usePackageGrouping } from '@/features/packages/catalogue/usePackageGrouping';
import { readCatalogue } from '@/features/packages/packageReplies';
import {
  setSelectedCommercialPackageGroup,
  setSelectedIndividualPackageGroup,
  setSelectedPackage,
  type PackageGroup,
} from '@/features/packages/packagesSection';
import { packagesService } from '@/features/packages/packagesService';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

interface GroupLink {
  /**
   * The group's name in the catalogue, which may differ from the code it is filed under: `ULVENAR`
   * leads to `ULVENARLIK`.
   */
  groupKey: string;
  /**
   * Decides both the action and the screen; left out, the group counts as commercial.
   */
  isIndividual?: boolean;
  nameKey: string;
}

/** By the code of a report type or a package type; one that both have means the same group. */
const LINKS: Partial<Record<string, GroupLink>> = {
  KLASIK: { groupKey: 'KLASIK', isIndividual: true, nameKey: 'financialtransactions.packagetype.classic' },
  PREMIUM: { groupKey: 'PREMIUM', isIndividual: true, nameKey: 'financialtransactions.packagetype.premium' },
  ULVENAR: { groupKey: 'ULVENARLIK', isIndividual: true, nameKey: 'financialtransactions.packagetype.zuzuvidadizidez' },
  RISK_RAPORU_PAKETI: {
    groupKey: 'DUZENLI_RISK_RAPOR',
    isIndividual: true,
    nameKey: 'financialtransactions.packagetype.riskreportpackage',
  },
  CEK_RAPORU: { groupKey: 'CEK_RAPOR', nameKey: 'financialtransactions.packagetype.checkreport' },
  KAREKODLU_CEK_RAPORU: {
    groupKey: 'KAREKODLU_CEK_RAPOR',
    nameKey: 'financialtransactions.packagetype.checkreportwithqrcode',
  },
  VELTORA_KREDI_NOTU: {
    groupKey: 'KREDI_NOTU_DIGER_KISI',
    nameKey: 'financialtransactions.reporttype.veltoracreditscore',
  },
  NOTLU_RISK_RAPORU: { groupKey: 'RISK_RAPOR', nameKey: 'financialtransactions.reporttype.riskreportwithscore' },
};

/** The way to more of what the purchases are narrowed to; nothing while the catalogue has no such packages. */
export function usePackageGroupLink() {
  const dispatch = useAppDispatch();
  const { t, lang } = useAppTranslation();
  // The package type goes first, and the report type counts only when there is none.
  const type = useAppSelector(({ financialMovement }) => financialMovement.packageType ?? financialMovement.reportType);
  const link = LINKS[type ?? ''];
  // Hooks have to run on each render, so a missing link passes SKIP here instead of returning
  // early.
  const catalogue = useRead(packagesService.endpoints.getPackageInfo, link ? undefined : SKIP, readCatalogue, {
    cached: true,
  });
  // An offer without a group is matched by its own code.
  const [group] = usePackageGrouping(
    catalogue.value?.filter(offer => (offer.paketGrubu || offer.paketKodu) === link?.groupKey),
  );
  if (!link || !group) return undefined;

  // Both come in as arguments because the check above does not narrow the outer variables inside a
  // function declaration.
  function open({ isIndividual }: GroupLink, offered: PackageGroup) {
    // A group of one has nothing to choose from, so its only package is opened directly, past the
    // group's page.
    if (offered.packages.length === 1) {
      dispatch(setSelectedPackage(offered.firstPackage));
      return navigate(isIndividual ? ScreenNames.IndividualPackageDetail : ScreenNames.PackagePurchase);
    }
    dispatch(isIndividual ? setSelectedIndividualPackageGroup(offered) : setSelectedCommercialPackageGroup(offered));
    navigate(isIndividual ? ScreenNames.IndividualPackageGroupDetail : ScreenNames.CommercialPackageDetail);
  }

  return { title: `${t(link.nameKey)} ${lang === 'eng' ? 'Packages' : 'Paketleri'}`, open: () => open(link, group) };
}
