import { PixelRatio } from 'react-native';

const DESIGN_FRAME = { width: 390, height: 812 };
const COLUMN_WIDTH = 430;
/** No phone held upright is so wide. `public/index.html` has the same condition. */
const WIDE_WINDOW = 600;
/** Nor is one so low: that window is a browser's, and zoomed. */
const LOW_WINDOW = 400;

/** The lower bound is applied last, so a negative size always takes the lower factor. */
const clamped = (factor: number, lowest: number, highest: number) => (size: number) =>
  Math.max(lowest * size, Math.min(size * factor, highest * size));

/** Scales sizes of the design frame to a phone's window; in any wider one, to the application's column. */
export function responsiveHelpers(size: { width: number; height: number; fullHeight?: number }) {
  const { width: windowWidth, height } = size;
  // A keyboard takes room, but makes nothing smaller.
  const fullHeight = size.fullHeight ?? height;
  const isWide = windowWidth >= WIDE_WINDOW || windowWidth > fullHeight;
  const width = isWide ? Math.min(windowWidth, COLUMN_WIDTH) : windowWidth;
  const scaleWidth = width / DESIGN_FRAME.width;
  const scaleHeight = fullHeight / DESIGN_FRAME.height;
  const scale = Math.min(scaleWidth, scaleHeight);

  return {
    width,
    height,
    /** Too low for anything that stays in sight while the page scrolls. */
    isLow: fullHeight < LOW_WINDOW,
    /** What a wide window leaves on each side of the column. */
    sideWidth: (windowWidth - width) / 2,
    scaleWidth,
    scaleHeight,
    scale,
    scaleMax: Math.max(scaleWidth, scaleHeight),
    rawWidth: (size: number) => size * scaleWidth,
    rawHeight: (size: number) => size * scaleHeight,
    rawScale: (size: number) => size * scale,
    fontScale: clamped(scale, 0.85, 1.15),
    spacing: clamped(scale, 0.9, 1.4),
    responsiveWidth: clamped(scaleWidth, 0.85, 1.2),
    responsiveHeight: clamped(scaleHeight, 0.85, 1.2),
    pixelRatioScale: clamped(PixelRatio.get(), 0.85, 1.2),
  };
}

export type ResponsiveHelpers = ReturnType<typeof responsiveHelpers>;
