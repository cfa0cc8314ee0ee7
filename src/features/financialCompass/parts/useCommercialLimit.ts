// No screen uses this today.
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { CommercialRisk } from '../commercialRisk';
import type { InfoCardEntry } from './InfoCards';

const COMMERCIAL_TAB = 3;

/** The tab of the commercial limits, and their four main figures as tiles. */
export function useCommercialLimit(risk?: CommercialRisk) {
  const { t } = useAppTranslation();
  const tile = (key: string, title: string, subTitle = ''): InfoCardEntry => ({ key, title: t(title), subTitle });

  return {
    selectedTab: COMMERCIAL_TAB,
    infoCards: [
      tile('toplamLimit', 'common.totallimit', risk?.summary.totalLimit),
      tile('toplamBorc', 'common.totaldebt', risk?.summary.totalDebt),
      tile('GecikmedekiBorçToplamı', 'financialcompass.totaldebtindelay', risk?.accounts.totalDebt),
      tile('GecikmedekiHesapSayısı', 'financialcompass.numofaccountsindelay', risk?.accounts.ndelayedAcc),
    ],
  };
}
