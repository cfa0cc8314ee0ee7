import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { LoginResponse } from '@/features/auth/authTypes';
import type { TimeoutReason } from '@/services/session/sessionTimeoutService';

import { fieldSetter } from './fieldSetter';

export const LoginType = { Individual: 'individual', Commercial: 'commercial' } as const;
export type LoginType = (typeof LoginType)[keyof typeof LoginType];

interface AccountInfo {
  passwordExpired: boolean;
  nameSurname: string;
  tckn?: string;
  vkn?: string;
  orgName?: string;
}

interface GsmData {
  isGsmVerified: boolean;
  currentPhoneNumber: string;
}

export interface AuthState {
  token: string | null;
  isAuthenticated: boolean;
  memberType?: LoginType;
  roleId: number | null;
  accountInfo: AccountInfo;
  loginResponse: LoginResponse | null;
  /** Base64. */
  profilePhoto?: string;
  captchaBusinessLogicIsActive: boolean;
  /** How the slider puzzle has closed, until the login form below it takes note. Needless counts as passed. */
  puzzleEnding?: 'passed' | { failure: string };
  gsmData: GsmData;
  otpMaskedCellPhone: string | null;
  /** The SMS code of a password recovery was accepted, so a new password may be chosen. */
  isRecoveryOtpAccepted: boolean;
  maskedCellPhone?: string;
  cardPhone: string;
  bankServiceInputId: number;
  loadingCounter: number;
  isLoading: boolean;
}

const initialState: AuthState = {
  token: null,
  isAuthenticated: false,
  roleId: null,
  accountInfo: { passwordExpired: false, nameSurname: '' },
  loginResponse: null,
  captchaBusinessLogicIsActive: false,
  gsmData: { isGsmVerified: false, currentPhoneNumber: '' },
  otpMaskedCellPhone: null,
  isRecoveryOtpAccepted: false,
  maskedCellPhone: '',
  cardPhone: '',
  bankServiceInputId: 0,
  loadingCounter: 0,
  isLoading: false,
};

export type SessionLanding = { screen: 'Dashboard' } | { screen: 'Login'; initialTab: number };
export type ForceLogoutReason = '401' | '403' | 'update' | TimeoutReason;

/**
 * The end of a session, whichever way it comes: the member's data leaves the store, the request cache and the
 * storage, and the screens start anew at `landing`. It does not tell the server; `logOut` and `forceLogout` do.
 */
export const logout = createAction('auth/logout', (landing: SessionLanding = { screen: 'Dashboard' }) => ({
  payload: landing,
}));

export const forceLogout = createAction<ForceLogoutReason>('auth/forceLogout');

/** Somebody who had proved themselves without a login has gone: their token and their proofs go too. */
export const forgetVisitor = createAction('auth/forgetVisitor');

const setting = fieldSetter<AuthState>();

const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setToken: setting<'token', string>('token'),
    setAuthenticated: setting('isAuthenticated'),
    setMemberType: setting('memberType'),
    setRoleId: setting('roleId'),
    setLoginResponse: setting('loginResponse'),
    setProfilePhoto: setting('profilePhoto'),
    setCaptchaBusinessLogicFlag: setting('captchaBusinessLogicIsActive'),
    setPuzzleEnding: setting('puzzleEnding'),
    setOtpMaskedCellPhone: setting('otpMaskedCellPhone'),
    setRecoveryOtpAccepted: setting('isRecoveryOtpAccepted'),
    setMaskedCellPhone: setting('maskedCellPhone'),
    setCardPhone: setting('cardPhone'),
    setBankServiceInputId: setting('bankServiceInputId'),
    clearMemberType(state) {
      state.memberType = undefined;
    },
    setAccountInfo(state, { payload }: PayloadAction<Partial<AccountInfo>>) {
      Object.assign(state.accountInfo, payload);
    },
    setGsmData({ gsmData }, { payload }: PayloadAction<Partial<GsmData>>) {
      gsmData.isGsmVerified = payload.isGsmVerified ?? gsmData.isGsmVerified;
      gsmData.currentPhoneNumber = payload.currentPhoneNumber ?? gsmData.currentPhoneNumber;
    },
    setLoading(state, { payload }: PayloadAction<boolean>) {
      state.loadingCounter = Math.max(0, state.loadingCounter + (payload ? 1 : -1));
      state.isLoading = state.loadingCounter > 0;
    },
  },
  extraReducers: builder =>
    builder
      .addCase(logout, ({ loadingCounter, isLoading }) => ({ ...initialState, loadingCounter, isLoading }))
      .addCase(forgetVisitor, state => {
        const { token, gsmData, maskedCellPhone, bankServiceInputId } = initialState;
        return { ...state, token, gsmData, maskedCellPhone, bankServiceInputId };
      }),
});

export const selectIsCommercial = ({ auth }: { auth: AuthState }) => auth.memberType === LoginType.Commercial;

export const authReducer = authSlice.reducer;
export const {
  setToken,
  setAuthenticated,
  setMemberType,
  clearMemberType,
  setRoleId,
  setAccountInfo,
  setLoginResponse,
  setProfilePhoto,
  setCaptchaBusinessLogicFlag,
  setPuzzleEnding,
  setGsmData,
  setOtpMaskedCellPhone,
  setRecoveryOtpAccepted,
  setMaskedCellPhone,
  setCardPhone,
  setBankServiceInputId,
  setLoading,
} = authSlice.actions;
