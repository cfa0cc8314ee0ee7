/*
 * Shows the security menu with options worked out once, on the first render, so a later change of
 * sdkEnabled does not alter the open page.
 */
import { useState } from 'react';

import { useAppStore } from '@/store/hooks';

import { ProfileMenu } from '../parts/ProfileMenu';
import { getSecurityOptions } from '../subMenuOptions';

export function Security() {
  const store = useAppStore();
  const [options] = useState(() => getSecurityOptions(store.getState().secureSdk.sdkEnabled));
  return <ProfileMenu options={options} />;
}
