/*
 * Maps each campaign type, and a guest, to the title and press of the detail page's button.
 */
import { navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import type { Campaign } from '../readCampaigns';

interface CampaignAction {
  /** The same in both languages. */
  title: string;
  onPress: () => void;
}

/**
 * The record's type demands an entry for every campaign type, so a new type does not compile until
 * it has an action here.
 */
export const CAMPAIGN_ACTIONS: Record<Campaign['type'] | 'guest', CampaignAction> = {
  guest: { title: 'Giriş Yap', onPress: () => navigate(ScreenNames.Login) },
  Solo: { title: 'Ürünü İncele', onPress: () => resetStackWithTab(ScreenNames.Operations) },
  Paket: { title: 'Paketi İncele', onPress: () => navigate(ScreenNames.Packages) },
  Genel: { title: 'Anasayfaya Git', onPress: () => resetStackWithTab(ScreenNames.Dashboard) },
};
