/*
 * Gathers the route modules into one list of functions that each take the Api. Importing a module
 * such as login or identity declares nothing by itself; its calls exist only once its function has
 * been run with an Api.
 */
import type { Api } from '../api';
import { bankRoutes } from './bank';
import { campaignRoutes } from './campaigns';
import { captchaRoutes } from './captcha';
import { cmsRoutes } from './cms';
import { dashboardRoutes } from './dashboard';
import { financialCompassRoutes } from './financialCompass';
import { identityRoutes } from './identity';
import { loginRoutes } from './login';
import { metadataRoutes } from './metadata';
import { multiFactorRoutes } from './multiFactor';
import { operationRoutes } from './operations';
import { packageRoutes } from './packages';
import { paymentRoutes } from './payment';
import { profileRoutes } from './profile';
import { purchaseRoutes } from './purchase';
import { recoveryRoutes } from './recovery';
import { reportRoutes } from './reports';
import { secureSdkRoutes } from './secureSdk';
import { sessionRoutes } from './session';
import { signUpRoutes } from './signUp';
import { startUpRoutes } from './startUp';
import { storageRoutes } from './storage';

/**
 * The shared signature lets a caller run through the list without knowing the modules. A new
 * module needs both an import above and an entry here to be reached through ROUTES.
 */
export const ROUTES: ((api: Api) => void)[] = [
  metadataRoutes,
  cmsRoutes,
  sessionRoutes,
  loginRoutes,
  signUpRoutes,
  identityRoutes,
  recoveryRoutes,
  captchaRoutes,
  dashboardRoutes,
  financialCompassRoutes,
  profileRoutes,
  startUpRoutes,
  campaignRoutes,
  storageRoutes,
  secureSdkRoutes,
  multiFactorRoutes,
  paymentRoutes,
  purchaseRoutes,
  bankRoutes,
  packageRoutes,
  operationRoutes,
  reportRoutes,
];
