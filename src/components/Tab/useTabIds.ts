/*
 * Builds the element identifiers of a tab bar from the current screen, the optional `uniqueId`
 * and, for buttons and texts, the tab's own key.
 */
import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';

/** `uniqueId` tells several tab bars of one screen apart. */
export function useTabIds(uniqueId?: string) {
  const screen = useScreenPart();
  const base = uniqueId ? `tab_${uniqueId}` : 'tab';

  return {
    mainContainer: ElementIDs.container(screen, `${base}_mainContainer`),
    tabContainer: ElementIDs.container(screen, `${base}_tabContainer`),
    tabContentContainer: ElementIDs.container(screen, `${base}_tabContentContainer`),
    animatedTabContainer: ElementIDs.container(screen, `${base}_animatedTabContainer`),
    // With `uniqueId` "kind" and key "individual" the name passed on is
    // `tab_kind_tabButton_individual`.
    getTabButton: (key: string) => ElementIDs.button(screen, `${base}_tabButton_${key}`),
    getTabText: (key: string) => ElementIDs.text(screen, `${base}_tabText_${key}`),
  };
}
