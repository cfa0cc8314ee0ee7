import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ReminderDialog } from '@/features/cheques/parts/ReminderDialog';

import { cardStyle } from '../parts/cardStyle';
import { Heading } from '../parts/Heading';
import { useElementIds } from '../parts/useElementIds';
import { NO_DATA } from '../reportFields';

interface SectionProps {
  title: string;
  description?: string;
  /** Stands in the place of an empty list of children. */
  none?: string;
  /** Of the title's and the description's identifiers. */
  names?: readonly [title: string, description?: string];
  /** `undefined` for a table that has not come. */
  children: ReactNode;
}

/** One table of the cheque report, under its heading. */
export function Section({ title, description, none, names, children }: SectionProps) {
  const styles = useThemedStyle(cardStyle);
  const { spacing } = useResponsive();
  const ids = useElementIds();
  const [titleIds, descriptionIds] = (names ?? []).map(name => (name ? ids.text(name) : undefined));
  const isEmpty = Array.isArray(children) && children.length === 0;
  const notice = children === undefined ? NO_DATA : isEmpty && none;

  return (
    <View style={[styles.cards, { marginTop: spacing(12) }]}>
      <View style={styles.texts}>
        <Heading {...titleIds}>{title}</Heading>
        {description && (
          <Text color="body500" style={styles.paragraph} {...descriptionIds}>
            {description}
          </Text>
        )}
      </View>
      {notice ? <ReminderDialog visible message={notice} /> : children}
    </View>
  );
}
