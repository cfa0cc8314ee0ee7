import { ElementIDs, fixedID } from '@/components/elementIds/elementIds';

const SCREEN = 'PastReports';

export const PastReportsIDs = {
  list: ElementIDs.list(SCREEN, 'reportHistoryList'),
  row: (index: number) => ElementIDs.card(SCREEN, `report_${index}`),
  newReport: ElementIDs.button(SCREEN, 'newReport'),
  periodButton: fixedID('past_reports_item_selector_button'),
  filterButton: fixedID('past_reports_filter_button'),
  sortButton: fixedID('past_reports_filter_button_2'),
  count: ElementIDs.text(SCREEN, 'reportHistoryFilterCount'),
  periodName: ElementIDs.text(SCREEN, 'reportHistoryFilterName'),
  sheet: 'report_history_period_select',
};
