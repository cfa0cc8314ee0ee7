import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const login: BuiltInItem[] = [
];
