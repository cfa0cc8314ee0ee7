/*
 * Joins the reducers of the features and of the store into one root reducer and derives the type
 * of the whole state from them. Every action goes through the combined reducer. At a logout, the
 * root reducer first removes the sections that are not listed as outliving a session, so these
 * begin again from their initial state in the same step.
 */
import { combineReducers, type Action } from '@reduxjs/toolkit';

import { secureSdkReducer } from '@/features/auth/secureSdkSection';
import { calculationToolsReducer } from '@/features/calculationTools/calculationToolsSection';
import { kkckReducer } from '@/features/cheques/kkckSection';
import { creditScoreReducer } from '@/features/creditScore/creditScoreSection';
import { financialCompassReducer } from '@/features/financialCompass/financialCompassSection';
import { financialMovementsReducer } from '@/features/operations/financialMovementSection';
import { lastTransactionFilterReducer } from '@/features/operations/lastTransactionFilterSection';
import { operationReducer } from '@/features/operations/operationSection';
import { ownedPackagesReducer } from '@/features/packages/ownedPackagesSection';
import { packagesReducer } from '@/features/packages/packagesSection';
import { paymentReducer } from '@/features/payment/paymentSection';
import { agreementFilterReducer } from '@/features/profile/agreementFilterSection';
import { registerReducer } from '@/features/registration/registerSection';
import { creditScoreReportReducer } from '@/features/reports/creditScoreReportSection';
import { reportHistoryFilterReducer } from '@/features/reports/history/reportHistoryFilterSection';
import { apiService } from '@/services/api/apiService';

import { appConfigsReducer } from './appConfigsSection';
import { authReducer, logout } from './authSection';
import { contentReducer } from './contentSection';
import { deepLinkReducer } from './deepLinkSection';
import { errorReducer } from './errorSection';
import { firebaseReducer } from './firebaseSection';
import { forceUpdateReducer } from './forceUpdateSection';
import { modalQueueSliceReducer } from './modalQueueSection';
import { onboardingReducer } from './onboardingSection';
import { previousScreenReducer } from './previousScreenSection';
import { redirectScreenReducer } from './redirectScreenSection';
import { rolePageMappingReducer } from './rolePageMappingSection';
import { sessionReducer } from './sessionSection';
import { themeReducer } from './themeSection';
import { unauthorizedAccessReducer } from './unauthorizedAccessSection';

/**
 * The keys name the sections in the state, and `OUTLIVES_A_SESSION` refers to them by the same
 * names. RTK Query finds its cache under the api's `reducerPath`, so the key of `apiService` has
 * to equal that path.
 */
const sections = combineReducers({
  agreementFilter: agreementFilterReducer,
  apiService: apiService.reducer,
  appConfigs: appConfigsReducer,
  auth: authReducer,
  calculationTools: calculationToolsReducer,
  content: contentReducer,
  creditScore: creditScoreReducer,
  creditScoreReport: creditScoreReportReducer,
  deepLink: deepLinkReducer,
  error: errorReducer,
  financialCompass: financialCompassReducer,
  financialMovement: financialMovementsReducer,
  firebase: firebaseReducer,
  forceUpdate: forceUpdateReducer,
  lastTransactionFilter: lastTransactionFilterReducer,
  kkck: kkckReducer,
  modalQueue: modalQueueSliceReducer,
  onboarding: onboardingReducer,
  operation: operationReducer,
  ownedPackages: ownedPackagesReducer,
  packages: packagesReducer,
  payment: paymentReducer,
  previousScreen: previousScreenReducer,
  redirectScreen: redirectScreenReducer,
  register: registerReducer,
  reportHistoryFilter: reportHistoryFilterReducer,
  rolePageMapping: rolePageMappingReducer,
  secureSdk: secureSdkReducer,
  session: sessionReducer,
  theme: themeReducer,
  unauthorizedAccess: unauthorizedAccessReducer,
});

/**
 * Derived from the reducers, so a new section enters the type by being added above.
 */
export type RootState = ReturnType<typeof sections>;

/** What holds nothing of a member. `auth` and `session` answer the logout themselves; all else starts anew. */
const OUTLIVES_A_SESSION = new Set([
  'appConfigs',
  'auth',
  'content',
  'creditScore',
  'deepLink',
  'error',
  'firebase',
  'forceUpdate',
  'onboarding',
  'previousScreen',
  'redirectScreen',
  'rolePageMapping',
  'secureSdk',
  'session',
  'theme',
]);

export function rootReducer(state: RootState | undefined, action: Action): RootState {
  // The state is undefined when the store is created; the combined reducer then builds each
  // section from its own initial state.
  if (!state || !logout.match(action)) return sections(state, action);
  // A section missing from the filtered object reaches its reducer as undefined and starts anew:
  // `payment` is dropped and rebuilt, while `theme` is passed on as it is. The logout itself still
  // goes through, which lets `session` raise its number from the value it had. A new section is
  // reset unless its key is put in the set, and since that is a set of plain strings, the compiler
  // does not notice a misspelt key, which would merely cause a reset.
  return sections(Object.fromEntries(Object.entries(state).filter(([key]) => OUTLIVES_A_SESSION.has(key))), action);
}
