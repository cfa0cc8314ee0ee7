/*
 * Shows a profile menu built from the personal info options.
 */
import { ProfileMenu } from '../parts/ProfileMenu';
import { getPersonalInfoOptions } from '../subMenuOptions';

export function PersonalInfo() {
  return <ProfileMenu options={getPersonalInfoOptions()} />;
}
