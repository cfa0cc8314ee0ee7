import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorLine } from '../AlertMessage/ErrorLine';
import type { ElementIdProps } from '../elementIds/elementIds';
import { Explanation } from '../Explanation/Explanation';
import { PageFooter } from '../PageFooter/PageFooter';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';

interface StepLayoutProps {
  explanation: string;
  explanationIds?: ElementIdProps;
  /** Names the explanation and the notice together. */
  introIds?: ElementIdProps;
  /** Stands under the explanation, in the place of the global error. */
  notice?: ReactNode;
  /** The buttons, kept at the foot of the page, unless its host has pinned them there. */
  footer?: ReactNode;
  children: ReactNode;
}

/** One step of a flow. The side margins are its host's. */
export function StepLayout({ explanation, explanationIds, introIds, notice, footer, children }: StepLayoutProps) {
  const styles = useThemedStyle(stepLayoutStyle);

  return (
    <View style={styles.step}>
      <View style={styles.intro} {...introIds}>
        <Explanation {...explanationIds}>{explanation}</Explanation>
        {notice ?? <ErrorLine />}
      </View>
      {children}
      {footer && <PageFooter variant="inline">{footer}</PageFooter>}
    </View>
  );
}

const stepLayoutStyle = (theme: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    step: { flexGrow: 1 },
    intro: { marginTop: spacing(theme.spacing.sm), marginBottom: spacing(20) },
  });
