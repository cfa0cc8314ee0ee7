/*
 * Reads the member's demographic answers and shows a form for them once the read is ready; in any
 * other state a page for the unread answers stands in its place. The form's hook supplies the
 * fields, the submit handler and the control of the sheet that opens when there is nothing to
 * save.
 */
import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { Form } from '@/components/Form/Form';
import { useRead } from '@/components/screenHooks/useRead';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { FormPage } from '../parts/FormPage';
import { UnreadPage } from '../parts/UnreadPage';
import { profileService, readDemographicAnswers, type DemographicAnswers } from '../profileService';
import { DemographicInfoUnChanged } from './DemographicInfoUnChanged';
import { useDemographicInfo } from './useDemographicInfo';

const SAVE = ElementIDs.button(ScreenNames.DemographicInfo, 'DemographicInfo');

export function DemographicInfo() {
  const answers = useRead(profileService.endpoints.GetDemographicInfo, undefined, readDemographicAnswers);
  return answers.kind === 'ready' ? <DemographicForm answers={answers.value} /> : <UnreadPage read={answers} />;
}

/**
 * Is a component of its own so that its hook first runs with answers in hand. They become starting
 * values there, and a later change of the prop would not replace the state made from them.
 */
function DemographicForm({ answers }: { answers: DemographicAnswers }) {
  const { t } = useAppTranslation();
  const { form, fields, unchangedSheet, submit } = useDemographicInfo(answers);

  return (
    <FormPage button={<Button {...SAVE} title={t('common.save.button')} onPress={submit} />}>
      <Form methods={form} fields={fields} screen={ScreenNames.DemographicInfo} />
      <DemographicInfoUnChanged sheet={unchangedSheet} />
    </FormPage>
  );
}
