import type { ReactNode, Ref } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { KeyboardScrollView } from '@/components/KeyboardScrollView/KeyboardScrollView';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Stepper } from '@/components/Stepper/Stepper';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenName } from '@/navigation/screenNames';

interface PurchaseStepProps {
  screenName: ScreenName;
  title: string;
  step: 'payment' | 'confirmation';
  /** Then a step that asks who the report is about has come first. */
  isThirdPartyPurchase?: boolean;
  explanation: string;
  explanationIds: ElementIdProps;
  /** Stays in sight under the scrolling content. */
  footer: ReactNode;
  scrollRef?: Ref<ScrollView>;
  children: ReactNode;
}

/** The frame that the steps of a report purchase share. */
export function PurchaseStep(props: PurchaseStepProps) {
  const { screenName, title, step, isThirdPartyPurchase, explanation, explanationIds, footer, scrollRef } = props;
  const styles = useThemedStyle(purchaseStepStyle);
  const steps = isThirdPartyPurchase ? 3 : 2;
  const stepper = <Stepper steps={steps} currentStep={steps - (step === 'payment' ? 2 : 1)} />;
  const header = { title, rightComponent: stepper, animatedHeader: false };

  return (
    <ScreenWrapper screenName={screenName} headerProps={header}>
      <Text {...explanationIds} font="DMSansMedium" color="body500" style={styles.explanation}>
        {explanation}
      </Text>
      <KeyboardScrollView
        ref={scrollRef}
        makesRoom

        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {props.children}
      </KeyboardScrollView>
      <PageFooter>{footer}</PageFooter>
    </ScreenWrapper>
  );
}

const purchaseStepStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    explanation: { paddingHorizontal: spacing(24), paddingTop: spacing(8), paddingBottom: spacing(12) },
    content: { paddingHorizontal: spacing(24), paddingTop: spacing(8), paddingBottom: spacing(24) },
  });
