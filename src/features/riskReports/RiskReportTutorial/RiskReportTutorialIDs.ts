/*
 * Builds the element IDs for the product page's new report modal and its usage sheet, all from one
 * screen name.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.RiskReportTutorial;

/**
 * The newReport group is passed to the selection modal as one object, so its keys have to be the
 * ones that modal expects.
 */
export const RiskReportTutorialIDs = {
  newReport: {
    sheet: ElementIDs.modal(SCREEN, 'newReport'),
    forMe: ElementIDs.button(SCREEN, 'createReportForMe'),
    forOther: ElementIDs.button(SCREEN, 'createReportForOther'),
    warning: ElementIDs.modal(SCREEN, 'warning'),
  },
  usageSheet: ElementIDs.modal(SCREEN, 'info'),
};
