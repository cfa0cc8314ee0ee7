import { isAccepted, isSuccess, type ApiResponseEnvelope } from '@/services/api/envelope';

import { failureWords } from './failureWords';

const namesSuccess = (reply: ApiResponseEnvelope) =>
  (['status', 'errorCode', 'hataKodu'] as const).some(field => isSuccess(reply, field));

/** For the writes on exceptions, whose replies need name no code: an error text that comes without one is a refusal. */
export const isGranted = (reply: ApiResponseEnvelope) =>
  namesSuccess(reply) || (isAccepted(reply) && !failureWords({ reply }));
