/*
 * Shows the explanation of a refund request, today's date and a footer button that sends it. The
 * component holds no state: sending and the way onward belong to its hook, and the styles come
 * partly from the shared package page and partly from below. ErrorLine receives nothing from here,
 * so a change to how messages are shown is not made in this component.
 */
import { StyleSheet, View } from 'react-native';

import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { Button } from '@/components/Button/Button';
import { ElementIDs, fixedID } from '@/components/elementIds/elementIds';
import { Explanation } from '@/components/Explanation/Explanation';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { dayjs } from '@/services/calendar';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { packagePageStyle } from '../parts/packagePageStyle';
import { useCreateRefundRequest } from './useCreateRefundRequest';

/** Asks to be called about a refund. It names no package and no amount: those are settled on the telephone. */
export function CreateRefundRequest() {
  const { page } = useThemedStyle(packagePageStyle);
  const styles = useThemedStyle(createRefundRequestStyle);
  const { t } = useAppTranslation();
  // The function takes no argument, so the press event handed to it by the button never reaches
  // the request.
  const { confirm } = useCreateRefundRequest();

  // The date is the device's own at the time of rendering, for example 05.03.2024 for 5 March
  // 2024. It is only displayed and is not sent with the request.
  return (
    <ScreenWrapper
      screenName={ScreenNames.CreateRefundRequest}
      stickyFooterComponent={
        <PageFooter>
          <Button
            {...fixedID('regular-report-settings-save-button')}
            commits
            title={t('mypackages.confirmrefundrequest.button')}
            onPress={confirm}
          />
        </PageFooter>
      }
    >
      <View {...ElementIDs.container(' CreateRefundRequest', 'View')} style={page}>
        <Explanation>{t('mypackages.explanation.8')}</Explanation>
        <ErrorLine />
        <View style={styles.date}>
          <Text variant="xs" color="body500">
            {t('common.transactiondate')}
          </Text>
          <Text font="DMSansMedium" variant="md">
            {dayjs().format('DD.MM.YYYY')}
          </Text>
        </View>
        <Text color="body500">{t('mypackages.explanation.9')}</Text>
      </View>
    </ScreenWrapper>
  );
}

/**
 * It may stand below the component that uses it, because it is read only when the component
 * renders, after the whole module has been evaluated.
 */
const createRefundRequestStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    date: {
      gap: spacing(4),
      paddingVertical: spacing(16),
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: colors.borderColor,
    },
  });
