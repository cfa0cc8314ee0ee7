/*
 * Shows the menu for help and contact together with the social accounts. Choosing an option opens
 * it in the menu's shared way, except for the call centre.
 */
import { confirmCallCenterCall } from '@/features/auth/confirmCallCenterCall';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { openOption, ProfileMenu } from '../parts/ProfileMenu';
import type { ProfileMenuOption } from '../profileMenuOption';
import { getHelpContactUsOptions } from '../subMenuOptions';
import { FollowUs } from './FollowUs';

/**
 * The role `cell` marks the option that leads to the call centre's confirmation.
 */
const select = (option: ProfileMenuOption) => (option.role === 'cell' ? confirmCallCenterCall() : openOption(option));

export function HelpContactUs() {
  const { c } = useAppTranslation();

  return (
    <ProfileMenu options={getHelpContactUsOptions(c)} onSelect={select} rowHeight={65}>
      <FollowUs componentTitle="Bizi Takip Edin!" />
    </ProfileMenu>
  );
}
