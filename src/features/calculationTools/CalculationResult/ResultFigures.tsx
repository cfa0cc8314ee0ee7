import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { Icon, type IconName } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { replace } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { AvailableLimitBar } from './AvailableLimitBar';
import { CalculationResultIDs as IDs } from './CalculationResultIDs';
import { calculationResultStyle } from './calculationResultStyle';
import type { CalculationResultRow, ResultView } from './resultModel';

const AVAILABLE_LIMIT = 'Kullanılabilir Limit Oranı';

export function ResultFigures({ view: { rows, card, hasFigures, disclaimer } }: { view: ResultView }) {
  const styles = useThemedStyle(calculationResultStyle);
  const { t } = useAppTranslation();

  return (
    <View style={styles.figures}>
      <View style={styles.panel}>
        {rows.map(row =>
          card ? (
            <MinimumPayment key={row.elementKey} row={row} availablePercent={card.availablePercent} />
          ) : (
            <ResultItem key={row.elementKey} {...row} />
          ),
        )}
        {!hasFigures && (
          <Button
            {...IDs.toCalculators}
            variant="outline"
            size="md"
            title={t('calculation.start')}
            onPress={() => replace(ScreenNames.CalculationTools)}
          />
        )}
      </View>
      {card && (
        <View style={styles.miniCards}>
          {card.extras.map(extra => (
            <MiniCard key={extra.elementKey} {...extra} />
          ))}
        </View>
      )}
      {disclaimer && (
        <View style={[styles.disclaimer, disclaimer.iconName === 'info' && styles.centred]}>
          <Icon name={disclaimer.iconName} size={20} />
          <Text {...IDs.disclaimer} variant="xs" color="body500" style={styles.smallText}>
            {t(disclaimer.text)}
          </Text>
        </View>
      )}
    </View>
  );
}

function ResultItem({ elementKey, label, value }: CalculationResultRow) {
  const styles = useThemedStyle(calculationResultStyle);
  const { t } = useAppTranslation();

  return (
    <View style={styles.row}>
      <Text {...IDs.label(elementKey)} color="body500" style={styles.fill}>
        {t(label)}
      </Text>
      <Text {...IDs.value(elementKey)} font="SpaceGroteskSemiBold" variant="md" numberOfLines={1}>
        {value}
      </Text>
    </View>
  );
}

/** A share that the server did not send is left out: "%0" would say that the card is full. */
function MinimumPayment({ row, availablePercent }: { row: CalculationResultRow; availablePercent?: number }) {
  const styles = useThemedStyle(calculationResultStyle);
  const { t } = useAppTranslation();

  return (
    <View style={styles.stack}>
      <Text {...IDs.label(row.elementKey)} color="body500">
        {t(row.label)}
      </Text>
      <Text {...IDs.value(row.elementKey)} font="SpaceGroteskSemiBold" variant="xxl" numberOfLines={1}>
        {row.value}
      </Text>
      {availablePercent !== undefined && (
        <>
          <Text {...IDs.value(row.elementKey)} color="body500" style={styles.caption}>
            {AVAILABLE_LIMIT}
          </Text>
          <AvailableLimitBar progress={availablePercent} label={AVAILABLE_LIMIT} />
        </>
      )}
    </View>
  );
}

function MiniCard({ iconName, label, value }: CalculationResultRow & { iconName: IconName }) {
  const styles = useThemedStyle(calculationResultStyle);
  const { t } = useAppTranslation();

  return (
    <View style={styles.miniCard}>
      <IconDisc size={40} color="body600" style={styles.miniIcon}>
        <Icon name={iconName} size={20} tintColor="accentText" />
      </IconDisc>
      <Text {...IDs.label(iconName)} variant="xs" color="body500">
        {t(label)}
      </Text>
      <Text {...IDs.value(iconName)} font="SpaceGroteskSemiBold" variant="md" numberOfLines={1}>
        {value}
      </Text>
    </View>
  );
}
