/*
 * Holds the one list of bottom tabs, which the navigator, the bar and its style share, with a
 * title for each icon.
 */
import type { TabName } from '../screenNames';

/** The same in both languages. */
export const bottomTabTitles = {
  homePage: 'Ana Sayfa',
  explore: 'Keşfet',
  operations: 'İşlemler',
  campaigns: 'Kampanya',
  profile: 'Profil',
};

export type TabIcon = keyof typeof bottomTabTitles;

/**
 * The length also sets margins and disc size, even while Discover is hidden.
 */
export const TABS: { name: TabName; icon: TabIcon }[] = [
  { name: 'Dashboard', icon: 'homePage' },
  { name: 'Discover', icon: 'explore' },
  { name: 'Operations', icon: 'operations' },
  { name: 'Campaigns', icon: 'campaigns' },
  { name: 'Profile', icon: 'profile' },
];
