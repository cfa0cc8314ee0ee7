/*
 * Reads the campaigns of the member's content group, corporate or general, in the current language
 * and in the order of `readCampaigns`, and leaves out the ended ones on request.
 */
import { useState } from 'react';

import { getOrderedItems } from '@/services/content/getOrderedItems';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { readCampaigns } from './readCampaigns';

export function useCmsCampaigns({ includeInactive = true } = {}) {
  const { lang } = useAppTranslation();
  const isCommercial = useAppSelector(selectIsCommercial);
  // Taken once per mount, so a campaign does not end between two renders of an open screen.
  const [today] = useState(() => new Date());
  const campaigns = readCampaigns(getOrderedItems(isCommercial ? 'campaigns.corporate' : 'campaigns', lang), today);

  return { campaigns: campaigns.filter(campaign => includeInactive || campaign.active) };
}
