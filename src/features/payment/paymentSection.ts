import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { UserProfileResponse } from '@/features/auth/authTypes';
import { fieldSetter } from '@/store/fieldSetter';
import { setResetAgreementInfo } from '@/store/paymentActions';

import type { AgreementKey } from './paymentCodes';
import type { PaymentFormContent, PaymentOption, ProductUsage } from './paymentTypes';

interface AgreementText {
  content?: string;
  /** Every product has its own contracts. */
  packageCode: string;
}

type AgreementTexts = Record<AgreementKey, AgreementText | null>;

/** What more than one screen of a purchase needs. */
interface PaymentState {
  /** The bank demands 3-D Secure for the card that was checked last. */
  isSecureThreeD: boolean;
  secureThreeDVerified: boolean;
  threeDFormContent: PaymentFormContent | null;
  bkmExpressFormContent: PaymentFormContent | null;
  selectedPaymentOption: PaymentOption | null;
  userProfileInfo: UserProfileResponse | null;
  remainingUsageInfo: ProductUsage | null;
  agreementsInfo: AgreementTexts;
}

const initialState: PaymentState = {
  isSecureThreeD: false,
  secureThreeDVerified: false,
  threeDFormContent: null,
  bkmExpressFormContent: null,
  selectedPaymentOption: null,
  userProfileInfo: null,
  remainingUsageInfo: null,
  agreementsInfo: { infoForm: null, serviceAgreement: null },
};

const setting = fieldSetter<PaymentState>();

const paymentSlice = createSlice({
  name: 'payment',
  initialState,
  reducers: {
    setIsSecureThreeD: setting('isSecureThreeD'),
    setSecureThreeDVerified: setting('secureThreeDVerified'),
    setThreeDFormContent: setting('threeDFormContent'),
    setBkmExpressFormContent: setting('bkmExpressFormContent'),
    setSelectedPaymentOption: setting('selectedPaymentOption'),
    setUserProfileInfo: setting('userProfileInfo'),
    setRemainingUsageInfo: setting('remainingUsageInfo'),
    setAgreementsInfo(state, { payload: { type, ...text } }: PayloadAction<AgreementText & { type: AgreementKey }>) {
      state.agreementsInfo[type] = text;
    },
    resetPayment: () => initialState,
  },
  extraReducers: builder =>
    builder.addCase(setResetAgreementInfo, state => {
      state.agreementsInfo = initialState.agreementsInfo;
    }),
});

export const paymentReducer = paymentSlice.reducer;
export const {
  setIsSecureThreeD,
  setSecureThreeDVerified,
  setThreeDFormContent,
  setBkmExpressFormContent,
  setSelectedPaymentOption,
  setUserProfileInfo,
  setRemainingUsageInfo,
  setAgreementsInfo,
  resetPayment,
} = paymentSlice.actions;

/** An agreement's text, if one came for this very package code. */
export function selectAgreementText({ payment }: { payment: PaymentState }, type: AgreementKey, packageCode: string) {
  const text = payment.agreementsInfo[type];
  return (text?.packageCode === packageCode && text.content) || undefined;
}
