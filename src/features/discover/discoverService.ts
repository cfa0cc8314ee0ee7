import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { textOf } from '@/services/api/replyFields';
import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';

export interface HealthServiceResponse extends ApiResponseEnvelope {
  /** What the alert service has to say to this member. */
  aciklama?: string;
}

export const discoverService = apiService.injectEndpoints({
  endpoints: build => ({
    healthService: build.mutation<HealthServiceResponse, void>({
      // The day is taken at each request: a tab stays open over midnight.
      query: () => post(Endpoints.Discover.HealthService)({ baslangicTarih: dayjs().format('YYYYMMDD') }),
    }),
  }),
});

export const readAlertText = ({ aciklama }: HealthServiceResponse) => textOf(aciklama);
