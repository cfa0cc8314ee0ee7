/*
 * Shows the commercial information menu, whose options are fetched anew from
 * `getCommercialInfoOptions` on each render.
 */
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { ScreenNames } from '@/navigation/screenNames';

import { ProfileMenu } from '../parts/ProfileMenu';
import { getCommercialInfoOptions } from '../subMenuOptions';

export function CommercialInfo() {
  return (
    <ScreenWrapper screenName={ScreenNames.CommercialInfo}>
      <ProfileMenu options={getCommercialInfoOptions()} />
    </ScreenWrapper>
  );
}
