import { useState } from 'react';
import { FlatList, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { NoResult } from '@/components/PagedList/NoResult';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { FaqItem } from './faqItems';
import { FrequentlyAskedQuestionsIds as IDs } from './FrequentlyAskedQuestionsIds';
import { frequentlyAskedQuestionsStyle } from './frequentlyAskedQuestionsStyle';

/** One answer is open at a time, and stays so while a search or a filter hides its question. */
export function FrequentlyAskedQuestionsAccordionMenu({ data }: { data: FaqItem[] }) {
  const styles = useThemedStyle(frequentlyAskedQuestionsStyle);
  const { t } = useAppTranslation();
  const [openId, setOpenId] = useState<number>();

  return (
    <FlatList
      {...IDs.list}
      data={data}
      extraData={openId}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <Entry
          item={item}
          isOpen={item.id === openId}
          onPress={() => setOpenId(item.id === openId ? undefined : item.id)}
        />
      )}
      ListEmptyComponent={<NoResult text={t('common.noresultfound.error')} />}
      initialNumToRender={20}
      bounces={false}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
    />
  );
}

function Entry({ item, isOpen, onPress }: { item: FaqItem; isOpen: boolean; onPress: () => void }) {
  const styles = useThemedStyle(frequentlyAskedQuestionsStyle);

  return (
    <View {...IDs.item(item.id)} style={styles.item}>
      <TouchableOpacity {...IDs.question(item.id)} aria-expanded={isOpen} onPress={onPress} style={styles.question}>
        <Text font="DMSansMedium" variant="md" style={styles.fill}>
          {item.question}
        </Text>
        <Icon name={isOpen ? 'minus' : 'plus'} size={24} tintColor="accentText" />
      </TouchableOpacity>
      {isOpen && (
        <Text {...IDs.answer(item.id)} color="body500" style={styles.answer}>
          {item.answer}
        </Text>
      )}
    </View>
  );
}
