/** Tests on a device find an element by its label, so there the label is its identifier. */
export const labelOfIdentifier = (id: string): string | undefined => id;

/** The props with which any element's words are read after its label. */
export const spokenValue = (words: string | undefined): { 'aria-valuetext'?: string } => ({ 'aria-valuetext': words });
