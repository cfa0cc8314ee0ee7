/*
 * Shows the dashboard's shortcut cards and the sheet that explains a use of the report. The
 * financial fit card appears twice, once without data and once with the cards that its hook
 * supplies, so both forms can be compared.
 */
import { ScrollView } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { Col } from '@/components/Col/Col';
import { useTheme } from '@/components/theme/useTheme';
import { FinancialFitCard } from '@/features/dashboard/parts/FinancialFitCard/FinancialFitCard';
import { useFinancialFitCards } from '@/features/dashboard/parts/FinancialFitCard/useFinancialFitCards';
import { PersonalizedNavButton } from '@/features/dashboard/parts/PersonalizedNavButton/PersonalizedNavButton';
import { UsageBottomSheet } from '@/features/dashboard/parts/UsageBottomSheet';

export default function Shortcuts() {
  // The hook is called with null, as there is no member's data here; the second card relies on
  // what it returns even then.
  const { allCardsData } = useFinancialFitCards(null);
  const { colors } = useTheme().theme;
  // Links the button in the column with the sheet below it.
  const usage = useSheet();

  return (
    <ScrollView style={{ backgroundColor: colors.secondaryBackground }}>
      <Col ph={20} pv={16} gap={24}>
        <FinancialFitCard />
        <FinancialFitCard data={allCardsData.cards} />
        <PersonalizedNavButton />
        <Button title="Kullanım Alanı" onPress={() => usage.open()} />
      </Col>
      <UsageBottomSheet
        sheet={usage}
        iconName="house"
        title="Ev Kiralarken"
        description="Raporunuzu ev sahibiyle paylaşarak ödeme alışkanlıklarınızı gösterebilirsiniz."
      />
    </ScrollView>
  );
}
