import type { ScreenName } from '@/navigation/screenNames';

/** The two views of a company's limits. */
export const TabType = { GROUP: 'group', INSTITUTION: 'institution' } as const;

export interface FinancialCompassParams {
  /** Credit cards, loans, overdraft accounts, commercial limits: 0 to 3. */
  selectedTabs?: number;
  referenceNo?: string;
  isThirdPerson?: boolean;
  /** The screen that opens the compass. */
  screenVariant?: ScreenName;
}

export interface FinancialCompassCommercialParams {
  viewType?: (typeof TabType)[keyof typeof TabType];
  isFromDashboard?: boolean;
}
