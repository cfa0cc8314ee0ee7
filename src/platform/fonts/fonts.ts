/** The build embeds the fonts (`app.config.ts`): a phone has nothing to load. */
export function loadFonts() {}
