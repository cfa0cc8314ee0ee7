/*
 * Draws the questions as a scrolling list whose rows unfold to their answers, or a message when
 * the list is empty. The menu alone remembers which question is open and gives each row a flag and
 * a press handler, so the rows hold no state of their own.
 */
import { useState } from 'react';

import { Icon } from '@/components/Icon/Icon';
import { KeyboardScrollView } from '@/components/KeyboardScrollView/KeyboardScrollView';
import { NoResult } from '@/components/PagedList/NoResult';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { Unfolding } from '@/components/Unfolding/Unfolding';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { FaqItem } from './faqItems';
import { FrequentlyAskedQuestionsIds as IDs } from './FrequentlyAskedQuestionsIds';
import { frequentlyAskedQuestionsStyle } from './frequentlyAskedQuestionsStyle';

/** One answer is open at a time, and stays so while a search or a filter hides its question. */
export function FrequentlyAskedQuestionsAccordionMenu({ data }: { data: FaqItem[] }) {
  const styles = useThemedStyle(frequentlyAskedQuestionsStyle);
  const { t } = useAppTranslation();
  // Holds an id and not a position in `data`, since positions shift with the search: question 2
  // stays the open one even when it is the first row left. Undefined means that all are folded.
  // The ids start at 0, so test with `===` and not for truth.
  const [openId, setOpenId] = useState<number>();

  return (
    <KeyboardScrollView
      {...IDs.list}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    >
      {data.length === 0 && <NoResult text={t('common.noresultfound.error')} />}
      {data.map(item => (
        <Entry
          key={item.id}
          item={item}
          isOpen={item.id === openId}
          onPress={() => setOpenId(item.id === openId ? undefined : item.id)}
        />
      ))}
    </KeyboardScrollView>
  );
}

/**
 * The parent decides what a press means: on the open row it clears the id, on another it replaces
 * it.
 */
function Entry({ item, isOpen, onPress }: { item: FaqItem; isOpen: boolean; onPress: () => void }) {
  const styles = useThemedStyle(frequentlyAskedQuestionsStyle);

  // Built apart because `Unfolding` takes the head as a prop and the answer as its children.
  // `aria-expanded` tells a screen reader what the plus or minus shows.
  const question = (
    <TouchableOpacity {...IDs.question(item.id)} aria-expanded={isOpen} onPress={onPress} style={styles.question}>
      <Text font="DMSansMedium" variant="md" style={styles.fill}>
        {item.question}
      </Text>
      <Icon name={isOpen ? 'minus' : 'plus'} size={24} tintColor="accentText" />
    </TouchableOpacity>
  );

  return (
    <Unfolding {...IDs.item(item.id)} head={question} isUnfolded={isOpen} style={styles.item}>
      <Text {...IDs.answer(item.id)} color="body500" style={styles.answer}>
        {item.answer}
      </Text>
    </Unfolding>
  );
}
