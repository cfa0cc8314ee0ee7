import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Gradient } from '@/components/Gradient/Gradient';
import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { DarkColors } from '@/components/theme/colors';
import { Palette } from '@/components/theme/palette';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { ALERT_SERVICE_PRODUCT_ID } from '@/features/alerts/alertTypes';
import { useAlertSettingsOpener } from '@/features/alerts/useAlertSettingsOpener';
import { useMyPackages } from '@/features/packages/useMyPackages';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ArrowBadge } from '../parts/ArrowBadge';
import { compassStyle, FIT_ONE_LINE } from '../parts/compassStyle';
import type { SpendingWarning } from './productSectionModel';

/** The alert service: the card debt against the member's own limit, or the invitation to set one. */
export function WarningCard({ comparison, subTitle }: SpendingWarning) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  const open = useAlertServiceOpener(comparison !== undefined);

  return (
    <TouchableOpacity
      activeOpacity={0.7}
      onPress={open}
      style={styles.darkCard}
      {...ElementIDs.button(screen, 'btnDetail')}
    >
      <Gradient colors={[Palette.SHARK, Palette.GOVERNOR_BAY]} end={{ x: 1, y: 1 }} />
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text
            font="SpaceGroteskSemiBold"
            variant="md"
            color="secondaryText"
            numberOfLines={1}
            {...ElementIDs.text(screen, 'title')}
          >
            {t('financialcompass.warningservice')}
          </Text>
          {comparison && <Comparison {...comparison} />}
          {Boolean(subTitle) && (
            <Text
              variant="xs"
              color="secondaryText"
              numberOfLines={2}
              style={styles.muted}
              {...ElementIDs.text(screen, 'subTitle')}
            >
              {subTitle}
            </Text>
          )}
        </View>
        <ArrowBadge />
      </View>
    </TouchableOpacity>
  );
}

function Comparison({ limit, debt, isOverLimit }: NonNullable<SpendingWarning['comparison']>) {
  const styles = useThemedStyle(compassStyle);
  const screen = useScreenPart();

  return (
    <View style={styles.line}>
      <Text font="SpaceGroteskMedium" variant="md" color="secondaryText" style={styles.shrinking} {...FIT_ONE_LINE}>
        <Text {...ElementIDs.text(screen, 'warningLimit')}>{limit}</Text>
        {' / '}
        <Text color={isOverLimit ? DarkColors.error : 'successLight'} {...ElementIDs.text(screen, 'totalDept')}>
          {debt}
        </Text>
      </Text>
      {debt !== '-' && <Icon name={isOverLimit ? 'arrownInRed' : 'arrowInGreen'} size={20} />}
    </View>
  );
}

/** To the alerts that are set, else to their settings for those who own the service, else to its product page. */
function useAlertServiceOpener(hasLimit: boolean) {
  const openAlertSettings = useAlertSettingsOpener();
  const packages = useMyPackages('arrival').value ?? [];
  const hasWarningServiceProduct = packages.some(({ products }) =>
    products?.some(({ productId }) => productId === ALERT_SERVICE_PRODUCT_ID),
  );

  return () => {
    if (hasLimit) navigate(ScreenNames.AlertService);
    else if (hasWarningServiceProduct) void openAlertSettings('navigate');
    else navigate(ScreenNames.AlertServiceTutorial);
  };
}
