import { useRead, type Read } from '@/components/screenHooks/useRead';
import { invoiceService, readCities, readInvoiceAddress } from '@/features/invoice/invoiceService';

import { useUserActivate } from '../useUserActivate';
import { useUserProfile } from '../useUserProfile';

/** What the form begins with. An empty form in the place of an unread address would invite saving over it. */
export function useInvoicePreferences() {
  const profile = useUserProfile();
  const verification = useUserActivate();
  const address = useRead(invoiceService.endpoints.getInvoicePreferences, undefined, readInvoiceAddress);
  const cities = useRead(invoiceService.endpoints.getCityList, undefined, readCities);

  // A profile that cannot be read again takes away no half-filled form.
  if (profile.lastValue && address.value && cities.value) {
    return { opening: { profile, verification, saved: address.value, cities: cities.value } };
  }

  const waiting = [profile, address, cities].filter(({ kind }) => kind !== 'ready');
  const failed = [...waiting, verification].filter(({ kind }) => kind !== 'ready' && kind !== 'loading');
  const shown = waiting.find(({ kind }) => kind !== 'loading') ?? waiting[0] ?? profile;
  const unread: Read<unknown> = { ...shown, reload: () => failed.forEach(read => read.reload()) };
  return { unread };
}

export type InvoiceOpening = NonNullable<ReturnType<typeof useInvoicePreferences>['opening']>;
