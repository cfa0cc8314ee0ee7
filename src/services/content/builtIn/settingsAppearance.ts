import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const settingsAppearance: BuiltInItem[] = [
];
