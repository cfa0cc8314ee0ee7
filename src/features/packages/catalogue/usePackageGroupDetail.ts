import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

function usePackageGroupDetail(field: 'selectedIndividualPackageGroup' | 'selectedCommercialPackageGroup') {
  const { t } = useAppTranslation();
  const packageGroup = useAppSelector(state => state.packages[field]);
  return { packageGroup, getHeaderTitle: () => packageGroup?.groupTitle || t('package.packageselection') };
}

export const useIndividualPackageGroupDetail = () => usePackageGroupDetail('selectedIndividualPackageGroup');
export const useCommercialPackageDetail = () => usePackageGroupDetail('selectedCommercialPackageGroup');
