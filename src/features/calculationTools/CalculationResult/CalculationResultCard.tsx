import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CalculationResultIDs } from './CalculationResultIDs';
import { calculationResultStyle } from './calculationResultStyle';
import type { FinancialCardItem } from './useCalculationResults';

const IDs = CalculationResultIDs.financialCard;

/** Leads from a result to a report's product page. */
export function CalculationResultCard(props: FinancialCardItem) {
  const { elementKey, title, iconTitle, backgroundImg, navigateToScreen } = props;
  const styles = useThemedStyle(calculationResultStyle);
  const { t, c } = useAppTranslation();

  return (
    <TouchableOpacity
      {...IDs.button(elementKey)}
      onPress={() => navigate(navigateToScreen)}
      style={styles.productButton}
    >
      <Picture name={backgroundImg} style={styles.product}>
        <View style={styles.productTexts}>
          <View style={styles.productTitle}>
            <Icon name={iconTitle} size={20} tintColor="secondaryText" />
            <Text
              {...IDs.item(elementKey)}
              font="SpaceGroteskSemiBold"
              variant="lg"
              color="secondaryText"
              style={styles.fill}
            >
              {t(title)}
            </Text>
          </View>
          <Text {...IDs.item(`sub_title_${elementKey}`)} variant="xs" color="secondaryText">
            {c(title).desc}
          </Text>
        </View>
        <IconDisc size={40}>
          <Icon name="upRight" size={20} />
        </IconDisc>
      </Picture>
    </TouchableOpacity>
  );
}
