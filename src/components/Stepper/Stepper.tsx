/*
 * Shows progress through a flow as a row of bars, a wide one for the current step, and announces
 * it as a progress bar.
 */
import { View } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Row, type RowProps } from '../Row/Row';
import { useThemedStyle } from '../theme/useThemedStyle';
import { stepperStyle } from './stepperStyle';

interface StepperProps extends RowProps {
  steps: number;
  /** Counted from 0. */
  currentStep: number;
}

/**
 * `rowProps` comes after the accessibility props, so a caller can override them, while `style` is
 * merged.
 */
export function Stepper({ steps, currentStep, style, ...rowProps }: StepperProps) {
  const styles = useThemedStyle(stepperStyle);
  const { t } = useAppTranslation();
  // Counts from 1 and stays within 0 and `steps`. With 4 steps, index 1 gives "2 / 4"; index 4
  // still gives 4, with every bar completed and none active.
  const reached = Math.max(0, Math.min(currentStep + 1, steps));

  return (
    <Row
      accessible
      role="progressbar"
      aria-label={t('stepper.label')}
      aria-valuemin={0}
      aria-valuemax={steps}
      aria-valuenow={reached}
      aria-valuetext={`${reached} / ${steps}`}
      {...rowProps}
      style={[styles.container, style]}
    >
      {Array.from({ length: steps }, (_, step) => (
        <Block key={step} isActive={step === currentStep} isCompleted={step < currentStep} />
      ))}
    </Row>
  );
}

function Block({ isActive, isCompleted }: { isActive: boolean; isCompleted: boolean }) {
  const styles = useThemedStyle(stepperStyle);
  return <View style={[styles.block, isCompleted && styles.completed, isActive && styles.active]} />;
}
