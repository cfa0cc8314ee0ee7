import { createSlice, isPending, type Action, type PayloadAction } from '@reduxjs/toolkit';

import type { authService } from '@/features/auth/authService';
import { REGISTER_STEP } from '@/features/auth/constants';
import type { secureSdkService } from '@/features/auth/secureSdkService';
import { isRecord } from '@/services/isRecord';

const emptyForm = {
  tckn: '',
  /** As its field shows it, like `birthDate`. */
  phoneNumber: '',
  birthDate: '',
  email: '',
  clarificationText: false,
  membershipAgreement: false,
  contactAgreement: false,
  clarificationTextReadEnough: false,
  membershipAgreementReadEnough: false,
};

export type RegisterFormStepData = typeof emptyForm;

/** The newest one-time password. */
export interface OtpData {
  maskedCellPhone?: string;
  otpId?: number;
  otpNo?: number;
  /** Seconds from `sentAt`. */
  otpExpireTime: number;
  sentAt: number;
  /** The server has accepted it, and would not do so again. */
  isSpent?: boolean;
}

/** Outlives the screen, so that a sign-up goes on where it was left. */
interface RegisterState {
  currentStep: number;
  /** Inside the last step: the one-time password, or else the new password. */
  isOtpStep: boolean;
  registerFormStepData: RegisterFormStepData;
  otpData?: OtpData;
  /** The password is set, but the confirmation that follows it has failed. */
  isConfirmationDue?: boolean;
}

const initialState: RegisterState = {
  currentStep: REGISTER_STEP.REGISTER_FORM,
  isOtpStep: false,
  registerFormStepData: emptyForm,
};

type Operation = keyof typeof authService.endpoints | keyof typeof secureSdkService.endpoints;

/** Each begins a session of its own, in which a sign-up that went on would set somebody else's password. */
const OTHER_ROADS: (Operation | 'newUser')[] = [
  // The cheque registration's. That feature imports this one, so its operations cannot be named by type.
  'newUser',
  'login',
  'checkLoginStatus',
  'forgotPassword',
  'verifyCellPhoneNonLogin',
];

function beginsAnotherRoad(action: Action) {
  const request = isPending(action) && action.meta.arg;
  return isRecord(request) && OTHER_ROADS.some(name => name === request.endpointName);
}

const section = createSlice({
  name: 'register',
  initialState,
  reducers: {
    setCurrentStep(state, { payload }: PayloadAction<keyof typeof REGISTER_STEP>) {
      state.currentStep = REGISTER_STEP[payload];
      if (payload === 'LAST') return;
      delete state.otpData;
      delete state.isConfirmationDue;
    },
    setIsOtpStep(state, { payload }: PayloadAction<boolean>) {
      state.isOtpStep = payload;
    },
    setRegisterFormStepData(state, { payload }: PayloadAction<Partial<RegisterFormStepData>>) {
      Object.assign(state.registerFormStepData, payload);
    },
    cleanRegisterFormStepData(state) {
      state.registerFormStepData = emptyForm;
    },
    setOtpData(state, { payload }: PayloadAction<OtpData>) {
      state.otpData = payload;
    },
    markOtpSpent({ otpData }) {
      if (otpData) otpData.isSpent = true;
    },
    markConfirmationDue(state) {
      state.isConfirmationDue = true;
    },
  },
  extraReducers: builder =>
    builder.addMatcher(beginsAnotherRoad, ({ registerFormStepData }) => ({ ...initialState, registerFormStepData })),
});

export const registerReducer = section.reducer;
export const {
  setCurrentStep,
  setIsOtpStep,
  setRegisterFormStepData,
  cleanRegisterFormStepData,
  setOtpData,
  markOtpSpent,
  markConfirmationDue,
} = section.actions;
