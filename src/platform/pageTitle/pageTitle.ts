import type { View } from 'react-native';

/** A phone's navigator tells the screen reader of a new page by itself. */
export function announcePage(_page: View | null, _name?: string): (() => void) | undefined {
  return undefined;
}

/** A phone has no document. */
export function setPageLanguage(_language: string) {}
