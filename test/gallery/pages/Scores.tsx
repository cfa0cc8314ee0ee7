/*
 * Stacks the cards that show scores, offers and report figures, with fixed sample values in place
 * of a member's data. The column scrolls, since the cards together may be higher than the window.
 * Apart from the calculation tools, which come from the discover feature, the values are written
 * here.
 */
import { ScrollView } from 'react-native';

import { Col } from '@/components/Col/Col';
import { Gap } from '@/components/Gap/Gap';
import { GradientProgressCard } from '@/components/GradientProgressCard/GradientProgressCard';
import { LineChart } from '@/components/LineChart/LineChart';
import { Text } from '@/components/Text/Text';
import { OfferCard } from '@/features/creditScore/parts/OfferCard';
import { ActionCard } from '@/features/dashboard/parts/ActionCard';
import { CALCULATION_TOOLS } from '@/features/discover/Discover/calculationTools';
import { CalculationToolsCard } from '@/features/discover/Discover/CalculationToolsCard';
import { InfoRowCard } from '@/features/reports/commercial/InfoRowCard';
import { storageUri } from '@/services/pictureUris';

/**
 * The months fall steeply and then rise a little, from 1000 to 600 to 650, so the line bends. The
 * chart starts with index 0 selected, which is Ocak.
 */
const data = [
  { ay: 'Ocak', score: 1000 },
  { ay: 'Şubat', score: 600 },
  { ay: 'Mart', score: 650 },
];

/**
 * It keeps no state of its own; whatever opens or gets selected here does so inside the cards.
 */
export default function Scores() {
  return (
    <ScrollView>
      <Col ph={24} pv={16} gap={32}>
        <GradientProgressCard
          percentage={61}
          dividerCount={4}
          cardHeight={140}
          monthlyChange={{ value: 27, isIncreasing: true }}
          accordionContent={
            <Col pv={16}>
              <Text color="secondaryText">Ayrıntılar</Text>
            </Col>
          }
        />
        <LineChart dataProps={{ data, defaultMonthIndex: 0 }} topContentChildren={<Gap size={16} />} />
        <ActionCard />
        <CalculationToolsCard {...CALCULATION_TOOLS} />
        <OfferCard selected title="Klasik" discountLabel="%20" price="749 TL" features="6 rapor, Finansal uyarılar" />
        <InfoRowCard title="Finansal Kuruluş" value="3" iconName={storageUri('storage/icons/landmark.svg')} />
      </Col>
    </ScrollView>
  );
}
