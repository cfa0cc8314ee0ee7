import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Card } from '../parts/Card';
import { cardStyle } from '../parts/cardStyle';
import { CardTitle } from '../parts/Heading';
import { useElementIds } from '../parts/useElementIds';
import { StepperBottomSheetModal } from './StepperBottomSheetModal';
import { useKKCKTutorial } from './useKKCKTutorial';

const VERIFY = 'financialreports.verifycheckinfo';

export function CheckInfoVerifyCard() {
  const styles = useThemedStyle(cardStyle);
  const { t, c } = useAppTranslation();
  const ids = useElementIds().figure('label_CheckInfoVerifyCard', 'value_CheckInfoVerifyCard');

  return (
    <Card style={styles.line}>
      <View style={[styles.wide, styles.texts]}>
        <CardTitle {...ids.label}>{t(VERIFY)}</CardTitle>
        <Text color="body500" style={styles.paragraph} {...ids.value}>
          {c(VERIFY).desc}
        </Text>
      </View>
      <Icon name="shieldTick" size={48} tintColor="accentText" {...ids.value} />
    </Card>
  );
}

export function CheckRulesCard() {
  const styles = useThemedStyle(cardStyle);
  const { t } = useAppTranslation();
  const ids = useElementIds().figure('label_CheckRulesCard', 'value_CheckRulesCard');
  const rules = useKKCKTutorial();

  return (
    <>
      <TouchableOpacity onPress={rules.open} style={[styles.card, styles.line]}>
        <CardTitle numberOfLines={2} style={styles.wide} {...ids.label}>
          {t('financialreports.whichchecksshouldnotaccepted')}
        </CardTitle>
        <Icon name="arrowInBlue" size={40} {...ids.value} />
      </TouchableOpacity>
      <StepperBottomSheetModal {...rules} />
    </>
  );
}
