import type { ComponentProps } from 'react';

import { ReadState } from '@/components/ReadState/ReadState';

import { ProfilePage } from './ProfilePage';

/** Stands for a page whose data has not come. */
export function UnreadPage(props: ComponentProps<typeof ReadState>) {
  return (
    <ProfilePage>
      <ReadState {...props} />
    </ProfilePage>
  );
}
