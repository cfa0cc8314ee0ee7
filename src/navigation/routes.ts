import { AlertServiceStack } from './stacks/AlertServiceStack';
import { CalculationToolsStack } from './stacks/CalculationToolsStack';
import { CampaignStack } from './stacks/CampaignStack';
import { CommonStack } from './stacks/CommonStack';
import { DashboardStack } from './stacks/DashboardStack';
import { DiscoverStack } from './stacks/DiscoverStack';
import { FinancialCompassStack } from './stacks/FinancialCompassStack';
import { FirstRoutes } from './stacks/FirstRoutes';
import { KKCKStack } from './stacks/KKCKStack';
import { OperationStack } from './stacks/OperationStack';
import { PackagesStack } from './stacks/PackagesStack';
import { PaymentStack } from './stacks/PaymentStack';
import { PreAuthStack } from './stacks/PreAuthStack';
import { ProfileStack } from './stacks/ProfileStack';
import type { Routes } from './stacks/route';
import { Tabs } from './stacks/Tabs';
import { VeltoraCreditScoreStack } from './stacks/VeltoraCreditScoreStack';

/** Every screen of the application. A name without its line does not compile. */
export const routes: Required<Routes> = {
  ...FirstRoutes,
  ...PreAuthStack,
  ...Tabs,
  ...DashboardStack,
  ...CalculationToolsStack,
  ...FinancialCompassStack,
  ...PackagesStack,
  ...ProfileStack,
  ...CampaignStack,
  ...DiscoverStack,
  ...CommonStack,
  ...VeltoraCreditScoreStack,
  ...PaymentStack,
  ...AlertServiceStack,
  ...KKCKStack,
  ...OperationStack,
};
