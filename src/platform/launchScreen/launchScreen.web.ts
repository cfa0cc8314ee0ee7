/** A browser has none: the page's ground colour stands until the splash is drawn. */
export const launchScreen = {
  hold() {},
  hide() {},
};
