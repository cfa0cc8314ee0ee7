/*
 * Draws one of three faces on the same picture: the figures when the total debt is known, an
 * invitation to the commercial risk report when it is not, and the bare picture while that is
 * still being loaded. The amounts and the ratio arrive as finished texts and are shown as they
 * come, with nothing calculated here. Only the report date is parsed and written anew.
 */
import { View } from 'react-native';

import { CardFigure } from '@/components/CardFigure/CardFigure';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import { Picture } from '@/components/Picture/Picture';
import { ProgressBar } from '@/components/ProgressBar/ProgressBar';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { dayjs } from '@/services/calendar';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { debtLimitRatioCardStyle } from './debtLimitRatioCardStyle';

interface DebtLimitRatioCardProps {
  /** The ground alone, until it is known whether there is a debt. */
  isLoading?: boolean;
  /**
   * Decides which face is drawn. Undefined and '' both mean that no debt is known, while a text
   * such as '0 TL' counts as known and brings up the figures.
   */
  totalDebt?: string;
  totalLimit?: string;
  /**
   * Not derived from the debt and the limit; an empty or missing ratio shows as '-'.
   */
  ratio?: string;
  /** DD/MM/YYYY */
  lastUpdated?: string;
  /**
   * Goes to ProgressBar unchanged, as a number or a text: 130 fills the bar to 100, '42' to 42,
   * and -5 to 0.
   */
  progress?: number | string;
}

/** A company's debt against its limit; without a known debt, the way to the report that tells it. */
export function DebtLimitRatioCard(props: DebtLimitRatioCardProps) {
  // A known debt is looked at before isLoading, so figures that are already there stay visible
  // during a further load.
  const styles = useThemedStyle(debtLimitRatioCardStyle);

  return (
    <Picture name="bgBlueVignette" style={styles.card}>
      {props.totalDebt ? <Figures {...props} /> : !props.isLoading && <Invitation />}
    </Picture>
  );
}

/**
 * Reached only with a non-empty totalDebt, which is why that amount has no '-' to fall back on,
 * unlike the ratio and the limit.
 */
function Figures({ totalDebt, totalLimit, ratio, lastUpdated, progress }: DebtLimitRatioCardProps) {
  const styles = useThemedStyle(debtLimitRatioCardStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  const id = (name: string) => ElementIDs.text(screen, `debtLimitRatioCard_${name}`);
  // A missing date becomes an empty text, which is no valid date and ends as '-', just as 'dün'
  // does. Both '5/3/2024' and '05/03/2024 14:20:00' come out as 05/03/24.
  const reportDate = dayjs(lastUpdated ?? '', 'D/M/YYYY');

  return (
    <View style={styles.figures}>
      <View>
        <View style={styles.topRow}>
          <Text color="secondaryText" style={styles.ratioLabel} {...id('cardLabelText')}>
            {t('common.totaldebtandlimitratio')}
          </Text>
          <Text variant="xxs" color="secondaryText" style={styles.quiet} {...id('cardReportDate')}>
            {`${t('common.reportdate')} ${reportDate.isValid() ? reportDate.format('DD/MM/YY') : '-'}`}
          </Text>
        </View>
        <Text font="SpaceGroteskSemiBold" variant="xxl" color="secondaryText" {...id('cardValueText')}>
          {ratio || '-'}
        </Text>
      </View>
      <View style={styles.amounts}>
        <CardFigure
          label={t('common.totaldebt')}
          value={totalDebt}
          ids={{ label: id('totalDebtTitle'), value: id('totalDebt') }}
        />
        <CardFigure
          label={t('common.totallimit')}
          value={totalLimit || '-'}
          align="right"
          ids={{ label: id('totalLimitTitle'), value: id('totalLimit') }}
        />
      </View>
      <ProgressBar progress={progress} />
    </View>
  );
}

/**
 * The whole card is one touch target, and a press anywhere on it opens the report's tutorial.
 */
function Invitation() {
  const styles = useThemedStyle(debtLimitRatioCardStyle);
  // The content entry holds the heading in value and the smaller line in desc. An empty desc is
  // replaced by null below, so that no bare string becomes a child of the View, where React Native
  // wants text inside a Text.
  const { value, desc } = useAppTranslation().c('common.allbanksdebtsandlimits');

  return (
    <TouchableOpacity
      activeOpacity={0.7}
      onPress={() => navigate(ScreenNames.CommercialRiskReportTutorial)}
      style={styles.invitation}
    >
      <Icon name="riskReport" size={44} strokeWidth={1.5} tintColor="secondaryText" />
      <View style={styles.invitationTexts}>
        <Text font="SpaceGroteskBold" variant="md" color="secondaryText">
          {value}
        </Text>
        {desc ? (
          <Text variant="xs" color="secondaryText" style={styles.quiet}>
            {desc}
          </Text>
        ) : null}
      </View>
    </TouchableOpacity>
  );
}
