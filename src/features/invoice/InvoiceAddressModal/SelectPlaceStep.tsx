/*
 * Lists places under a search box and reports the one that is pressed. The caller does the reading
 * and passes its state in: `ReadState` gets it as it is, and the list appears once there is a
 * value. The search text lives in this component, so it lasts only as long as the step stays
 * mounted. Cities and districts differ only in title and element ids.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { SheetList } from '@/components/BottomSheet/SheetList';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { ListItem } from '@/components/ListItem/ListItem';
import { ReadState } from '@/components/ReadState/ReadState';
import type { Read } from '@/components/screenHooks/useRead';
import { SearchInput } from '@/components/SearchInput/SearchInput';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { lowerCase } from '@/services/format/typedText';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { Place } from '../invoiceService';
import { invoiceAddressModalStyle } from './invoiceAddressModalStyle';

interface SelectPlaceStepProps {
  kind: 'city' | 'district';
  places: Read<Place[]>;
  onSelect: (place: Place) => void;
}

/** The cities, or the districts of one, under a search box. */
export function SelectPlaceStep({ kind, places, onSelect }: SelectPlaceStepProps) {
  const styles = useThemedStyle(invoiceAddressModalStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  const [search, setSearch] = useState('');
  const stem = kind === 'city' ? 'selectCityStep' : 'selectDistrictStep';
  // Undefined until the places are there. Names are compared, not codes, both in lower case and
  // the search without outer blanks: " ank " finds "Ankara". An empty search keeps every row,
  // since each string includes "".
  const rows = places.value?.filter(({ value }) => lowerCase(value).includes(lowerCase(search.trim())));

  // An empty array is truthy, so a search without a match still draws the list, which then shows
  // its "no result" text. Only undefined leaves the list out.
  return (
    <View style={styles.step}>
      <Text {...ElementIDs.text(screen, `${stem}_titleText`)} font="SpaceGroteskSemiBold" variant="lg">
        {kind === 'city' ? t('package.chooseprovince') : t('package.choosedistrict')}
      </Text>
      <SearchInput
        value={search}
        setValue={setSearch}
        placeholder={t('common.search')}
        aria-label={t('common.search')}
      />
      <ReadState read={places} compact />
      {rows && (
        <SheetList
          data={rows}
          keyExtractor={place => place.key}
          contentContainerStyle={styles.rows}
          ListEmptyComponent={
            <Text role="status" font="DMSansMedium" color="body500" align="center" style={styles.noResult}>
              {t('common.noresultfound.error')}
            </Text>
          }
          renderItem={({ item, index }) => (
            <ListItem
              {...ElementIDs.container(screen, `${stem}_listItem_${item.key}`)}
              item={item}
              index={index}
              rightElementType="arrow"
              onSelect={() => onSelect(item)}
            />
          )}
        />
      )}
    </View>
  );
}
