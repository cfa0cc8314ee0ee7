/*
 * Describes the four selection fields of the demographic form and fits stored answers to them. The
 * options come from ordered content lists, and the code cut from each key is what the form holds
 * and what a stored answer is compared with. A stored salary of "99" without such an option
 * therefore becomes undefined, and the field opens empty.
 */
import type { ContentLanguage } from '@/services/content/cmsContent';
import { getOrderedItems } from '@/services/content/getOrderedItems';

import type { DemographicAnswers } from '../profileService';

/** The code of `personalinformation.demographicinfo.education.3` is "3". */
const optionsOf = (group: string, language: ContentLanguage) =>
  getOrderedItems(group, language).map(({ key, title = '' }) => ({ key: key.split('.')[3] ?? '', value: title }));

export function demographicInfoFields(language: ContentLanguage) {
  // `as const` keeps `type` as the literal 'selectList', where a plain object would widen it to
  // string.
  const select = (name: keyof DemographicAnswers, label: string, group: string) =>
    ({ name, label, type: 'selectList', options: optionsOf(group, language) }) as const;

  return [
    select('education', 'personalinformation.demographicinfo.education', 'demographicinfo.education'),
    select('workingStatus', 'personalinformation.demographicinfo.businesscase', 'demographicinfo.businesscase'),
    select('workDetail', 'personalinformation.demographicinfo.job', 'demographicinfo.job'),
    {
      ...select('salary', 'personalinformation.demographicinfo.monthlyincome', 'demographicinfo.monthlyincome'),
      modalInitialPercentage: '92%',
      modalMaxiumumPercentage: '92%',
    } as const,
  ];
}

/** An answer that its list no longer offers counts as none. */
export const offeredAnswers = (
  fields: ReturnType<typeof demographicInfoFields>,
  saved: DemographicAnswers,
): DemographicAnswers =>
  Object.fromEntries(fields.map(({ name, options }) => [name, options.find(({ key }) => key === saved[name])?.key]));
