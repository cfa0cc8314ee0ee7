import type { ExpoConfig } from 'expo/config';

import { readBuildConfig } from './scripts/buildConfig';

const APPLICATION_ID = 'com.zorvast.veltora';
const NAVY = '#072358';

export default function appConfig(): ExpoConfig {
  const { APP_NAME, WEB_BRANCH_URL } = readBuildConfig(process.env);
  const branchHost = WEB_BRANCH_URL.startsWith('https://') ? new URL(WEB_BRANCH_URL).hostname : undefined;
  const linkHosts = branchHost ? [branchHost, `www.${branchHost}`] : [];

  return {
    name: APP_NAME,
    slug: 'veltora',
    version: '1.0.0',
    scheme: 'veltoramobile',
    orientation: 'portrait',
    userInterfaceStyle: 'automatic',
    ios: {
      bundleIdentifier: APPLICATION_ID,
      supportsTablet: true,
      associatedDomains: linkHosts.map(host => `applinks:${host}`),
    },
    android: {
      package: APPLICATION_ID,
      allowBackup: false,
      intentFilters: linkHosts.map(host => ({
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: ['/ers/pub', '/ers/mobil'].map(pathPrefix => ({ scheme: 'https', host, pathPrefix })),
      })),
    },
    web: { output: 'single', lang: 'tr', themeColor: NAVY },
    plugins: [
      'expo-secure-store',
      ['expo-notifications', { color: NAVY, enableBackgroundRemoteNotifications: true }],
      ['expo-splash-screen', { backgroundColor: NAVY }],
      [
        'expo-tracking-transparency',
        { userTrackingPermission: 'Size uygun içerik ve kampanyalar sunabilmemiz için izniniz gerekiyor.' },
      ],
    ],
    experiments: { reactCompiler: true },
  };
}
