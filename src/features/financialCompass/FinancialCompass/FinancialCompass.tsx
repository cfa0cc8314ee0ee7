/*
 * Lays out a strip of tabs over one panel and picks the panel's content from the state of the
 * matching read. The hook supplies the tabs, the selected index and the data. The index belongs to
 * this screen's state, so the strip and the panel stay in step through `setActiveTab`. A tab with
 * a product kind waits for its own read, while the tab without one goes to the commercial limits.
 */
import { View } from 'react-native';

import { ReadState } from '@/components/ReadState/ReadState';
import { ScrollableTabs } from '@/components/ScrollableTabs/ScrollableTabs';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';

import { CompassPlaceholder } from '../parts/CompassPlaceholder';
import { compassStyle } from '../parts/compassStyle';
import type { ProductKind } from '../products';
import { CommercialTab } from './CommercialTab';
import { financialCompassStyle } from './financialCompassStyle';
import { ProductSection } from './ProductSection';
import { useFinancialCompassScreen } from './useFinancialCompassScreen';

/** Everything that the banks report about the member, or about the subject of a risk report, tab by tab. */
export function FinancialCompass({ route }: ScreenProps<'FinancialCompass'>) {
  const { page } = useThemedStyle(compassStyle);
  const styles = useThemedStyle(financialCompassStyle);
  const { spacing, responsiveHeight } = useResponsive();
  const { tabs, activeTab, setActiveTab, compass, limits, isThirdPerson } = useFinancialCompassScreen(route.params);
  const referenceNo = route.params?.referenceNo;
  // An index outside the list gives undefined, and the panel then stays empty.
  const tab = tabs[activeTab];

  function content(kind: ProductKind | undefined) {
    if (!kind) return <CommercialTab referenceNo={referenceNo} limits={limits} isThirdPerson={isThirdPerson} />;
    const read = compass[kind];
    // Past this line `read.value` is the product group; another state goes to ReadState, with
    // three placeholder cards.
    if (read.kind !== 'ready') return <ReadState read={read} placeholder={<CompassPlaceholder cards={3} />} />;
    return (
      <ProductSection
        kind={kind}
        referenceNo={referenceNo}
        group={read.value}
        alert={compass.alert}
        isThirdPerson={isThirdPerson}
      />
    );
  }

  // Keying the panel by `activeTab` remounts it on a change of tab, so no local state carries
  // over.
  return (
    <View style={styles.screen}>
      <ScrollableTabs
        data={tabs}
        activeTab={activeTab}
        onChange={setActiveTab}
        height={responsiveHeight(44)}
        paddingLeft={spacing(24)}
      />
      <View key={activeTab} role="tabpanel" style={[page, styles.panel]}>
        {tab && content(tab.kind)}
      </View>
    </View>
  );
}
