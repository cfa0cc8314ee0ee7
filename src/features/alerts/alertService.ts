import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { requireSuccess } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';

import type { AlertConfiguration, AlertResultsRequest, AlertResultsResponse, AlertSet } from './alertTypes';

const { Alert } = Endpoints;

const askForConfiguration = post(Alert.NoticeQuery, { islemKodu: 'UYARI_SORGULAMA' });

export const alertService = apiService.injectEndpoints({
  endpoints: build => ({
    // The compass asks the same path with an empty body, and keeps the reply. This one is always fresh.
    getNoticeConf: build.mutation<AlertConfiguration, void>({ query: askForConfiguration }),
    /** Takes all rules: one that is left out is removed. */
    saveUpdateNotice: build.mutation<ApiResponseEnvelope, AlertSet>({ query: post(Alert.NoticeSaveUpdate) }),
    /** The results are asked for by the identifier in a fresh configuration, even in a refused one. */
    resultWatch: build.mutation<AlertResultsResponse, void>({
      async queryFn(_argument, _api, _options, send) {
        const configuration = await send(askForConfiguration());
        if (configuration.error) return configuration;
        const request: AlertResultsRequest = { uyariId: (configuration.data as AlertConfiguration).uyariId };
        const results = await send(post(Alert.ResultWatch)(request));
        return results.error ? results : { ...results, data: results.data as AlertResultsResponse };
      },
    }),
  }),
});

/** The configuration keeps the server's fields: a save sends them back. */
export function readAlertConfiguration(reply: AlertConfiguration): AlertConfiguration {
  requireSuccess(reply, 'hataKodu');
  return reply;
}
