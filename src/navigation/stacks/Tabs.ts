/*
 * Pairs each tab's title with a loader that imports its screen only when called, so no tab's
 * module is fetched before it is needed. `satisfies` checks the entries against `Routes` yet keeps
 * their exact keys.
 */
import type { Routes } from './route';

export const Tabs = {
  Dashboard: {
    title: 'Ana Sayfa',
    load: async () => (await import('@/features/dashboard/Dashboard/Dashboard')).Dashboard,
  },

  Discover: { title: 'Keşfet', load: async () => (await import('@/features/discover/Discover/Discover')).Discover },

  Operations: {
    title: 'İşlemler',
    load: async () => (await import('@/features/operations/Operations/Operations')).Operations,
  },

  Campaigns: {
    title: 'Kampanyalar',
    load: async () => (await import('@/features/campaigns/Campaigns/Campaigns')).Campaigns,
  },

  Profile: { title: 'Profil', load: async () => (await import('@/features/profile/Profile/Profile')).Profile },
} satisfies Routes;
