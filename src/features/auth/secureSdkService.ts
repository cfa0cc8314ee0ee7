import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { onReply, post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import { TRANSACTIONTYPES } from './constants';
import { setSdkData } from './secureSdkSection';
import type {
  ActivationStatusRequest,
  ActivationStatusResponse,
  ActivationTokenRequest,
  ActivationTokenResponse,
  DeleteAllDevicesRequest,
  DeviceInfoRequest,
  DeviceInfoResponse,
  LoginStatusRequest,
  LoginStatusResponse,
} from './secureSdkTypes';

const { SecureSdkAuth, Metadata } = Endpoints;

/** The server expects the field, but is never told the device's real address. */
export const PLACEHOLDER_CLIENT_IP = '172.99.999.00';

export const secureSdkService = apiService.injectEndpoints({
  endpoints: build => ({
    createActivationToken: build.mutation<ActivationTokenResponse, ActivationTokenRequest>({
      query: post(SecureSdkAuth.CreateActivationToken),
      onQueryStarted: onReply(({ aktivasyonKodu }, { dispatch }) => {
        if (aktivasyonKodu) dispatch(setSdkData({ secureToken: aktivasyonKodu }));
      }),
    }),
    checkActivationStatus: build.mutation<ActivationStatusResponse, ActivationStatusRequest>({
      query: post(SecureSdkAuth.CheckActivationStatus),
    }),
    deleteAllDevices: build.mutation<ApiResponseEnvelope, DeleteAllDevicesRequest>({
      query: post(SecureSdkAuth.DeleteAllDevices, {
        islemKodu: TRANSACTIONTYPES.PAROLAMI_UNUTTUM,
        clientIp: '0.0.0.0',
      }),
    }),
    checkLoginStatus: build.mutation<LoginStatusResponse, LoginStatusRequest>({
      query: post(SecureSdkAuth.CheckLoginStatus, {
        islemKodu: TRANSACTIONTYPES.NEW_LOGIN,
        tokenGelsinMi: true,
        clientIp: PLACEHOLDER_CLIENT_IP,
      }),
    }),
    getUserDeviceInfo: build.mutation<DeviceInfoResponse, DeviceInfoRequest>({
      query: post(SecureSdkAuth.GetUserDeviceInfo),
    }),
    /** Turns the layer on when the server says so, and never off. */
    getSecureSdkFlag: build.mutation<{ sealActive?: boolean }, void>({
      query: post(Metadata.All, { neededMetadataList: [{ key: 'SEAL_ACTIVE' }] }),
      onQueryStarted: onReply(({ sealActive }, { dispatch }) => {
        if (sealActive) dispatch(setSdkData({ sdkEnabled: true }));
      }),
    }),
  }),
});
