/*
 * Shows the settings menu, with its options built anew on each render.
 */
import { ProfileMenu } from '../parts/ProfileMenu';
import { getSettingsOptions } from '../subMenuOptions';

export function Settings() {
  return <ProfileMenu options={getSettingsOptions()} />;
}
