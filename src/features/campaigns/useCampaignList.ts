// No screen uses this today.
import { useState } from 'react';

import { isRefusal, readRefusal } from '@/services/api/envelope';
import { useAppSelector } from '@/store/hooks';

import { useGetCampaignsMutation, useGetGuestCampaignsMutation } from './campaignService';

/**
 * The server's own list of campaigns. What the screens show comes from the content instead: `useCmsCampaigns`.
 * It is no `useRead`: it asks only when told to, and its list outlasts a refusal.
 */
export function useCampaignList() {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const [getCampaigns, forMember] = useGetCampaignsMutation();
  const [getGuestCampaigns, forGuest] = useGetGuestCampaignsMutation();
  const [data, setData] = useState<object[]>([]);
  const [refusal, setRefusal] = useState<string>();

  async function getCampaignList() {
    const { data: reply } = await (isAuthenticated ? getCampaigns() : getGuestCampaigns());
    const { activeCampaignList, passiveCampaignList } = reply ?? {};
    if (reply && isRefusal(reply)) setRefusal(readRefusal(reply).message);
    else if (activeCampaignList && passiveCampaignList) setData([...activeCampaignList, ...passiveCampaignList]);
  }

  return {
    getCampaignList,
    data,
    isLoading: forMember.isLoading || forGuest.isLoading,
    error: forMember.error ?? forGuest.error ?? refusal,
  };
}
