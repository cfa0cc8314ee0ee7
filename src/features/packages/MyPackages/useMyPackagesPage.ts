import { useState } from 'react';

import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { PACKAGE_TAB_INDEX } from '../packageTabs';
import type { PackageAudience } from '../packageTypes';
import { useMyPackages } from '../useMyPackages';

const AUDIENCES: Record<LoginType, PackageAudience> = { individual: 'T', commercial: 'Y' };

export function useMyPackagesPage(firstTab = PACKAGE_TAB_INDEX.individual) {
  const read = useMyPackages('focus');
  const hasTabs = useAppSelector(({ auth }) => auth.memberType === LoginType.Individual);
  const [chosenTab, chooseTab] = useState(firstTab);
  const kind = hasTabs && chosenTab === PACKAGE_TAB_INDEX.individual ? LoginType.Individual : LoginType.Commercial;

  /** Nothing until the server has answered. A later failure leaves the last answer. */
  const packagesOf = (wanted: LoginType) => read.lastValue?.filter(({ userType }) => userType === AUDIENCES[wanted]);

  return { read, hasTabs, kind, chooseTab, packagesOf };
}
