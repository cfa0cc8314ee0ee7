// Cut down to the letters of Turkish and Western Europe: a fifth of the phones' files.
const FILES: Record<string, string> = {
  'DMSans-Light': require('@/assets/fonts/DMSans-Light.woff2'),
  'DMSans-Regular': require('@/assets/fonts/DMSans-Regular.woff2'),
  'DMSans-Medium': require('@/assets/fonts/DMSans-Medium.woff2'),
  'DMSans-SemiBold': require('@/assets/fonts/DMSans-SemiBold.woff2'),
  'DMSans-Bold': require('@/assets/fonts/DMSans-Bold.woff2'),
  'SpaceGrotesk-Light': require('@/assets/fonts/SpaceGrotesk-Light.woff2'),
  'SpaceGrotesk-Regular': require('@/assets/fonts/SpaceGrotesk-Regular.woff2'),
  'SpaceGrotesk-Medium': require('@/assets/fonts/SpaceGrotesk-Medium.woff2'),
  'SpaceGrotesk-SemiBold': require('@/assets/fonts/SpaceGrotesk-SemiBold.woff2'),
  'SpaceGrotesk-Bold': require('@/assets/fonts/SpaceGrotesk-Bold.woff2'),
};

/** Nearly every screen writes in these. The others are fetched when a text first asks for them. */
const FETCHED_AHEAD = ['DMSans-Regular', 'DMSans-Medium'];

export function loadFonts() {
  for (const [family, file] of Object.entries(FILES)) {
    // Each family stands for every weight, so that the browser never thickens one by itself.
    const face = new FontFace(family, `url(${file})`, { weight: '100 900', display: 'block' });
    document.fonts.add(face);
    // A font that does not arrive leaves the text in the browser's own.
    if (FETCHED_AHEAD.includes(family)) face.load().catch(() => {});
  }
}
