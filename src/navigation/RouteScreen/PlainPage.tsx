/*
 * Draws a full page with a picture, a heading and a message in place of a screen that cannot be
 * drawn. The two exported pages only choose the picture and the text key, and `NoticePage` does
 * the rest: it finds the title for the route, translates the texts and lays them out above a
 * footer. What a caller passes as children lands in that footer, which is how the failed page gets
 * its button for another try.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import type { ImageKey } from '@/components/Picture/Images';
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

/** Stands for a screen that the application does not have yet. */
export function PlainPage({ name }: { name: ScreenName }) {
  return <NoticePage name={name} picture="intro1" textKey="page.comingsoon" />;
}

/** Stands for a screen whose file did not arrive. */
export function FailedPage({ name, onRetry }: { name: ScreenName; onRetry: () => void }) {
  const { t } = useAppTranslation();

  return (
    <NoticePage name={name} picture="warning" textKey="page.notloaded">
      <Button title={t('page.notloaded.retry')} onPress={onRetry} {...ElementIDs.button(name, 'retry')} />
    </NoticePage>
  );
}

interface NoticePageProps {
  name: ScreenName;
  picture: ImageKey;
  /**
   * The stem of two texts and not a key by itself: `page.notloaded` is read as
   * `page.notloaded.title` and `page.notloaded.message`, so a new stem needs both.
   */
  textKey: string;
  children?: ReactNode;
}

function NoticePage({ name, picture, textKey, children }: NoticePageProps) {
  const styles = useThemedStyle(noticePageStyle);
  const { t } = useAppTranslation();
  // A title of the header table goes before the one in the route table. `??` passes over null and
  // undefined only, so an empty title in the first table would still win.
  const title = t(headerTitles[name] ?? routes[name]?.title ?? '');

  // A tab gets no back arrow, since it is a root of its own. Any other route shows one, so that a
  // member is not stuck on the notice.
  return (
    // In the default layout, because the screen's own may leave out the header with its way back.
    <ScreenWrapper
      screenName={ScreenNames.BottomNavigation}
      headerProps={{ title, showBackButton: !isTabName(name) }}
      style={styles.page}
    >
      <View style={styles.notice}>
        <Picture name={picture} style={styles.picture} />
        <Text role="heading" aria-level={2} font="SpaceGroteskSemiBold" variant="lg" align="center">
          {t(`${textKey}.title`)}
        </Text>
        <Text color="body500" align="center">
          {t(`${textKey}.message`)}
        </Text>
      </View>
      <PageFooter variant="inline">{children}</PageFooter>
    </ScreenWrapper>
  );
}

const noticePageStyle = (_: AppTheme, { spacing, rawScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { paddingHorizontal: spacing(24) },
    notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(8), paddingVertical: spacing(16) },
    picture: { width: rawScale(220), height: rawScale(200), marginBottom: spacing(8) },
  });
