/*
 * Shows a profile menu built from the invoice settings options.
 */
import { ProfileMenu } from '../parts/ProfileMenu';
import { getInvoiceSettingsOptions } from '../subMenuOptions';

export function InvoiceSettings() {
  return <ProfileMenu options={getInvoiceSettingsOptions()} />;
}
