import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const financialNotificationSettings: BuiltInItem[] = [
];
