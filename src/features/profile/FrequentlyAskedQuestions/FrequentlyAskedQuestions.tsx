/*
 * Lays out the page of frequent questions: a search field and a filter button, the unfolding list,
 * and a sheet with the categories. Search and filter live in `useFrequentlyAskedQuestions`; the
 * page hands it the typed text and the chosen category and draws the questions that come back.
 */
import { Keyboard, View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { fieldFrameStyle } from '@/components/FieldFrame/fieldFrameStyle';
import { OptionSheet } from '@/components/FilterRow/OptionSheet';
import { IconButton } from '@/components/IconButton/IconButton';
import { SearchInput } from '@/components/SearchInput/SearchInput';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ProfilePage } from '../parts/ProfilePage';
import { FrequentlyAskedQuestionsAccordionMenu } from './FrequentlyAskedQuestionsAccordionMenu';
import { FrequentlyAskedQuestionsIds as IDs } from './FrequentlyAskedQuestionsIds';
import { frequentlyAskedQuestionsStyle } from './frequentlyAskedQuestionsStyle';
import { useFrequentlyAskedQuestions } from './useFrequentlyAskedQuestions';

export function FrequentlyAskedQuestions() {
  const styles = useThemedStyle(frequentlyAskedQuestionsStyle);
  // The filter button borrows the frame of the input fields, and its focused look marks that a
  // filter is on.
  const frame = useThemedStyle(fieldFrameStyle);
  const { t } = useAppTranslation();
  // `typed` follows each keystroke and feeds the input, while `data` follows the search text,
  // which is set after a pause. The list can lag behind the field for a moment.
  const { data, filters, typed, setTyped, filter, setFilter, isFiltered } = useFrequentlyAskedQuestions();
  const filterSheet = useSheet();

  function openFilter() {
    // The keyboard may still be up from the search and would take room from the sheet.
    Keyboard.dismiss();
    filterSheet.open();
  }

  // In the sheet a category's title is also its key, because `filter` holds a title. Two
  // categories with the same title could not be told apart.
  return (
    <ProfilePage {...IDs.list} style={styles.page}>
      <View style={styles.bar}>
        <SearchInput
          {...IDs.searchInput}
          aria-label={t('common.search')}
          placeholder={t('common.search')}
          // Android's keyboard without suggestions; the others take their usual one.
          keyboardType="visible-password"
          value={typed}
          setValue={setTyped}
          container={styles.fill}
        />
        <IconButton
          {...IDs.filterButton}
          aria-label={t('common.filter.button')}
          iconName="filter"
          size={24}
          hitSlop={0}
          tintColor={isFiltered ? 'accentText' : undefined}
          onPress={openFilter}
          style={[frame.box, styles.filterButton, isFiltered && frame.focused]}
        />
      </View>
      <FrequentlyAskedQuestionsAccordionMenu data={data} />
      <OptionSheet
        sheet={filterSheet}
        id={IDs.filterModal.testID}
        listIds={IDs.categoryList}
        title={t('common.filter.button')}
        snapPoints={['84%']}
        options={filters.map(title => ({ key: title, value: title, ids: IDs.category(title) }))}
        selectedKey={filter}
        onSelect={({ key }) => setFilter(key)}
      />
    </ProfilePage>
  );
}
