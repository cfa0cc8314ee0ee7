/*
 * Shows how an action ended, as told by the route's params, and leaves the drawing to `Outcome`.
 * Whatever the params omit gets a default, so the screen also works when opened without any.
 */
import { resetToTabs } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Outcome } from '../Outcome/Outcome';
import { OutcomeDisc } from '../Outcome/OutcomeDisc';

export function ResultScreen({ route }: ScreenProps<'ResultScreen'>) {
  // The default is `error`, so success is shown only when the caller states it.
  const { status = 'error', message, description, mainButton, secondaryButton } = route.params ?? {};
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  const isSuccess = status === 'success';

  // `message` wins over the usual title for the status. Without a `mainButton` the button resets
  // to the tabs, so that the screen still has a way out.
  return (
    <Outcome
      placement="top"
      mark={<OutcomeDisc status={status} size={88} />}
      title={message ?? t(isSuccess ? 'common.transactioncomplated.title' : 'common.requestfailed')}
      description={description}
      mainButton={mainButton ?? { label: t('Ana Sayfaya Dön'), onPress: () => resetToTabs() }}
      secondaryButton={secondaryButton}
      ids={{
        title: ElementIDs.text(screen, 'result_screen_title'),
        description: ElementIDs.text(screen, 'result_screen_content'),
        mainButton: ElementIDs.button(screen, 'result_screen_button_primary'),
        secondaryButton: ElementIDs.button(screen, 'result_screen_button_secondary'),
      }}
    />
  );
}
