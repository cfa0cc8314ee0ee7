// No screen uses this today.
import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

export interface CampaignListResponse extends ApiResponseEnvelope {
  /**
   * Both lists are optional and their items untyped, so a reader must check them before use.
   */
  activeCampaignList?: object[];
  passiveCampaignList?: object[];
}

/**
 * Adds the endpoints to the shared API service. As mutations they send nothing until their trigger
 * is called.
 */
const campaignService = apiService.injectEndpoints({
  endpoints: build => ({
    getCampaigns: build.mutation<CampaignListResponse, void>({ query: post(Endpoints.Metadata.Campaigns) }),
    getGuestCampaigns: build.mutation<CampaignListResponse, void>({ query: post(Endpoints.Metadata.GuestCampaigns) }),
  }),
});

export const { useGetCampaignsMutation, useGetGuestCampaignsMutation } = campaignService;
