/*
 * Lays out the body of a result page from top to bottom: mark, title and description, then the
 * caller's children, then one or two buttons in an inline footer. The upper block grows into the
 * spare height, which brings the buttons to the foot of the page. Texts, handlers and identifiers
 * all come from the caller; nothing is kept in state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '../Button/Button';
import type { ElementIdProps } from '../elementIds/elementIds';
import { PageFooter } from '../PageFooter/PageFooter';
import { Text } from '../Text/Text';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import type { ResultButton } from './ResultButton';

interface OutcomeProps {
  /** Usually an `OutcomeDisc`. */
  mark: ReactNode;
  title: string;
  /**
   * When it is left out, the empty text element is still rendered, with its identifiers and the
   * gap above it.
   */
  description?: string;
  /**
   * Also the name of a style below, looked up as `styles[placement]`, so a new value needs an
   * entry there.
   */
  placement?: 'middle' | 'top';
  mainButton: ResultButton;
  /**
   * Drawn as underlined text after the main button; without it the main button stands alone.
   */
  secondaryButton?: ResultButton;
  /**
   * Spread last on each part, so they override a prop of the same name. A part that is not named
   * gets none from here.
   */
  ids?: Partial<Record<'title' | 'description' | 'mainButton' | 'secondaryButton', ElementIdProps>>;
  /** Stands above the buttons. */
  children?: ReactNode;
}

/** The body of a result page: how something has ended, and the ways on. */
export function Outcome(props: OutcomeProps) {
  const { mark, title, description, placement = 'middle', mainButton, secondaryButton, ids, children } = props;
  const styles = useThemedStyle(outcomeStyle);

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <View style={[styles.outcome, styles[placement]]}>
        {mark}
        <Text
          role="heading"
          font="SpaceGroteskSemiBold"
          variant="xl"
          align="center"
          style={styles.title}
          {...ids?.title}
        >
          {title}
        </Text>
        <Text font="DMSansMedium" variant="md" align="center" style={styles.description} {...ids?.description}>
          {description}
        </Text>
      </View>
      {children}
      <PageFooter variant="inline">
        <Button title={mainButton.label} onPress={mainButton.onPress} {...ids?.mainButton} />
        {secondaryButton && (
          <Button
            variant="text"
            underlined
            title={secondaryButton.label}
            onPress={secondaryButton.onPress}
            {...ids?.secondaryButton}
          />
        )}
      </PageFooter>
    </SafeAreaView>
  );
}

/**
 * `outcome` has `flexGrow` and not `flex: 1`: it starts from the height of its content and takes
 * only what is left over. `middle` centres the content within that height, while `top` leaves it
 * at the start, 56 down.
 */
const outcomeStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { flex: 1, paddingHorizontal: spacing(24) },
    outcome: { flexGrow: 1, alignItems: 'center', gap: spacing(8), paddingVertical: spacing(32) },
    middle: { justifyContent: 'center' },
    // Begins where a header's bar would end.
    top: { marginTop: 56 },
    title: { marginTop: spacing(8) },
    description: { lineHeight: fontScale(22) },
  });
