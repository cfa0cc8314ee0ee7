/*
 * Holds the chosen tab and turns it, with the member type, into the kind of package on show.
 */
import { useState } from 'react';

import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { isOfKind } from '../ownedPackagesSection';
import { PACKAGE_TAB_INDEX } from '../packageTabs';
import { useMyPackages } from '../useMyPackages';

export function useMyPackagesPage(firstTab = PACKAGE_TAB_INDEX.individual) {
  const read = useMyPackages('focus');
  const hasTabs = useAppSelector(({ auth }) => auth.memberType === LoginType.Individual);
  // firstTab only seeds the state; a different value on a later render does not move the tab.
  const [chosenTab, chooseTab] = useState(firstTab);
  // Without tabs the kind is commercial even if tab 0 was asked for.
  const kind = hasTabs && chosenTab === PACKAGE_TAB_INDEX.individual ? LoginType.Individual : LoginType.Commercial;

  /** Nothing until the server has answered. A later failure leaves the last answer. */
  const packagesOf = (wanted: LoginType) => read.lastValue?.filter(isOfKind(wanted));

  return { read, hasTabs, kind, chooseTab, packagesOf };
}
