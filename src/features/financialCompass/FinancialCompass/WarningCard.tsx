/*
 * Draws the card that compares card debt with the member's warning limit and decides where a press
 * leads. The alert read comes from the parent, while the member's packages are read here.
 * `spendingWarning` turns debt and limit into words, and `useAlertServiceOpener` turns the same
 * alert read, together with the packages, into a press handler and two flags. While a read that
 * the decision depends on is loading, the card cannot be pressed; once such a read has failed, a
 * press loads it again instead of navigating.
 */
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Gradient } from '@/components/Gradient/Gradient';
import { Icon } from '@/components/Icon/Icon';
import { jointFailureOf } from '@/components/screenHooks/jointFailureOf';
import type { Read } from '@/components/screenHooks/useRead';
import { Text } from '@/components/Text/Text';
import { DarkColors } from '@/components/theme/colors';
import { Palette } from '@/components/theme/palette';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { ALERT_SERVICE_PRODUCT_ID } from '@/features/alerts/alertTypes';
import { useAlertSettingsOpener } from '@/features/alerts/useAlertSettingsOpener';
import type { MyPackage } from '@/features/packages/packageTypes';
import { useMyPackages } from '@/features/packages/useMyPackages';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ArrowBadge } from '../parts/ArrowBadge';
import { compassStyle, FIT_ONE_LINE } from '../parts/compassStyle';
import type { SpendingAlert } from '../products';
import { spendingWarning, type SpendingWarning } from './productSectionModel';

interface WarningCardProps {
  /** On all credit cards. */
  debt: string;
  /**
   * Its limit drives both the comparison and the destination of a press.
   */
  alert: Read<SpendingAlert>;
}

/** The alert service: the card debt against the member's own limit, or the invitation to set one. */
export function WarningCard({ debt, alert }: WarningCardProps) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // `comparison` is missing until a limit is known, and the card then shows its title and at most
  // one sentence.
  const { comparison, subTitle } = spendingWarning(debt, alert, t);
  const { onPress, isUndecided, hasFailed } = useAlertServiceOpener(alert);
  // A failure replaces the subtitle even when the alert itself was read. If there is no limit and
  // the packages fail, the card says that reading failed, not that no warning is defined.
  const sentence = hasFailed ? t('read.failed') : subTitle;

  // `onPress` already means reload when `hasFailed` is set, so the retry text in place of the
  // arrow needs no handler of its own.
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      disabled={isUndecided}
      onPress={onPress}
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
          {Boolean(sentence) && (
            <Text
              variant="xs"
              color="secondaryText"
              numberOfLines={2}
              style={styles.muted}
              {...ElementIDs.text(screen, 'subTitle')}
            >
              {sentence}
            </Text>
          )}
        </View>
        {hasFailed ? (
          <Text font="DMSansSemiBold" color="secondaryText">
            {t('page.notloaded.retry')}
          </Text>
        ) : (
          <ArrowBadge />
        )}
      </View>
    </TouchableOpacity>
  );
}

/**
 * Limit and debt are nested in one Text so that they are fitted to a single line together. A debt
 * of '-' means that no amount was given, so it gets no icon, though it keeps the colour of a debt
 * within the limit.
 */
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
function useAlertServiceOpener(alert: Read<SpendingAlert>) {
  const openAlertSettings = useAlertSettingsOpener();
  const packages = useMyPackages('focus');
  // The last value rather than the current state: packages once read still count while they are
  // being read again on focus, so the card need not be disabled then.
  const owned = packages.lastValue;
  // A limit of 0 counts as none, as it does in `spendingWarning`.
  const hasLimit = Boolean(alert.value?.limit);

  // A limit leads to its alerts, whatever the member owns. Without one, nobody is sent to buy what they may have.
  const needed = hasLimit ? [] : [alert, ...(owned ? [] : [packages])];

  // The order matters: a limit wins over ownership. The product page needs a known list of
  // packages in which none holds the service; a list that is still undefined falls through to the
  // settings.
  function open() {
    if (hasLimit) navigate(ScreenNames.AlertService);
    else if (owned && !owned.some(holdsAlertService)) navigate(ScreenNames.AlertServiceTutorial);
    else void openAlertSettings('navigate');
  }

  // The service may refuse its rules to those who have none, and the card still leads them on.
  const failure = jointFailureOf(needed.filter(read => read !== alert || read.kind !== 'refused'));

  // With a limit set, `needed` is empty, so the card is neither disabled nor failed and a press
  // always runs `open`. With no limit and the packages unknown, both reads count. A refusal is
  // forgiven for the alert alone; a refusal of the packages still goes to `jointFailureOf`.
  return {
    onPress: failure?.reload ?? open,
    isUndecided: needed.some(({ kind }) => kind === 'loading'),
    hasFailed: Boolean(failure),
  };
}

/**
 * A package without a product list yields undefined, which `some` treats as not holding the
 * service.
 */
const holdsAlertService = ({ products }: MyPackage) =>
  products?.some(({ productId }) => productId === ALERT_SERVICE_PRODUCT_ID);
