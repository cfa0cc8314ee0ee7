import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { CardConfigurations } from '@/components/SwipeableCard/CardConfigurations';
import { SwipeableCard } from '@/components/SwipeableCard/SwipeableCard';
import { SwipeableCardProvider } from '@/components/SwipeableCard/SwipeableCardProvider';
import type { AppTheme } from '@/components/theme/themes';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

const PERMISSIONS = [
  { id: 'a', maskedInfo: 'De*** Yı***', startDate: '01.03.2026', endDate: '01.09.2026', reportType: '2' },
  { id: 'b', maskedInfo: 'Me*** Te*** A.Ş.', startDate: '12.04.2026', endDate: '12.05.2026', reportType: '1' },
];

const cardsStyle = ({ colors }: AppTheme) =>
  StyleSheet.create({
    page: { gap: 12, padding: 24 },
    cardWrapper: { overflow: 'hidden', borderRadius: 8 },
    actionButtonContainer: { position: 'absolute', top: 0, bottom: 0, right: -124, width: 116, borderRadius: 8 },
    actionButton: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    card: { padding: 16, borderRadius: 8, overflow: 'hidden' },
    reportLabel: { padding: 6, borderRadius: 4, backgroundColor: colors.primary },
  });

export default function Cards() {
  const styles = useThemedStyle(cardsStyle);
  const [items, setItems] = useState(PERMISSIONS);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SwipeableCardProvider>
        {items.map(item => (
          <SwipeableCard
            key={item.id}
            testID={item.id}
            item={item}
            contentConfig={CardConfigurations.userPermissions}
            styles={styles}
            cardBackground="grayGradient"
            actionButton={{ backgroundColor: '#ED1C24' }}
            onActionPress={({ id }) => setItems(items.filter(other => other.id !== id))}
          />
        ))}
      </SwipeableCardProvider>
    </ScrollView>
  );
}
