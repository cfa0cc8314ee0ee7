/*
 * Offers category titles in a bottom sheet, marks the selected one, and closes as soon as one is
 * chosen. It keeps no state: the sheet's control, the selection and its setter come from the
 * caller.
 */
import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { SheetList } from '@/components/BottomSheet/SheetList';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { ListItem } from '@/components/ListItem/ListItem';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { FrequentlyAskedQuestionsIds as IDs } from './FrequentlyAskedQuestionsIds';
import { frequentlyAskedQuestionsStyle } from './frequentlyAskedQuestionsStyle';

interface FilterProps {
  sheet: SheetControl;
  /**
   * Each title must occur once, as it is also the key of its row and part of its identifier.
   */
  titles: string[];
  /**
   * Is compared by its exact text, so a value that is not among the titles leaves no row marked.
   */
  selected: string;
  setSelected: (title: string) => void;
}

export function FrequentlyAskedQuestionsFilter({ sheet, titles, selected, setSelected }: FilterProps) {
  const styles = useThemedStyle(frequentlyAskedQuestionsStyle);
  const { t } = useAppTranslation();

  // Also closes the sheet when the title was selected before, so a press on a row has an effect in
  // either case.
  function choose(title: string) {
    setSelected(title);
    sheet.close();
  }

  // The radio group role tells assistive technology that choosing one row gives up the other.
  return (
    <CommonBottomSheetModal {...IDs.filterModal} sheet={sheet} snapPoints={['84%']} isFlex isPadding={false}>
      <View {...IDs.categoryList} style={styles.sheet}>
        <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" align="center">
          {t('common.filter.button')}
        </Text>
        <SheetList
          role="radiogroup"
          data={titles}
          keyExtractor={title => title}
          renderItem={({ item: title, index }) => (
            <ListItem
              {...IDs.category(title)}
              item={{ key: title, value: title }}
              index={index}
              selected={title === selected}
              onSelect={() => choose(title)}
            />
          )}
        />
      </View>
    </CommonBottomSheetModal>
  );
}
