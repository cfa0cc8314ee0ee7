import type { Routes } from './route';

export const Tabs: Routes = {
  Dashboard: {
    title: 'Ana Sayfa',
    load: async () => (await import('@/features/dashboard/Dashboard/Dashboard')).Dashboard,
  },

  Discover: { title: 'Keşfet' },

  Operations: {
    title: 'İşlemler',
    load: async () => (await import('@/features/operations/Operations/Operations')).Operations,
  },

  Campaigns: { title: 'Kampanyalar' },

  Profile: { title: 'Profil', load: async () => (await import('@/features/profile/Profile/Profile')).Profile },
};
