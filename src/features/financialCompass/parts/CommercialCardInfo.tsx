// No screen uses this today.
import { View } from 'react-native';

import { CardFigure } from '@/components/CardFigure/CardFigure';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Picture } from '@/components/Picture/Picture';
import { ProgressBar } from '@/components/ProgressBar/ProgressBar';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import { compassStyle } from './compassStyle';
import { useCommercialLimit } from './useCommercialLimit';

/**
 * The texts are shown as they come: the card formats nothing and puts no dash in place of an empty
 * one. The progress is handed to the bar unchanged, so it must already be on the scale that
 * ProgressBar expects, and agree with the two totals beside it.
 */
interface CommercialCardInfoProps {
  totalLimit: string;
  totalDebt: string;
  progress: number;
  lastUpdated: string;
}

/** A company's limits in short. It opens the compass on their tab. */
export function CommercialCardInfo({ totalLimit, totalDebt, progress, lastUpdated }: CommercialCardInfoProps) {
  const styles = useThemedStyle(compassStyle);
  const screen = useScreenPart();
  // The tab to open comes from the hook and not from the props. It must be an index that the
  // compass route knows, from 0 to 3, where 3 stands for the commercial limits.
  const { selectedTab } = useCommercialLimit();
  const idOf = (name: string) => ElementIDs.text(screen, name);
  // One name gives the pair that CardFigure takes: totalDebt becomes totalDebtLabel and
  // totalDebtValue.
  const idsOf = (name: string) => ({ label: idOf(`${name}Label`), value: idOf(`${name}Value`) });
  // The opener is given as the Dashboard whatever screen the card stands on; useScreenPart only
  // serves the identifiers. A card placed on another screen would still announce itself as the
  // Dashboard.
  const open = () =>
    navigate(ScreenNames.FinancialCompass, { selectedTabs: selectedTab, screenVariant: ScreenNames.Dashboard });

  // The whole card is one touch target, and the arrow is only a sign without a handler of its own.
  // The bar is hidden from screen readers, which get the debt and the limit from the figures above
  // it.
  return (
    <TouchableOpacity activeOpacity={0.7} onPress={open} style={styles.card} {...idOf('card')}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text font="SpaceGroteskSemiBold" variant="lg" {...idOf('titleLabel')}>
            Ticari Limit ve Risk Özeti
          </Text>
          <View style={styles.line}>
            <Text variant="xs" color="body500" {...idOf('lastUpdatedLabel')}>
              Güncellenme Tarihi:
            </Text>
            <Text font="DMSansMedium" variant="xs" {...idOf('lastUpdatedValue')}>
              {lastUpdated}
            </Text>
          </View>
        </View>
        <IconDisc size={40}>
          <Icon name="upRight" size={24} />
        </IconDisc>
      </View>
      <Picture name="commercialCardBackground" style={styles.darkCard}>
        <View style={styles.row}>
          <CardFigure size="lg" label="Toplam Borç" value={totalDebt} ids={idsOf('totalDebt')} />
          <CardFigure size="lg" align="right" label="Toplam Limit" value={totalLimit} ids={idsOf('totalLimit')} />
        </View>
        <ProgressBar aria-hidden progress={progress} />
      </Picture>
    </TouchableOpacity>
  );
}
