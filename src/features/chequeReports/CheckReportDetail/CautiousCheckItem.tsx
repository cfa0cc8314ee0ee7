/*
 * Draws one cheque of the back-written or the precautionary table as a card: bank and status on
 * top, then amount and branch, then number and date. Both tables can share it because
 * `readCheckReport` brings their rows into the same shape, with every value already a text to
 * show.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { Card, Columns } from '../parts/Card';
import { cardStyle } from '../parts/cardStyle';
import { Figure, FigureValue } from '../parts/Figure';
import type { CautiousCheckData } from './readCheckReport';

/** A cheque that was dishonoured, or that a court has stopped. Only one that has been paid since is green. */
export function CautiousCheckItem({ data }: { data: CautiousCheckData }) {
  const styles = useThemedStyle(cardStyle);
  const { colors } = useTheme().theme;
  const { responsiveWidth } = useResponsive();
  // The match is exact, on the Turkish wording of the reply. Any other status, a dash or an empty
  // text included, gets the error colour, so a cheque never looks paid for want of a status.
  const backgroundColor = data.statusDesc === 'Ödendi' ? colors.malachite : colors.error;

  return (
    <Card>
      <View style={styles.line}>
        <View style={styles.wide}>
          <Text font="DMSansMedium" variant="md" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7}>
            {data.bankName}
          </Text>
        </View>
        <View style={[styles.pill, { backgroundColor, minWidth: responsiveWidth(92), maxWidth: '50%' }]}>
          <Text font="DMSansSemiBold" variant="xs" color="background" align="center">
            {data.statusDesc}
          </Text>
        </View>
      </View>
      <View style={styles.texts}>
        <FigureValue font="SpaceGroteskSemiBold" variant="xl">
          {data.amount}
        </FigureValue>
        <Text color="body500">{data.branch}</Text>
      </View>
      <Columns>
        <Figure label="Sıra No" value={data.serialNumber} />
        <Figure label="İbraz Tarihi" value={data.presentationDate} />
      </Columns>
    </Card>
  );
}
