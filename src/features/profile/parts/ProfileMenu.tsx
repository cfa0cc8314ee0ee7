/*
 * Lists menu options as cards on a profile page and sends a press to `onSelect`, or to
 * `openOption` when none is given. Each option passed in gets a row, whatever its `hide` says.
 */
import type { ReactNode } from 'react';

import { useResponsive } from '@/components/theme/useResponsive';
import { navigate } from '@/navigation/navigationService';

import type { ProfileMenuOption } from '../profileMenuOption';
import { ProfilePage } from './ProfilePage';
import { ProfileRowCard } from './ProfileRowCard';

interface ProfileMenuProps<Option> {
  testID?: string;
  options: Option[];
  onSelect?: (option: Option) => void;
  rowHeight?: number;
  /** Stands under the rows. */
  children?: ReactNode;
}

/**
 * `exit` is no screen, so a press on it does nothing here; a menu with that row needs its own
 * `onSelect`.
 */
export function openOption({ action }: ProfileMenuOption) {
  if (action !== 'exit') navigate(action);
}

/** A menu below the profile tab. */
export function ProfileMenu<Option extends ProfileMenuOption>(props: ProfileMenuProps<Option>) {
  const { options, onSelect = openOption, rowHeight, children, testID } = props;
  const { spacing, responsiveHeight } = useResponsive();
  // Without a `rowHeight`, or with 0, the card keeps its own minimum height.
  const style = rowHeight ? { minHeight: responsiveHeight(rowHeight) } : undefined;

  return (
    <ProfilePage testID={testID} style={{ gap: spacing(8) }}>
      {options.map(option => (
        <ProfileRowCard key={option.testID} {...option} variant="sub" style={style} onPress={() => onSelect(option)} />
      ))}
      {children}
    </ProfilePage>
  );
}
