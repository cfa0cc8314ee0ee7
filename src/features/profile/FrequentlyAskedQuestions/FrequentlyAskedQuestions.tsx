import { Keyboard, View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { fieldFrameStyle } from '@/components/FieldFrame/fieldFrameStyle';
import { IconButton } from '@/components/IconButton/IconButton';
import { SearchInput } from '@/components/SearchInput/SearchInput';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ProfilePage } from '../parts/ProfilePage';
import { FrequentlyAskedQuestionsAccordionMenu } from './FrequentlyAskedQuestionsAccordionMenu';
import { FrequentlyAskedQuestionsFilter } from './FrequentlyAskedQuestionsFilter';
import { FrequentlyAskedQuestionsIds as IDs } from './FrequentlyAskedQuestionsIds';
import { frequentlyAskedQuestionsStyle } from './frequentlyAskedQuestionsStyle';
import { useFrequentlyAskedQuestions } from './useFrequentlyAskedQuestions';

export function FrequentlyAskedQuestions() {
  const styles = useThemedStyle(frequentlyAskedQuestionsStyle);
  const frame = useThemedStyle(fieldFrameStyle);
  const { t } = useAppTranslation();
  const { data, filters, typed, setTyped, filter, setFilter, isFiltered } = useFrequentlyAskedQuestions();
  const filterSheet = useSheet();

  function openFilter() {
    Keyboard.dismiss();
    filterSheet.open();
  }

  return (
    <ProfilePage {...IDs.list} style={styles.page}>
      <View style={styles.bar}>
        <SearchInput
          {...IDs.searchInput}
          accessibilityLabel={t('common.search')}
          placeholder={t('common.search')}
          // Android's keyboard without suggestions; the others take their usual one.
          keyboardType="visible-password"
          value={typed}
          setValue={setTyped}
          container={styles.fill}
        />
        <IconButton
          {...IDs.filterButton}
          accessibilityLabel={t('common.filter.button')}
          iconName="filter"
          size={24}
          hitSlop={0}
          tintColor={isFiltered ? 'accentText' : undefined}
          onPress={openFilter}
          style={[frame.box, styles.filterButton, isFiltered && frame.focused]}
        />
      </View>
      <FrequentlyAskedQuestionsAccordionMenu data={data} />
      <FrequentlyAskedQuestionsFilter sheet={filterSheet} titles={filters} selected={filter} setSelected={setFilter} />
    </ProfilePage>
  );
}
