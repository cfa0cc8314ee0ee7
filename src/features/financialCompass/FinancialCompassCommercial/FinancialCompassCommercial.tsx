/*
 * Lays out the limits page as one scrolling list, with the totals and the sort control as its
 * header and the tabs fixed above it. The hook picks the report, the view and the order of the
 * cards, and this component hands its results on to the parts. Tab presses and sort choices go
 * back to the hook, whose new state redraws the list. Tabs appear only when the report has groups,
 * and cards lead to a detail page only in the institution view.
 */
import { View, StyleSheet } from 'react-native';

import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import { List } from '@/components/List/List';
import { ReadState } from '@/components/ReadState/ReadState';
import { SortSelector } from '@/components/SortSelector/SortSelector';
import { Tab } from '@/components/Tab/Tab';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TabType } from '@/features/reports/commercial/TabType';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { compassStyle } from '../parts/compassStyle';
import { CardInfoCommercial } from './CardInfoCommercial';
import { GROUP_SORT_OPTIONS, INSTITUTION_SORT_OPTIONS } from './commercialInstitutions';
import { CommercialTotals } from './CommercialTotals';
import { useFinancialCompassCommercial } from './useFinancialCompassCommercial';

/**
 * The tab control works with positions in this list and the hook with keys, so the order here
 * decides which view a tab opens.
 */
const VIEWS = [
  { key: TabType.INSTITUTION, testKey: 'institution_tab', title: 'Kurum' },
  { key: TabType.GROUP, testKey: 'group_tab', title: 'Grup' },
];

/** A company's limits, institution by institution or group by group. */
export function FinancialCompassCommercial({ route }: ScreenProps<'FinancialCompassCommercial'>) {
  const styles = useThemedStyle(compassStyle);
  const { tabs, underTabs, header } = useThemedStyle(financialCompassCommercialStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  const limits = useFinancialCompassCommercial(route.params);
  const { view, summary, sortedInstitutions } = limits;
  const isGroupView = view === TabType.GROUP;

  // While the report is missing, its read state takes the place of the sort control, but the
  // totals stay and show dashes. A report that has come without a risk part still gets the sort
  // control, with the idle text instead of a count, since "0" would claim that there are no
  // institutions.
  const listHeader = (
    <View style={styles.column}>
      <CommercialTotals view={view} summary={summary} />
      {limits.missing ? (
        <ReadState read={limits.missing} compact />
      ) : (
        <SortSelector
          options={isGroupView ? GROUP_SORT_OPTIONS : INSTITUTION_SORT_OPTIONS}
          selectedOption={limits.sortChoice}
          onSelect={limits.setSortChoice}
          showSelectedLabel
          showClearButton
          showInfoRow
          infoIcon={<Icon name="infoRound" size={24} />}
          infoText={summary ? `${sortedInstitutions.length} finansal kurum gösteriliyor` : t('read.idle')}
        />
      )}
    </View>
  );

  // The `key` on the list makes a new list for each view, so nothing such as the scroll position
  // carries over from one to the other. Card ids can repeat, so the index is added to keep the
  // item keys apart: two rows of bank 902 become `902-0` and `902-2`. `underTabs` follows the page
  // style in the array so that its smaller top padding wins.
  return (
    <>
      {limits.hasGroups && (
        <View style={tabs}>
          <Tab
            tabs={VIEWS}
            activeTab={VIEWS.findIndex(({ key }) => key === view)}
            onChangeTab={index => limits.chooseView(VIEWS[index]?.key ?? view)}
            uniqueId={screen}
          />
        </View>
      )}
      <List
        key={view}
        data={sortedInstitutions}
        keyExtractor={({ id }, index) => `${id}-${index}`}
        initialNumToRender={10}
        windowSize={10}
        contentContainerStyle={[styles.page, limits.hasGroups && underTabs]}
        ListHeaderComponent={listHeader}
        ListHeaderComponentStyle={header}
        renderItem={({ item, index }) => (
          <CardInfoCommercial
            institution={item}
            elementKey={index}
            lastUpdated={limits.reportDate}
            isAnonymousLogo={limits.isThirdPerson}
            navigationEnabled={!isGroupView}
          />
        )}
      />
    </>
  );
}

const financialCompassCommercialStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    // What scrolls away stops short of the tabs.
    tabs: { paddingHorizontal: spacing(24), paddingTop: spacing(16), paddingBottom: spacing(8), zIndex: 1 },
    underTabs: { paddingTop: spacing(8) },
    // The sort control's tooltip hangs over the first card.
    header: { zIndex: 1 },
  });
