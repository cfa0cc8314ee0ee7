import type { AccessibilityProps } from 'react-native';

export const labelsAreIdentifiers: boolean = false;

/** Tests in a browser find by `data-testid`. A label would be read aloud in place of what the element shows. */
export const labelOfIdentifier = (_id: string): string | undefined => undefined;

/** A browser reads what an element shows by itself, and allows a value on sliders and bars alone. */
export const spokenValue = (_words: string | undefined): AccessibilityProps => ({});
