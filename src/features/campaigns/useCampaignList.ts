import { useState } from 'react';

import { isRefusal } from '@/services/api/envelope';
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
    const { errorMessage, activeCampaignList, passiveCampaignList } = reply ?? {};
    if (isRefusal(reply)) setRefusal(errorMessage);
    else if (activeCampaignList && passiveCampaignList) setData([...activeCampaignList, ...passiveCampaignList]);
  }

  return {
    getCampaignList,
    data,
    isLoading: forMember.isLoading || forGuest.isLoading,
    error: forMember.error ?? forGuest.error ?? refusal,
  };
}
