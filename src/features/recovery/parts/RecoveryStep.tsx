import type { ReactNode } from 'react';

import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { StepLayout } from '@/components/StepLayout/StepLayout';
import { useResponsive } from '@/components/theme/useResponsive';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface RecoveryStepProps {
  explanationKey: string;
  buttonKey?: string;
  ids: { title: ElementIdProps; button: ElementIdProps };
  /** The button is disabled until this has settled. */
  onSubmit: () => Promise<unknown>;
  /** Stands in the place of the server's refusal. */
  notice?: ReactNode;
  /** Stands under the button. */
  link?: ReactNode;
  children: ReactNode;
}

/** The page of every step: what is asked, the server's refusal, the form and one button. */
export function RecoveryStep(props: RecoveryStepProps) {
  const { explanationKey, buttonKey = 'common.continue.button', ids, onSubmit, notice, link, children } = props;
  const { t } = useAppTranslation();
  const { spacing } = useResponsive();
  const footer = (
    <>
      <Button title={t(buttonKey)} onPress={onSubmit} {...ids.button} />
      {link}
    </>
  );

  return (
    <Container ph={spacing(24)}>
      <StepLayout explanation={t(explanationKey)} explanationIds={ids.title} notice={notice} footer={footer}>
        {children}
      </StepLayout>
    </Container>
  );
}
