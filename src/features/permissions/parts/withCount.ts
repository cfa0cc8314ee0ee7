/**
 * Adds the count in brackets; 0 or none leaves the label bare.
 */
export const withCount = (label: string, count?: number) => (count ? `${label} (${count})` : label);
