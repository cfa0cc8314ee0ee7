import type { Api } from '../api';
import { cmsRoutes } from './cms';
import { metadataRoutes } from './metadata';
import { multiFactorRoutes } from './multiFactor';
import { secureSdkRoutes } from './secureSdk';
import { sessionRoutes } from './session';

export const ROUTES: ((api: Api) => void)[] = [
  metadataRoutes,
  cmsRoutes,
  sessionRoutes,
  secureSdkRoutes,
  multiFactorRoutes,
];
