/*
 * Lays out a purchase step as a scrolling body with a fixed footer. The children go into the
 * keyboard-aware scroll view, while the footer is handed over apart from them, wrapped in
 * `PageFooter`.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';

import { KeyboardScrollView } from '@/components/KeyboardScrollView/KeyboardScrollView';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

interface StepBodyProps {
  /** Stays in sight under the scrolling content. */
  footer: ReactNode;
  /**
   * Passed straight on to the scroll view, for a body that has to scroll itself to some part of
   * its content.
   */
  scrollRef?: Ref<ScrollView>;
  children: ReactNode;
}

/** One step of a purchase. It fills what its host leaves under the header. */
export function StepBody({ footer, scrollRef, children }: StepBodyProps) {
  const styles = useThemedStyle(stepBodyStyle);

  return (
    <KeyboardScrollView
      ref={scrollRef}
      footer={<PageFooter>{footer}</PageFooter>}
      makesRoom
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      {children}
    </KeyboardScrollView>
  );
}

/**
 * The padding belongs to the content container, so it moves with the content. The footer does not
 * get it from here.
 */
const stepBodyStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    content: { paddingHorizontal: spacing(24), paddingTop: spacing(8), paddingBottom: spacing(24) },
  });
