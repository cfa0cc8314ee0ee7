/*
 * Draws the dashboard's latest movements from a read that the caller passes in. The kind of that
 * read picks the outcome: nothing at all, a section that offers a retry, or the header with its
 * rows. The item count then decides between the link to the full list and the notice that there
 * are no movements.
 */
import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { UnreadSection } from '@/components/ReadState/UnreadSection';
import { canRetry, type Read } from '@/components/screenHooks/useRead';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { Movement } from '../../dashboardReplies';
import { LastTransactionItem } from './LastTransactionItem';
import { lastTransactionStyle } from './lastTransactionStyle';

const TITLE = 'Son Hareketler';

export function LastTransactionSection({ read }: { read: Read<{ all: Movement[] }> }) {
  const styles = useThemedStyle(lastTransactionStyle);
  const { t } = useAppTranslation();
  // A read that has no value yet also gives an empty list, so isEmpty alone does not prove that
  // there are no movements. The notice below therefore asks for the kind 'ready' as well.
  const items = read.value?.all ?? [];
  const isEmpty = items.length === 0;
  const seeAll = {
    label: t('homepage.calculationtools.seeall.link'),
    onPress: () => navigate(ScreenNames.LastTransaction),
  };

  // The returns start below the hooks, since React needs the same hooks to run in each render.
  if (read.kind === 'idle' || read.kind === 'denied') return null;
  if (canRetry(read)) return <UnreadSection title={TITLE} read={read} />;
  return (
    <View>
      <SectionHeader title={TITLE} link={isEmpty ? undefined : seeAll} />
      {items.map((movement, index) => (
        <LastTransactionItem
          key={index}
          date={movement.date}
          description={movement.description}
          iconName={movement.type}
        />
      ))}
      {read.kind === 'ready' && isEmpty && (
        <View style={styles.empty}>
          <View style={styles.emptyFrame}>
            <Icon name="lastTransactionSearch" size={22} />
          </View>
          <Text color="body500" style={styles.texts}>
            Finansal hareketiniz bulunmamaktadır.
          </Text>
        </View>
      )}
    </View>
  );
}
