/*
 * Gathers the element identifiers of the company report page. They are all built from one screen
 * constant, so they change together with it, and the page hands them to its button, titles, cards
 * and legal sheet.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { packageCardIdsOn } from '@/features/packages/ReportPackages/packageCardIdsOn';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.CommercialRiskReportDetail;

export const CommercialRiskReportDetailIDs = {
  newReport: ElementIDs.button(SCREEN, 'newReport'),
  financialControlTitle: ElementIDs.text(SCREEN, 'financialControlTitle'),
  availablePackages: {
    title: ElementIDs.text(SCREEN, 'availablePackagesTitle'),
    description: ElementIDs.text(SCREEN, 'availablePackagesDescription'),
  },
  packageCards: packageCardIdsOn(SCREEN),
  legalWarningsModal: ElementIDs.modal(SCREEN, 'legalWarningsModal'),
};
