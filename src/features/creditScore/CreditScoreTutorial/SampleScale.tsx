/*
 * Draws the sample scale with its fixed Turkish texts: a ScaleCard with heading and description,
 * and below it a Legend of circles. The rows come from RISK_TUTORIAL_CONST and the translations,
 * not from the store.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Legend } from '../parts/Legend';
import { ScaleCard } from '../parts/ScaleCard';
import { RISK_TUTORIAL_CONST } from '../riskTutorialConst';
import { CreditScoreTutorialIDs as IDs } from './CreditScoreTutorialIDs';

/** The scale with the ranges as the CMS words them, whatever the server has sent. */
export function SampleScale() {
  const { t, c } = useAppTranslation();
  // One text key serves twice: t gives the row's title, and c gives the entry whose desc is the
  // range. Legend uses the colour as the row's key, so no two entries may share a backgroundColor.
  const rows = RISK_TUTORIAL_CONST.cardExplanation.map(({ backgroundColor, text }, index) => ({
    color: backgroundColor,
    title: t(text),
    range: c(text).desc,
    ids: IDs.legendItem(index),
  }));

  return (
    <View>
      <ScaleCard
        description="Not yükseldikçe risk seviyesi azalır. Banka ve finans kurumlarının güveni artar."
        ids={{
          description: IDs.gradientCardText('subtitle'),
          min: IDs.gradientCardText('min'),
          max: IDs.gradientCardText('max'),
        }}
      >
        <Text
          role="heading"
          font="SpaceGroteskSemiBold"
          variant="lg"
          color="secondaryText"
          {...IDs.gradientCardText('title')}
        >
          Kredi Notunuzla Risk Seviyenizi Öğrenin
        </Text>
      </ScaleCard>
      <Legend mark="circle" rows={rows} {...IDs.container('legend')} />
    </View>
  );
}
