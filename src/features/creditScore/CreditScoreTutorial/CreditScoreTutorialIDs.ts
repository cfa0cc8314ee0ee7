/*
 * Builds the ids of the tutorial screen's elements. Some are computed once when the module loads,
 * whereas named or repeated ones go through functions that add a name or an index to a fixed
 * prefix. The groups scale and usage are shaped so that a whole group can be handed to the part
 * that draws it.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.CreditScoreTutorial;

export const CreditScoreTutorialIDs = {
  container: (name: string) => ElementIDs.container(SCREEN, name),
  // The prefix is added here, so callers pass the bare name: introText('desc') asks for
  // 'intro_desc'.
  introText: (name: string) => ElementIDs.text(SCREEN, `intro_${name}`),
  scale: {
    title: ElementIDs.text(SCREEN, 'gradient_text_title'),
    description: ElementIDs.text(SCREEN, 'gradient_text_subtitle'),
    min: ElementIDs.text(SCREEN, 'gradient_text_min'),
    max: ElementIDs.text(SCREEN, 'gradient_text_max'),
    legend: ElementIDs.container(SCREEN, 'legend'),
    // The index counts from zero, so the first row asks for 'legend_0'. Reordering the rows leaves
    // the ids with the positions, not with the zones.
    legendItem: (index: number) => ElementIDs.card(SCREEN, `legend_${index}`),
  },
  lineChartTitle: (name: string) => ElementIDs.text(SCREEN, `linechart_title_${name}`),
  lineChartDesc: (name: string) => ElementIDs.text(SCREEN, `linechart_desc_${name}`),
  usage: {
    title: ElementIDs.text(SCREEN, 'usage_title_title'),
    list: ElementIDs.container(SCREEN, 'usage_area_list'),
    tile: (index: number) => ElementIDs.card(SCREEN, `usage_item_${index}`),
    tileIcon: (index: number) => ElementIDs.icon(SCREEN, `usage_item_icon_${index}`),
    tileText: (index: number) => ElementIDs.text(SCREEN, `usage_item_text_${index}`),
    sheet: ElementIDs.modal(SCREEN, 'sheet_container'),
    notice: {
      icon: ElementIDs.icon(SCREEN, 'sheet_icon_icon'),
      title: ElementIDs.text(SCREEN, 'sheet_title_title'),
      subTitle: ElementIDs.text(SCREEN, 'sheet_desc_desc'),
    },
  },
  bottomButtonBar: (name: string) => ElementIDs.container(SCREEN, `bottom_bar_${name}`),
  bottomButton: (name: string) => ElementIDs.button(SCREEN, `bottom_btn_${name}`),
  createReportForMe: ElementIDs.button(SCREEN, 'createReportForMe'),
  createReportForOther: ElementIDs.button(SCREEN, 'createReportForOther'),
  Modals: { newReport: ElementIDs.modal(SCREEN, 'newReport'), warning: ElementIDs.modal(SCREEN, 'warning') },
};
