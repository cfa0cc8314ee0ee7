/*
 * Draws a full page with a warning, a short notice and a button for another try, in place of a
 * screen that could not be shown. It knows only the name of that screen, from which come the
 * title, the way back and the id of the button. What another try means is left to the caller's
 * onRetry.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { Picture } from '@/components/Picture/Picture';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { headerTitles } from '../headerTitles';
import { routes } from '../routes';
import { isTabName, type ScreenName, ScreenNames } from '../screenNames';

/** Stands for a screen whose file did not arrive. */
export function FailedPage({ name, onRetry }: { name: ScreenName; onRetry: () => void }) {
  const styles = useThemedStyle(failedPageStyle);
  const { t } = useAppTranslation();
  // The title in headerTitles goes before the one in the route. With neither, an empty key is
  // passed on, so t() is given a string in every case.
  const title = t(headerTitles[name] ?? routes[name].title ?? '');

  // A tab gets no back button, since it is a root page that is left through the bar.
  return (
    // In the default layout, because the screen's own may leave out the header with its way back.
    <ScreenWrapper
      screenName={ScreenNames.BottomNavigation}
      headerProps={{ title, showBackButton: !isTabName(name) }}
      style={styles.page}
    >
      <View style={styles.notice}>
        <Picture name="warning" style={styles.picture} />
        <Text role="heading" aria-level={2} font="SpaceGroteskSemiBold" variant="lg" align="center">
          {t('page.notloaded.title')}
        </Text>
        <Text color="body500" align="center">
          {t('page.notloaded.message')}
        </Text>
      </View>
      <PageFooter variant="inline">
        <Button title={t('page.notloaded.retry')} onPress={onRetry} {...ElementIDs.button(name, 'retry')} />
      </PageFooter>
    </ScreenWrapper>
  );
}

/**
 * The notice takes all the height that is left, which pushes the inline footer with its button to
 * the bottom of the page. The theme comes first in the arguments and is not needed here.
 */
const failedPageStyle = (_: AppTheme, { spacing, rawScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { paddingHorizontal: spacing(24) },
    notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(8), paddingVertical: spacing(16) },
    picture: { width: rawScale(220), height: rawScale(200), marginBottom: spacing(8) },
  });
