/*
 * Frames a product page: an introduction and the caller's content in the body, one button in a
 * footer that `ScreenWrapper` gets as its sticky part. It holds no state and knows nothing of the
 * purchase; what the button does comes in whole with `button`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button, type ButtonProps } from '@/components/Button/Button';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenName } from '@/navigation/screenNames';

interface ProductPageProps {
  screenName: ScreenName;
  /**
   * Without it the text element is still rendered, empty, and the gap before the first child
   * remains.
   */
  introduction?: string;
  button: ButtonProps;
  ids?: Partial<Record<'page' | 'introduction' | 'footer', ElementIdProps>>;
  /** The samples, and the page's sheets. */
  children: ReactNode;
}

/** The frame of a page that shows what a report holds, and sells it. */
export function ProductPage({ screenName, introduction, button, ids, children }: ProductPageProps) {
  const styles = useThemedStyle(productPageStyle);

  return (
    <ScreenWrapper
      screenName={screenName}
      stickyFooterComponent={
        <PageFooter {...ids?.footer}>
          <Button {...button} />
        </PageFooter>
      }
    >
      <View style={styles.page} {...ids?.page}>
        <Text variant="md" style={styles.introduction} {...ids?.introduction}>
          {introduction}
        </Text>
        {children}
      </View>
    </ScreenWrapper>
  );
}

/**
 * `paddingTop` overrides `padding` at the top edge alone, so the page has 8 there and 24 on the
 * other sides, each passed through `spacing`.
 */
const productPageStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { gap: spacing(40), padding: spacing(24), paddingTop: spacing(8) },
    introduction: { lineHeight: fontScale(24) },
  });
