import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { setResetAgreementInfo } from '@/store/paymentActions';

import type { AgreementKey } from './paymentCodes';

interface AgreementText {
  content: string;
  /** Every product has its own contracts. */
  packageCode: string;
}

/** What is bought, and how it is paid, never stands here: it travels with its purchase, from step to step. */
interface PaymentState {
  agreementsInfo: Record<AgreementKey, AgreementText | null>;
}

const initialState: PaymentState = { agreementsInfo: { infoForm: null, serviceAgreement: null } };

const paymentSlice = createSlice({
  name: 'payment',
  initialState,
  reducers: {
    setAgreementsInfo(state, { payload: { type, ...text } }: PayloadAction<AgreementText & { type: AgreementKey }>) {
      state.agreementsInfo[type] = text;
    },
    /** Sent at the end of every purchase. */
    resetPayment: () => initialState,
  },
  extraReducers: builder => builder.addCase(setResetAgreementInfo, () => initialState),
});

export const paymentReducer = paymentSlice.reducer;
export const { setAgreementsInfo, resetPayment } = paymentSlice.actions;

/** An agreement's text, if one came for this very package code. */
export function selectAgreementText({ payment }: { payment: PaymentState }, type: AgreementKey, packageCode: string) {
  const text = payment.agreementsInfo[type];
  return text?.packageCode === packageCode ? text.content : undefined;
}
