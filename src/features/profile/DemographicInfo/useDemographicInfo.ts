/*
 * Holds the demographic form, decides whether a submit has anything to send, and sends it. The
 * answers last accepted are kept beside the form's own values; a submit compares the two, opens a
 * sheet when nothing differs, and otherwise sends the whole record. A refused save leaves the
 * accepted answers as they were, so the same choices count as a change on the next try.
 */
import { useState } from 'react';
import { object } from 'yup';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useWrite } from '@/components/screenHooks/useWrite';
import { isAccepted } from '@/services/api/envelope';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { demographicRecordOf, profileService, type DemographicAnswers } from '../profileService';
import { showChangeSaved } from '../showChangeSaved';
import { demographicInfoFields, offeredAnswers } from './demographicInfoFields';

/** No question must be answered. */
const demographicInfoSchema = object();

export function useDemographicInfo(openingAnswers: DemographicAnswers) {
  const fields = demographicInfoFields(useAppTranslation().lang);
  const form = useFormHandler<DemographicAnswers>({
    validationSchema: demographicInfoSchema,
    defaultValues: offeredAnswers(fields, openingAnswers),
  });
  const save = useWrite(profileService.endpoints.SaveDemographicInfo, isAccepted);
  const unchangedSheet = useSheet();
  // Back from the result page returns to this form.
  const [saved, setSaved] = useState(openingAnswers);

  function handleDemographicInfo(answers: DemographicAnswers) {
    // An empty answer is no change: with "4" saved, "0" is one, while "4" and undefined are not.
    const isChanged = fields.some(({ name }) => answers[name] && answers[name] !== saved[name]);
    if (!isChanged) return unchangedSheet.open();

    return save.send(demographicRecordOf(answers), {
      onSuccess() {
        setSaved(answers);
        showChangeSaved('personalinformation.demographicinfosuccess.explanation.1');
      },
    });
  }

  return { form, fields, unchangedSheet, submit: () => form.handleSubmit(handleDemographicInfo)() };
}
