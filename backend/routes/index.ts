import type { Api } from '../api';
import { sessionRoutes } from './session';

export const ROUTES: ((api: Api) => void)[] = [sessionRoutes];
