import { config } from '@/config';

import { THREE_D_SECURE_PATHS } from '../paymentCodes';

export const THREE_D_SECURE_SUCCESS_URL = config.WEB_BRANCH_URL + THREE_D_SECURE_PATHS.success;
export const THREE_D_SECURE_ERROR_URL = config.WEB_BRANCH_URL + THREE_D_SECURE_PATHS.error;
