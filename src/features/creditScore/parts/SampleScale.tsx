/*
 * Draws a ScaleCard with the caller's heading and description, and below it a Legend of circles
 * with rows from RISK_TUTORIAL_CONST.
 */
import { View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { RISK_TUTORIAL_CONST } from '../riskTutorialConst';
import { Legend } from './Legend';
import { ScaleCard } from './ScaleCard';

interface SampleScaleProps {
  title: string;
  description?: string;
  /**
   * Optional as a whole, but once given it must be complete, legendItem included. ScaleCard gets
   * the same object and picks its three ids from it.
   */
  ids?: Record<'title' | 'description' | 'min' | 'max' | 'legend', ElementIdProps> & {
    legendItem: (index: number) => ElementIdProps;
  };
}

/** The scale with the ranges as the CMS words them, whatever the server has sent. */
export function SampleScale({ title, description, ids }: SampleScaleProps) {
  const { t, c } = useAppTranslation();
  // The same text key gives the title through t and the range through the desc of c. Legend keys
  // its rows by colour, so the backgroundColors must differ.
  const rows = RISK_TUTORIAL_CONST.cardExplanation.map(({ backgroundColor, text }, index) => ({
    color: backgroundColor,
    title: t(text),
    range: c(text).desc,
    ids: ids?.legendItem(index),
  }));

  return (
    <View>
      <ScaleCard description={description} ids={ids}>
        <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" color="secondaryText" {...ids?.title}>
          {title}
        </Text>
      </ScaleCard>
      <Legend mark="circle" rows={rows} {...ids?.legend} />
    </View>
  );
}
