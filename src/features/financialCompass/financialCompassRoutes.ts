import type { TabType } from '@/features/reports/commercial/TabType';
import type { ScreenName } from '@/navigation/screenNames';

export interface FinancialCompassParams {
  /** Credit cards, loans, overdraft accounts, commercial limits: 0 to 3. */
  selectedTabs?: number;
  referenceNo?: string;
  isThirdPerson?: boolean;
  /** The screen that opens the compass. */
  screenVariant?: ScreenName;
}

export interface FinancialCompassCommercialParams {
  viewType?: TabType;
  /** Read by the page guard alone. */
  routeAuthKey?: TabType;
  isFromDashboard?: boolean;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    FinancialCompass: FinancialCompassParams;
    FinancialCompassCommercial: FinancialCompassCommercialParams;
  }
}
