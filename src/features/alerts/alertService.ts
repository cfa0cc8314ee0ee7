import { apiService } from '@/services/api/apiService';
import { isAccepted, type ApiResponseEnvelope } from '@/services/api/envelope';
import { isGiven } from '@/services/api/isGiven';
import { post } from '@/services/api/operations';
import { required, requireSuccess } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';

import type { AlertConfiguration, AlertResultsRequest, AlertRules, AlertResultsResponse, AlertSet } from './alertTypes';

const { Alert } = Endpoints;

const askForConfiguration = post(Alert.NoticeQuery, { islemKodu: 'UYARI_SORGULAMA' });

export const alertService = apiService.injectEndpoints({
  endpoints: build => ({
    // The compass asks the same path with an empty body, and keeps the reply. This one is always fresh.
    getNoticeConf: build.mutation<AlertConfiguration, void>({ query: askForConfiguration }),
    /** Takes all rules: one that is left out is removed. */
    saveUpdateNotice: build.mutation<ApiResponseEnvelope, AlertSet>({ query: post(Alert.NoticeSaveUpdate) }),
    /** Asks by the identifier in a fresh configuration, even in a refused one. Who has none has no rules, and no results. */
    resultWatch: build.mutation<AlertResultsResponse, void>({
      async queryFn(_argument, _api, _options, send) {
        const configuration = await send(askForConfiguration());
        if (configuration.error) return configuration;
        const reply = configuration.data as AlertConfiguration;
        if (!hasSavedRules(reply) && isAccepted(reply)) return { data: reply };
        const request: AlertResultsRequest = { uyariId: reply.uyariId };
        const results = await send(post(Alert.ResultWatch)(request));
        return results.error ? results : { ...results, data: results.data as AlertResultsResponse };
      },
    }),
  }),
});

/** An `uyariId` of 0 is none: nothing has ever been saved. */
const hasSavedRules = ({ uyariId }: AlertSet) => isGiven(uyariId) && Number(uyariId) !== 0;

/** What is shown here is saved back, so rules that were saved once must have come. */
const readAlertRules = (reply: AlertSet): AlertRules =>
  hasSavedRules(reply) ? required(reply.uyariTanimDetaylari) : (reply.uyariTanimDetaylari ?? {});

/** The configuration keeps the server's fields: a save sends them back, and each threshold whole. */
export function readAlertConfiguration(reply: AlertConfiguration) {
  requireSuccess(reply, 'hataKodu');
  const rules = readAlertRules(reply);
  for (const rule of [rules.BORC, rules.LIMIT, rules.KREDI]) {
    if (rule) [rule.kriterDegeri, rule.uyariTurId].forEach(required);
  }
  return { ...reply, uyariTanimDetaylari: rules };
}
