interface Page {
  getState: () => object | undefined;
  isFocused: () => boolean;
}

/** Whether a page is the one that is seen: neither closed nor under another. A navigator that has gone has no state. */
export const isPageShown = (navigation: Page) => Boolean(navigation.getState()) && navigation.isFocused();
