/*
 * Builds the element IDs of the risk report page, all from one screen name, so they follow if that
 * name changes.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { packageCardIdsOn } from '@/features/packages/ReportPackages/packageCardIdsOn';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.RiskReportDetail;

/**
 * The page spreads createNewReport into its button and hands operations and packageCards on as
 * whole objects.
 */
export const RiskReportDetailIDs = {
  createNewReport: ElementIDs.button(SCREEN, 'createNewReport'),
  operations: {
    row: ElementIDs.button(SCREEN, 'reportOperations'),
    sheet: ElementIDs.modal(SCREEN, 'modal'),
    approvals: ElementIDs.button(SCREEN, 'reportShareApprovals'),
  },
  packageCards: packageCardIdsOn(SCREEN),
};
