/*
 * Builds the identifiers of the product page from a name given at the call, each function putting
 * its own stem before that name.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.CommercialRiskReportTutorial;

export const CommercialRiskReportTutorialIDs = {
  bottomButton: (name: string) => ElementIDs.button(SCREEN, `bottom_btn_${name}`),
  headerTitle: (name: string) => ElementIDs.text(SCREEN, `header_title_${name}`),
  totalDebtandLimitTitle: (name: string) => ElementIDs.text(SCREEN, `total_Debt_and_Limit_title_${name}`),
  totalDebtandLimitDesc: (name: string) => ElementIDs.text(SCREEN, `total_Debt_and_Limit_desc_${name}`),
  reportContentTitle: (name: string) => ElementIDs.text(SCREEN, `report_content_title_${name}`),
  // This one adds no stem: the name alone, such as 'image_background_card', tells the container
  // apart.
  gradientCard: (name: string) => ElementIDs.container(SCREEN, name),
};
