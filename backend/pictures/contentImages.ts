/**
 * Supplies small line icons as SVG text, looked up by storage path. The shapes carry no colour or
 * stroke of their own: they inherit both from the wrapper here, so a change to it restyles all the
 * icons, and coordinates must fit its 24 by 24 box.
 */
const icon = (shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="#5259E0" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">${shapes}</svg>`;

/** The pictures that the built-in content names, by their path in the object storage. */
export const CONTENT_IMAGES: Record<string, string> = {
  'ResourcesMobile/ContentImage/9440/calendar-tick.svg': icon(
    '<rect x="3" y="5" width="18" height="16" rx="3"/><path d="M8 3v4M16 3v4M8.5 14l2.5 2.5 4.5-5"/>',
  ),
  'ResourcesMobile/ContentImage/9441/ring.svg': icon('<path d="M9 3.5a9 9 0 1 0 11.5 11.5M13 3a8 8 0 0 1 8 8h-8z"/>'),
  'ResourcesMobile/ContentImage/9442/bars.svg': icon('<path d="M5 20v-5M10 20v-9M15 20V8M20 20V4"/>'),
  'ResourcesMobile/ContentImage/9443/card-add.svg': icon(
    '<path d="M13 19H5a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3h14a3 3 0 0 1 3 3v4M2 10h20M16 18h6M19 15v6"/>',
  ),
};
