/*
 * Turns the server's device reply into the cards and the single failed-login time that the page
 * shows. The reply must be a success before anything is read from it; the devices then keep the
 * server's order.
 */
import type { DeviceInfoResponse } from '@/features/auth/secureSdkTypes';
import { device } from '@/platform/device/device';
import { listOf, requireSuccess, textOf } from '@/services/api/replyFields';
import { formatIsoToDateTime } from '@/services/format';

export interface ActiveDeviceViewModel {
  id: number;
  name: string;
  osInfo: string;
  activatedAt: string;
  /** The member's primary device. */
  isActive: boolean;
}

const mapItemToViewModel = (row: NonNullable<DeviceInfoResponse['cihazlar']>[number]): ActiveDeviceViewModel => ({
  id: row.id,
  name: textOf(row.isim),
  osInfo: `${device.os === 'iOS' ? 'iOS' : textOf(row.model)} ${textOf(row.versiyon)}`,
  activatedAt: formatIsoToDateTime(textOf(row.olusturulmaTarihi)) ?? '',
  isActive: row.birincilCihazMi === true,
});

/** A text that is no time neither wins nor loses. */
function getLatestFailedLogin([first, ...others]: string[]) {
  // With no entries there is nothing for the reduction to start from. Otherwise the first text
  // leads until a later time beats it; `Date.parse('dün')` is NaN, and every comparison with NaN
  // is false.
  if (first === undefined) return undefined;
  return formatIsoToDateTime(
    others.reduce((latest, time) => (Date.parse(time) > Date.parse(latest) ? time : latest), first),
  );
}

export function readActiveDevices(reply: DeviceInfoResponse) {
  requireSuccess(reply, 'hataKodu');
  // Missing times are filtered out before the search, because an empty text in first place could
  // never be beaten.
  const failedLogins = listOf(reply.basarisizLoginGecmisi).map(({ loginTarihi }) => textOf(loginTarihi));
  return {
    devices: listOf(reply.cihazlar).map(mapItemToViewModel),
    lastFailedLogin: getLatestFailedLogin(failedLogins.filter(Boolean)),
  };
}
