import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.CreditScoreDetail;

export const CreditScoreDetailIDs = {
  Modals: { warning: ElementIDs.modal(SCREEN, 'warning') },
  getPackageCardTitle: (id: number) => ElementIDs.text(SCREEN, `packageCardTitle_${id}`),
  getPackageCardUnitPrice: (id: number) => ElementIDs.text(SCREEN, `packageCardUnitPrice_${id}`),
  getPackageCardPrice: (id: number) => ElementIDs.text(SCREEN, `packageCardPrice_${id}`),
};
