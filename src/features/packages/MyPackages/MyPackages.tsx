/*
 * Shows the member's packages under up to two tabs, with an operations sheet for the card that was
 * pressed. useMyPackagesPage supplies the read, the kind on show and a filter by kind; the list,
 * the counts in the tab titles and the empty state all derive from these. A single
 * PackageTransactions sheet serves every card and receives the package as its subject when opened.
 */
import { View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { DataEmptyMessage } from '@/components/DataEmptyMessage/DataEmptyMessage';
import { List } from '@/components/List/List';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ReadState } from '@/components/ReadState/ReadState';
import { Tab } from '@/components/Tab/Tab';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PACKAGE_TAB_INDEX, PACKAGE_TABS } from '../packageTabs';
import { MY_PACKAGES_FAILED } from '../packageTexts';
import type { MyPackage } from '../packageTypes';
import { MyPackagesIDs as IDs } from './MyPackagesIDs';
import { MyPackagesItem } from './MyPackagesItem';
import { myPackagesStyle } from './myPackagesStyle';
import { PackageTransactions } from './PackageTransactions';
import { useMyPackagesPage } from './useMyPackagesPage';

/**
 * Looked up by the same kind that indexes PACKAGE_TAB_INDEX, so each kind needs an entry with all
 * three texts.
 */
const TEXT_KEYS = {
  individual: {
    tab: 'mypackages.indiviual.tab',
    empty: 'mypackages.explanation.1',
    browse: 'mypackages.reviewindividualpackages.button',
  },
  commercial: {
    tab: 'mypackages.commercial.tab',
    empty: 'mypackages.explanation.2',
    browse: 'mypackages.reviewcommercialpackages.button',
  },
};

/** The member's own packages, and what is left of each. */
export function MyPackages({ route }: ScreenProps<'MyPackages'>) {
  const styles = useThemedStyle(myPackagesStyle);
  const { t } = useAppTranslation();
  const { read, hasTabs, kind, chooseTab, packagesOf } = useMyPackagesPage(route.params?.tabIndex);
  const operations = useSheet<MyPackage>();
  const packages = packagesOf(kind);
  const tabIndex = PACKAGE_TAB_INDEX[kind];
  // An empty list means "owns nothing" only once the read is ready. While loading or after a
  // failure, packages may be undefined or stale, and neither the empty text nor the browse button
  // should show.
  const isEmpty = read.kind === 'ready' && packages?.length === 0;

  const tabs = PACKAGE_TABS.map(tab => {
    // Undefined means the server has not answered, so the title stays without a number; an
    // answered empty half shows (0).
    const count = packagesOf(tab.key)?.length;
    return { ...tab, title: t(TEXT_KEYS[tab.key].tab) + (count === undefined ? '' : ` (${count})`) };
  });

  // The list is keyed by kind, so changing tabs mounts a fresh one instead of keeping the scroll
  // position of the other half. Item keys add the index, which keeps them distinct if a package id
  // occurs twice. ReadState sits in the header rather than replacing the list, so packages from an
  // earlier answer stay visible beneath a failure, then in its compact form.
  return (
    <>
      <View style={styles.page}>
        {hasTabs && <Tab {...IDs.tab(kind)} tabs={tabs} activeTab={tabIndex} onChangeTab={chooseTab} />}
        <List
          {...IDs.list}
          key={kind}
          data={packages}
          keyExtractor={({ id }, index) => `my-package-${id}-${index}`}
          renderItem={({ item }) => <MyPackagesItem item={item} onOperations={() => operations.open(item)} />}
          ListHeaderComponent={
            read.kind === 'ready' ? null : (
              <ReadState read={read} texts={{ failed: MY_PACKAGES_FAILED }} compact={Boolean(packages?.length)} />
            )
          }
          ListEmptyComponent={isEmpty ? <DataEmptyMessage id={IDs.empty} text={t(TEXT_KEYS[kind].empty)} /> : null}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      </View>
      {isEmpty && (
        <PageFooter>
          <Button
            {...IDs.button}
            title={t(TEXT_KEYS[kind].browse)}
            onPress={() => navigate(ScreenNames.Packages, { tabIndex })}
          />
        </PageFooter>
      )}
      <PackageTransactions sheet={operations} />
    </>
  );
}
