import { useState } from 'react';

import { ERROR_CODES } from '@/services/api/errorCodes';
import { useAppSelector } from '@/store/hooks';

import { useGetCampaignsMutation, useGetGuestCampaignsMutation } from './campaignService';

/** The server's own list of campaigns. What the screens show comes from the content instead: `useCmsCampaigns`. */
export function useCampaignList() {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const [getCampaigns, forMember] = useGetCampaignsMutation();
  const [getGuestCampaigns, forGuest] = useGetGuestCampaignsMutation();
  const [data, setData] = useState<object[]>([]);
  const [refusal, setRefusal] = useState<string>();

  async function getCampaignList() {
    const { data: reply } = await (isAuthenticated ? getCampaigns() : getGuestCampaigns());
    const { errorCode, errorMessage, activeCampaignList, passiveCampaignList } = reply ?? {};
    if (errorCode && errorCode !== ERROR_CODES.SUCCESS) setRefusal(errorMessage);
    else if (activeCampaignList && passiveCampaignList) setData([...activeCampaignList, ...passiveCampaignList]);
  }

  return {
    getCampaignList,
    data,
    isLoading: forMember.isLoading || forGuest.isLoading,
    error: forMember.error ?? forGuest.error ?? refusal,
  };
}
