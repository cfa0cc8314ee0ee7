import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Explanation } from '@/components/Explanation/Explanation';
import { Gap } from '@/components/Gap/Gap';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Stepper } from '@/components/Stepper/Stepper';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenName } from '@/navigation/screenNames';

interface PurchaseStepProps {
  screenName: ScreenName;
  title: string;
  /** Without it the header has no step indicator. */
  steps?: number;
  /** Counted from 0. */
  currentStep: number;
  explanation?: string;
  explanationIds?: ElementIdProps;
  /** The step's body, which brings its own scrolling and footer. */
  children: ReactNode;
}

/** The frame around every step of a purchase, on a screen of its own or in a stepper. */
export function PurchaseStep(props: PurchaseStepProps) {
  const { screenName, title, steps, currentStep, explanation, explanationIds, children } = props;
  const styles = useThemedStyle(purchaseStepStyle);
  const stepper = steps ? <Stepper steps={steps} currentStep={currentStep} /> : undefined;

  return (
    <ScreenWrapper screenName={screenName} headerProps={{ title, rightComponent: stepper, animatedHeader: false }}>
      {explanation ? (
        <Explanation {...explanationIds} style={styles.explanation}>
          {explanation}
        </Explanation>
      ) : (
        <Gap size={8} />
      )}
      {children}
    </ScreenWrapper>
  );
}

const purchaseStepStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    explanation: { paddingHorizontal: spacing(24), paddingTop: spacing(8), paddingBottom: spacing(12) },
  });
