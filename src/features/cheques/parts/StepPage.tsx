import { Fragment, type ReactNode } from 'react';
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

/** The frame of the cheque flows. Every step begins at its top, with a heading of its own that takes the focus. */
export function StepPage({ screenName, title, step = 0, steps, footer, children }: StepPageProps) {
  const { spacing } = useResponsive();
  const insets = useSafeAreaInsets();
  const { safeEdges } = useScreenOptions(screenName);
  const roomAt = (edge: 'top' | 'bottom') => (safeEdges.includes(edge) ? 0 : insets[edge]);
  // What scrolls may run on under the system's buttons; a footer may not.
  const roomBelow = roomAt('bottom');

  return (
    <ScreenWrapper screenName={screenName} style={{ paddingTop: roomAt('top'), paddingBottom: footer ? roomBelow : 0 }}>
      <Fragment key={step}>
        <Header title={title} rightComponent={steps ? <Stepper steps={steps} currentStep={step} /> : null} />
        <KeyboardScrollView
          footer={footer && <PageFooter>{footer}</PageFooter>}
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[
            styles.grow,
            { paddingHorizontal: spacing(24), paddingBottom: footer ? spacing(24) : roomBelow },
          ]}
        >
          {children}
        </KeyboardScrollView>
      </Fragment>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ grow: { flexGrow: 1 } });
