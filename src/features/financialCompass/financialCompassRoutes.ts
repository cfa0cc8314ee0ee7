import type { ScreenName } from '@/navigation/screenNames';

import type { TabType } from './compassParams';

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

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    FinancialCompass: FinancialCompassParams;
    FinancialCompassCommercial: FinancialCompassCommercialParams;
  }
}
