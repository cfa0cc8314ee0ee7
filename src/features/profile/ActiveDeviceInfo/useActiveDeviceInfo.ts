/*
 * Reads the member's devices together with the failed logins, and skips the request while nobody
 * is logged in. The request is a constant, so each render passes the same object.
 */
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { secureSdkService } from '@/features/auth/secureSdkService';
import { useAppSelector } from '@/store/hooks';

import { readActiveDevices } from './activeDevices';

const REQUEST = { basarisizLoginGecmisiGetirilsinMi: true, islemKodu: TRANSACTIONTYPES.MY_ACCOUNT };

export function useActiveDeviceInfo() {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  return useRead(secureSdkService.endpoints.getUserDeviceInfo, isAuthenticated ? REQUEST : SKIP, readActiveDevices);
}
