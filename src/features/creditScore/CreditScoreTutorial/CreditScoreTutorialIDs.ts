import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.CreditScoreTutorial;

export const CreditScoreTutorialIDs = {
  container: (name: string) => ElementIDs.container(SCREEN, name),
  introText: (name: string) => ElementIDs.text(SCREEN, `intro_${name}`),
  gradientCardText: (name: string) => ElementIDs.text(SCREEN, `gradient_text_${name}`),
  legendItem: (index: number) => ElementIDs.card(SCREEN, `legend_${index}`),
  lineChartTitle: (name: string) => ElementIDs.text(SCREEN, `linechart_title_${name}`),
  lineChartDesc: (name: string) => ElementIDs.text(SCREEN, `linechart_desc_${name}`),
  usageTitle: (name: string) => ElementIDs.text(SCREEN, `usage_title_${name}`),
  usageArea: (name: string) => ElementIDs.container(SCREEN, `usage_area_${name}`),
  usageItem: (index: number) => ElementIDs.card(SCREEN, `usage_item_${index}`),
  usageItemIcon: (index: number) => ElementIDs.icon(SCREEN, `usage_item_icon_${index}`),
  usageItemText: (index: number) => ElementIDs.text(SCREEN, `usage_item_text_${index}`),
  bottomButtonBar: (name: string) => ElementIDs.container(SCREEN, `bottom_bar_${name}`),
  bottomButton: (name: string) => ElementIDs.button(SCREEN, `bottom_btn_${name}`),
  bottomSheet: (name: string) => ElementIDs.modal(SCREEN, `sheet_${name}`),
  bottomSheetIcon: (name: string) => ElementIDs.icon(SCREEN, `sheet_icon_${name}`),
  bottomSheetTitle: (name: string) => ElementIDs.text(SCREEN, `sheet_title_${name}`),
  bottomSheetDesc: (name: string) => ElementIDs.text(SCREEN, `sheet_desc_${name}`),
  createReportForMe: ElementIDs.button(SCREEN, 'createReportForMe'),
  createReportForOther: ElementIDs.button(SCREEN, 'createReportForOther'),
  Modals: { newReport: ElementIDs.modal(SCREEN, 'newReport'), warning: ElementIDs.modal(SCREEN, 'warning') },
};
