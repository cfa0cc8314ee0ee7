import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { PinRequestType } from '@/platform/sealMfa/sealTypes';
import type { LoginType } from '@/store/authSection';

/** The member bound to this device; no `ownerId` means no binding. */
export interface DeviceOwner {
  /** The member number in decimal digits. */
  ownerId: string | null;
  displayName: string | null;
  ownerType?: LoginType;
  tckn: string | null;
  vkn: string | null;
  orgName: string | null;
  /** A JPEG in Base64. */
  profilePicture?: string;
}

/** The pushed transaction that waits for the member's answer. */
export interface ConfirmationData {
  awaitingConfirmation: boolean;
  /** Milliseconds left when it was announced. */
  expirationDuration: number;
  referenceCode: string | null;
  message?: string;
}

export interface SecureSdkState {
  deviceOwner: DeviceOwner;
  /** "PIN_EXPIRED" while a login goes on as a password renewal. */
  pinRequestType: PinRequestType | null;
  /** The last activation code. */
  secureToken: string;
  /** The server's switch for the multi-factor layer. */
  sdkEnabled: boolean;
  confirmationData: ConfirmationData;
  /** The member's answer to it is on its way. */
  isAnswering: boolean;
  /** What the member answered to the last device-integrity alert. */
  buttonAction?: string;
}

const initialState: SecureSdkState = {
  deviceOwner: { ownerId: null, displayName: null, tckn: null, vkn: null, orgName: null, profilePicture: '' },
  pinRequestType: null,
  secureToken: '',
  sdkEnabled: false,
  confirmationData: { awaitingConfirmation: false, expirationDuration: 100_000, referenceCode: null },
  isAnswering: false,
};

const section = createSlice({
  name: 'secureSdk',
  initialState,
  reducers: {
    setSdkData(state, { payload }: PayloadAction<Partial<SecureSdkState>>) {
      Object.assign(state, payload);
    },
    setOwnerData(state, { payload }: PayloadAction<Partial<DeviceOwner>>) {
      Object.assign(state.deviceOwner, payload);
    },
    deleteOwnerData(state, { payload: field }: PayloadAction<keyof DeviceOwner | undefined>) {
      if (field) Object.assign(state.deviceOwner, { [field]: null });
      else state.deviceOwner = initialState.deviceOwner;
    },
    setConfirmationData(state, { payload }: PayloadAction<Partial<ConfirmationData>>) {
      Object.assign(state.confirmationData, payload);
    },
    deleteConfirmationData(state, { payload: field }: PayloadAction<keyof ConfirmationData | undefined>) {
      if (field) Object.assign(state.confirmationData, { [field]: initialState.confirmationData[field] });
      else state.confirmationData = initialState.confirmationData;
    },
    cleanSdkData: () => initialState,
  },
});

/** A pushed transaction is shown, and waits for the member alone. */
export const selectIsAsking = ({ secureSdk }: { secureSdk: SecureSdkState }) =>
  secureSdk.confirmationData.awaitingConfirmation && !secureSdk.isAnswering;

export const secureSdkReducer = section.reducer;
export const { setSdkData, setOwnerData, deleteOwnerData, setConfirmationData, deleteConfirmationData, cleanSdkData } =
  section.actions;
