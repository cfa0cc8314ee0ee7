import type { Api } from '../api';

export const ROUTES: ((api: Api) => void)[] = [];
