import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import type { ColorKey } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { needsWholeRow } from '@/features/cheques/needsWholeRow';
import { ExplainedTotal } from '@/features/cheques/parts/ExplainedTotal';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Card, Columns } from './Card';
import { cardStyle } from './cardStyle';
import { Figure, type FigureProps, FigureValue } from './Figure';
import { useElementIds } from './useElementIds';

interface PresentedCheckCardProps {
  title: string;
  count?: string;
  amount?: string;
  /** A CMS key. */
  amountLabel?: string;
  /** At the right of the title: a dot in this colour, or the arrow. */
  mark?: ColorKey | 'arrow';
  /** Explains the amount, in a sheet behind its label. */
  infoContent?: string;
  isFramed?: boolean;
}

/** A number of cheques and their sum, under a title. */
export function PresentedCheckCard(props: PresentedCheckCardProps) {
  const { title, count = '', amount = '', mark, infoContent, isFramed } = props;
  const styles = useThemedStyle(cardStyle);
  const { colors } = useTheme().theme;
  const { t } = useAppTranslation();
  const ids = useElementIds();
  const countLabel = t('checkregistersystem.totalnumofchecks');
  const amountLabel = t(props.amountLabel ?? 'checkregistersystem.totalcheckamount');
  const amountFigure = { label: amountLabel, value: amount, ids: ids.figure(amountLabel, amount) };

  return (
    <Card style={isFramed && { borderWidth: 1, borderColor: colors.primary }}>
      <View style={styles.line}>
        <Text font="DMSansMedium" variant="md" style={styles.wide} {...ids.text(title)}>
          {title}
        </Text>
        {mark === 'arrow' && <Icon name="arrowInBlue" size={32} />}
        {mark && mark !== 'arrow' && <View style={[styles.dot, { backgroundColor: colors[mark] }]} />}
      </View>
      <Columns isStacked={needsWholeRow(amount)}>
        <Figure label={countLabel} value={count} ids={ids.figure(countLabel, count)} />
        {infoContent === undefined ? (
          <Figure {...amountFigure} />
        ) : (
          <ExplainedAmount {...amountFigure} content={infoContent} />
        )}
      </Columns>
    </Card>
  );
}

function ExplainedAmount({ label, value, ids, content }: FigureProps & { content: string }) {
  return (
    <View style={useThemedStyle(cardStyle).texts}>
      <ExplainedTotal content={content}>
        <Text variant="xs" color="body500" {...ids?.label}>
          {label}
        </Text>
      </ExplainedTotal>
      <FigureValue {...ids?.value}>{value}</FigureValue>
    </View>
  );
}
