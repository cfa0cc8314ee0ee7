import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const alertService: BuiltInItem[] = [
  ['alertservice.title', 'Uyarı Hizmeti', 'Alert Service'],
];
