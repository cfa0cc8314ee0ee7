/*
 * Draws the contact page for guests and members alike. useWriteToUs decides what is shown: an
 * unread profile takes the whole page; otherwise the writer's fields, of which a member has none,
 * come above the message box. Both parts write into the same form, and the button is disabled
 * while a letter is on its way.
 */
import { Button } from '@/components/Button/Button';
import { Form } from '@/components/Form/Form';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { FormPage } from '../parts/FormPage';
import { PageIntro } from '../parts/ProfilePage';
import { UnreadPage } from '../parts/UnreadPage';
import { DescriptionBox } from './DescriptionBox';
import { useWriteToUs } from './useWriteToUs';

export function WriteToUs() {
  const { t } = useAppTranslation();
  const { unreadProfile, form, fields, isSubmitting, submit } = useWriteToUs();
  if (unreadProfile) return <UnreadPage read={unreadProfile} />;

  return (
    <FormPage
      intro={<PageIntro>{t('helpcontactus.explanation.1')}</PageIntro>}
      button={<Button title={isSubmitting ? 'Gönderiliyor...' : 'Gönder'} disabled={isSubmitting} onPress={submit} />}
    >
      <Form methods={form} fields={fields} screen={ScreenNames.WriteToUs} goesOn />
      <DescriptionBox form={form} />
    </FormPage>
  );
}
