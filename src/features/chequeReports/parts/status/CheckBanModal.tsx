/*
 * Puts a warning emblem with a heading over a bordered card that holds the date of the ban. The
 * date is text from the caller and is printed without any formatting.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Card } from '../Card';
import { cardStyle } from '../cardStyle';
import { SheetHead } from '../SheetHead';
import { useElementIds } from '../useElementIds';

/** The content of the sheet that tells since when a drawer is banned. */
export function CheckBanModal({ checkBanDate }: { checkBanDate?: string }) {
  const styles = useThemedStyle(cardStyle);
  // The border needs the colour itself for an inline style, whereas `SheetHead` takes a colour's
  // key.
  const { colors } = useTheme().theme;
  const { t } = useAppTranslation();
  const ids = useElementIds();

  // The fallback uses `||`, so an empty date shows a dash just as an undefined one does.
  return (
    <View style={styles.sheet}>
      <SheetHead
        iconName="warning"
        color="error"
        title={t('financialreports.checkban')}
        ids={{ icon: ids.icon('warning'), title: ids.text('financialreports.checkban') }}
      />
      <Card style={{ borderWidth: 1, borderColor: colors.borderColor }}>
        <Text font="DMSansMedium" variant="md" align="center" {...ids.text('checkBanDate')}>
          {checkBanDate || '-'}
        </Text>
      </Card>
    </View>
  );
}
