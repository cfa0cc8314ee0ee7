import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Header } from '@/components/Header/Header';
import { KeyboardScrollView } from '@/components/KeyboardScrollView/KeyboardScrollView';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Stepper } from '@/components/Stepper/Stepper';
import { useResponsive } from '@/components/theme/useResponsive';
import type { ScreenName } from '@/navigation/screenNames';
import { useScreenOptions } from '@/navigation/screenOptions';

export interface StepPageProps {
  screenName: ScreenName;
  title?: string;
  step?: number;
  /** Without it no progress is shown. */
  steps?: number;
  /** Stays in sight under a step that is only read. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of the cheque flows. Every step begins at its top. */
export function StepPage({ screenName, title, step = 0, steps, footer, children }: StepPageProps) {
  const { spacing, isLow } = useResponsive();
  const insets = useSafeAreaInsets();
  const { safeEdges } = useScreenOptions(screenName);
  const roomAt = (edge: 'top' | 'bottom') => (safeEdges.includes(edge) ? 0 : insets[edge]);
  const paddingBottom = footer ? spacing(24) : roomAt('bottom');
  const pageFooter = footer && <PageFooter>{footer}</PageFooter>;

  return (
    <ScreenWrapper
      screenName={screenName}
      style={{ paddingTop: roomAt('top') }}
      stickyFooterComponent={!isLow && pageFooter}
    >
      <Header title={title} rightComponent={steps ? <Stepper steps={steps} currentStep={step} /> : null} />
      <KeyboardScrollView
        key={step}
        footer={isLow && pageFooter}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.grow, { paddingHorizontal: spacing(24), paddingBottom }]}
      >
        {children}
      </KeyboardScrollView>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ grow: { flexGrow: 1 } });
