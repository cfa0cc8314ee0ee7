/*
 * Adds two requests to the shared `apiService`, one for the content's version number and one for
 * the content itself. Each reply is checked before it is cached, so a caller gets either a usable
 * value or null.
 */
import { apiService } from '../api/apiService';
import type { ApiResponseEnvelope } from '../api/envelope';
import { Endpoints } from '../endpoints';
import { START_UP_REQUEST_LIMIT_MS } from '../onboardingService';
import { isContent, type CmsContent } from './cmsContent';

export interface CmsVersionReply extends ApiResponseEnvelope {
  cmsVersion?: number;
}

export interface CmsDataReply extends ApiResponseEnvelope {
  cmsData?: CmsContent;
}

/** Both answer null when the reply holds nothing of the expected kind. */
export const cmsService = apiService.injectEndpoints({
  endpoints: build => ({
    getCmsVersion: build.query<number | null, void>({
      query: () => ({ url: Endpoints.Cms.Version, timeout: START_UP_REQUEST_LIMIT_MS }),
      transformResponse: ({ cmsVersion }: CmsVersionReply) => (typeof cmsVersion === 'number' ? cmsVersion : null),
      providesTags: ['Cms'],
    }),
    getCmsData: build.query<CmsContent | null, void>({
      query: () => ({ url: Endpoints.Cms.Data, timeout: START_UP_REQUEST_LIMIT_MS }),
      // `isContent` wants at least one group that is a record, so an empty `{}` becomes null here
      // and the caller never stores it.
      transformResponse: ({ cmsData }: CmsDataReply) => (isContent(cmsData) ? cmsData : null),
      providesTags: ['Cms'],
    }),
  }),
});
