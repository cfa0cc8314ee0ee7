/*
 * Shows the about-the-app options as a profile menu with fixed-height rows.
 */
import { ProfileMenu } from '../parts/ProfileMenu';
import { getAboutAppOptions } from '../subMenuOptions';

export function AboutApp() {
  return <ProfileMenu options={getAboutAppOptions()} rowHeight={65} />;
}
