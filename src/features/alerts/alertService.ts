import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { requireSuccess } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';

import type { AlertConfiguration, AlertResultsRequest, AlertResultsResponse, AlertSet } from './alertTypes';

const { Alert } = Endpoints;

export const alertService = apiService.injectEndpoints({
  endpoints: build => ({
    // The compass asks the same path with an empty body, and keeps the reply. This one is always fresh.
    getNoticeConf: build.mutation<AlertConfiguration, void>({
      query: () => post(Alert.NoticeQuery)({ islemKodu: 'UYARI_SORGULAMA' }),
    }),
    /** Takes all rules: one that is left out is removed. */
    saveUpdateNotice: build.mutation<ApiResponseEnvelope, AlertSet>({ query: post(Alert.NoticeSaveUpdate) }),
    resultWatch: build.mutation<AlertResultsResponse, AlertResultsRequest>({ query: post(Alert.ResultWatch) }),
  }),
});

/** The configuration keeps the server's fields: a save sends them back. */
export function readAlertConfiguration(reply: AlertConfiguration): AlertConfiguration {
  requireSuccess(reply, 'hataKodu');
  return reply;
}
