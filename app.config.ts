import { existsSync } from 'node:fs';

import type { ExpoConfig } from 'expo/config';

import { readBuildConfig } from './scripts/buildConfig';

const APPLICATION_ID = 'com.zorvast.veltora';
const NAVY = '#072358';
const ICONS = './src/assets/icons';
/** Without it Android gets no push token. */
const FIREBASE_FILE = './google-services.json';

/** iOS keeps one sentence for the scanner and the profile photo. */
const CAMERA_REASON =
  'Çek üzerindeki karekodu okutabilmeniz ve profil fotoğrafı çekebilmeniz için kamera izni gerekiyor.';

const WEIGHTS = { Light: 300, Regular: 400, Medium: 500, SemiBold: 600, Bold: 700 };
const FONTS = Object.entries({ DMSans: 'dm-sans', SpaceGrotesk: 'space-grotesk' }).flatMap(([family, folder]) =>
  Object.entries(WEIGHTS).map(([name, weight]) => ({
    fontFamily: `${family}-${name}`,
    path: `./node_modules/@expo-google-fonts/${folder}/${weight}${name}/${family}_${weight}${name}.ttf`,
  })),
);

/** iOS reads a font's name from its file. Android is told, and takes each weight for a family of its own. */
const embeddedFonts = {
  ios: { fonts: FONTS.map(font => font.path) },
  android: { fonts: FONTS.map(({ fontFamily, path }) => ({ fontFamily, fontDefinitions: [{ path, weight: 400 }] })) },
};

export default function appConfig(): ExpoConfig {
  const { APP_NAME, WEB_BRANCH_URL, VERSION } = readBuildConfig(process.env);
  const branchHost = WEB_BRANCH_URL.startsWith('https://') ? new URL(WEB_BRANCH_URL).hostname : undefined;
  const linkHosts = branchHost ? [branchHost, `www.${branchHost}`] : [];

  return {
    name: APP_NAME,
    slug: 'veltora',
    version: VERSION,
    scheme: 'veltoramobile',
    icon: `${ICONS}/icon.png`,
    orientation: 'portrait',
    userInterfaceStyle: 'automatic',
    ios: {
      bundleIdentifier: APPLICATION_ID,
      supportsTablet: true,
      associatedDomains: linkHosts.map(host => `applinks:${host}`),
      // The system's own words, as in its pickers and menus, come in the first of these that the member reads.
      infoPlist: { CFBundleDevelopmentRegion: 'tr', CFBundleLocalizations: ['tr', 'en'] },
    },
    android: {
      package: APPLICATION_ID,
      adaptiveIcon: {
        foregroundImage: `${ICONS}/adaptiveIcon.png`,
        monochromeImage: `${ICONS}/adaptiveIcon.png`,
        backgroundImage: `${ICONS}/adaptiveGround.png`,
      },
      allowBackup: false,
      // The project template, the PDF view's file library and the iPhone's tracking question bring these along; the
      // application uses none.
      blockedPermissions: [
        'android.permission.SYSTEM_ALERT_WINDOW',
        'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
        'com.google.android.gms.permission.AD_ID',
      ],
      googleServicesFile: existsSync(FIREBASE_FILE) ? FIREBASE_FILE : undefined,
      intentFilters: linkHosts.map(host => ({
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host }],
      })),
    },
    web: { output: 'single', lang: 'tr', themeColor: NAVY, favicon: `${ICONS}/favicon.png` },
    plugins: [
      ['expo-secure-store', { faceIDPermission: false }],
      [
        'expo-camera',
        {
          cameraPermission: CAMERA_REASON,
          microphonePermission: false,
          recordAudioAndroid: false,
        },
      ],
      ['expo-font', embeddedFonts],
      ['expo-notifications', { icon: `${ICONS}/launch.png`, color: NAVY, enableBackgroundRemoteNotifications: true }],
      [
        'expo-image-picker',
        {
          photosPermission: 'Profil fotoğrafınızı seçebilmeniz için izniniz gerekiyor.',
          cameraPermission: CAMERA_REASON,
          microphonePermission: false,
        },
      ],
      ['expo-splash-screen', { backgroundColor: NAVY, image: `${ICONS}/launch.png`, imageWidth: 140 }],
      [
        'expo-tracking-transparency',
        { userTrackingPermission: 'Size uygun içerik ve kampanyalar sunabilmemiz için izniniz gerekiyor.' },
      ],
    ],
    experiments: { reactCompiler: true },
  };
}
