import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Gap } from '@/components/Gap/Gap';
import { Header } from '@/components/Header/Header';
import { IconButton } from '@/components/IconButton/IconButton';
import { Picture } from '@/components/Picture/Picture';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CalculationResultCard } from './CalculationResultCard';
import { CalculationResultIDs as IDs } from './CalculationResultIDs';
import { calculationResultStyle } from './calculationResultStyle';
import { ResultFigures } from './ResultFigures';
import { useCalculationResults } from './useCalculationResults';

/** The result of every calculator. */
export function CalculationResult() {
  const styles = useThemedStyle(calculationResultStyle);
  const { t } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  const { view, share, displayFinancialCards, gapSize } = useCalculationResults();

  const shareButton = view.hasFigures && (
    <IconButton {...IDs.iconButton} aria-label={t('calculation.share')} iconName="share" size={24} onPress={share} />
  );

  return (
    <Picture name="full" style={[styles.fill, { paddingTop: top }]}>
      <Header title={t('calculation.calculationresult.title')} rightComponent={shareButton} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <ResultFigures view={view} />
        <Gap size={gapSize} />
        <View style={styles.products}>
          <SectionHeader title={t('financialreports.financialreports.title')} titleIds={IDs.financialCard.title} />
          {displayFinancialCards.map(card => (
            <CalculationResultCard key={card.elementKey} {...card} />
          ))}
        </View>
      </ScrollView>
    </Picture>
  );
}
