import type { AccessibilityProps } from 'react-native';

export const labelsAreIdentifiers: boolean = true;

/** Tests on a device find an element by its label, so there the label is its identifier. */
export const labelOfIdentifier = (id: string): string | undefined => id;

/** The props with which any element's words are read after its label. A text would ignore `aria-valuetext`. */
export const spokenValue = (words: string | undefined): AccessibilityProps =>
  words === undefined ? {} : { accessibilityValue: { text: words } };
