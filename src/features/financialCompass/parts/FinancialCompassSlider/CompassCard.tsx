/*
 * Renders one card of the slider from a ready-made item; the amounts and wording come from the
 * model, and nothing is computed here. The whole card is a single button, and the caller decides
 * where a press leads. Parts without a value, such as the available limit or the info line, are
 * left out instead of being shown empty.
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

import { WarningMark } from '../WarningMark';
import { financialCompassSliderStyle } from './financialCompassSliderStyle';
import type { FinancialCompassSliderItem } from './sliderModel';

interface CompassCardProps {
  item: FinancialCompassSliderItem;
  /**
   * Hides the warning mark only; the sentence beside it stays.
   */
  hideInfoIcon?: boolean;
  onPress: () => void;
}

/** One family of products: its limit, its debt, and whether a payment is overdue. */
export function CompassCard({ item, hideInfoIcon, onPress }: CompassCardProps) {
  const styles = useThemedStyle(financialCompassSliderStyle);
  const screen = useScreenPart();
  // The item's id ends each name, so cards on one screen stay distinct: the button of item 1 is
  // `financialCompassSliderItemButton_1`. The tests press cards by these names.
  const nameOf = (part: string) => `financialCompassSliderItem${part}_${item.id}`;
  // An empty part names the headline figure, giving `financialCompassSliderItemTitle_1` and
  // `financialCompassSliderItemSubTitle_1` for item 1.
  const figureIds = (part: string) => ({
    label: ElementIDs.text(screen, nameOf(`${part}Title`)),
    value: ElementIDs.text(screen, nameOf(`${part}SubTitle`)),
  });

  return (
    <TouchableOpacity
      activeOpacity={0.85}
      onPress={onPress}
      style={styles.cardButton}
      {...ElementIDs.button(screen, nameOf('Button'))}
    >
      <Picture name={item.imageBackground} style={styles.card}>
        <View style={styles.row}>
          <CardFigure isHeadline label={item.title} value={item.totalCountItem} ids={figureIds('')} />
          <Icon name="arrowWithBg" size={40} color={item.iconBacgroundcolor} />
        </View>
        <View style={styles.row}>
          <CardFigure label={item.totalDebtTitle} value={item.totalDebt} ids={figureIds('TotalDebt')} />
          {item.availableLimit ? (
            <CardFigure
              label={item.availableLimitTitle}
              value={item.availableLimit}
              align="right"
              ids={figureIds('AvailableLimit')}
            />
          ) : null}
        </View>
        <ProgressBar aria-hidden progress={item.progress} />
        {item.infoText ? (
          <View style={styles.info}>
            {item.infoIcon && !hideInfoIcon && <WarningMark />}
            <Text
              variant="xs"
              color="secondaryText"
              numberOfLines={1}
              style={styles.shrinking}
              {...ElementIDs.text(screen, nameOf('InfoTitle'))}
            >
              {item.infoText}
            </Text>
          </View>
        ) : null}
      </Picture>
    </TouchableOpacity>
  );
}
