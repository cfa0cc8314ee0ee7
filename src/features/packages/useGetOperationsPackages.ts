import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useErrorHandle } from '@/components/screenHooks/useErrorHandle';
import { isApiError } from '@/services/api/apiError';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { clearOperationPackagesErrorMessage, setMyPackages, setOperationPackagesError } from './ownedPackagesSection';
import { useLazyGetMyPackagesQuery, useLazyGetPackageInfoQuery } from './packagesService';
import type { MyPackagesResponse } from './packageTypes';

type Outcome<Reply> = { data?: Reply; error?: unknown };

const LOAD_FAILED = 'Paketler alınırken bir hata oluştu.';

/** Loads the member's packages whenever the hosting screen gains the focus, and the catalogue for one who has none. */
export function useGetOperationsPackages() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const loginType = useAppSelector(state => state.auth.memberType);
  const isPackagesExist = useAppSelector(state => state.ownedPackages.isPackagesExist);
  const [getMyPackages, { isLoading: myPackagesIsLoading }] = useLazyGetMyPackagesQuery();
  const [getPackageInfo] = useLazyGetPackageInfoQuery();
  const [isPackagesUnauthorized, setPackagesUnauthorized] = useState(false);
  const handleError = useErrorHandle({ setDispatch: setOperationPackagesError });

  const onMyPackages = useEffectEvent(({ data, error }: Outcome<MyPackagesResponse>) => {
    if (!error) dispatch(setMyPackages({ packages: data?.packages, loginType }));
    else if (isApiError(error) && error.status === ERROR_CODES.UNAUTHORIZED_USER_STATUS) setPackagesUnauthorized(true);
    else handleError(error, LOAD_FAILED);
  });

  const onCatalogue = useEffectEvent(({ error }: Outcome<unknown>) => {
    if (error && isAuthenticated && !isPackagesUnauthorized) handleError(error, LOAD_FAILED);
  });

  useEffect(() => {
    if (isFocused && isAuthenticated) void getMyPackages().then(outcome => onMyPackages(outcome));
  }, [getMyPackages, isFocused, isAuthenticated, isPackagesExist]);

  useEffect(() => {
    if (isFocused && isPackagesExist === false) void getPackageInfo().then(outcome => onCatalogue(outcome));
  }, [getPackageInfo, isFocused, isPackagesExist]);

  useEffect(() => {
    if (!isFocused) dispatch(clearOperationPackagesErrorMessage());
  }, [dispatch, isFocused]);

  return { myPackagesIsLoading, isPackagesUnauthorized };
}
