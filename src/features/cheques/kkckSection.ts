import { createSlice } from '@reduxjs/toolkit';

import { resetPayment } from '@/features/payment/paymentSection';
import { forgetVisitor } from '@/store/authSection';
import { fieldSetter } from '@/store/fieldSetter';

import type { CheckControlInfo, CheckInfo, NonRegisteredUserInfo, QrCodeInfo, RegisteredCheck } from './chequeTypes';

interface KkckState {
  /** What the camera has taken last, and for which purpose: the next scanner may open before the same cheque. */
  takenCode: string | null;
  /** The newest reply to a verification, a refusal too. */
  qrCodeInfo: QrCodeInfo | null;
  /** The text of the last code that was verified. */
  qrCodeContent: string | null;
  /** The cheque of that code. No refusal takes it away. */
  verifiedCheckInfo: CheckInfo | null;
  nonRegisteredUserInfo: NonRegisteredUserInfo | null;
  /** The cheque whose report is being bought. */
  checkControlInfo: CheckControlInfo | null;
  /** The registration that is being updated or cancelled. */
  selectedCheck: RegisteredCheck | null;
}

const initialState: KkckState = {
  takenCode: null,
  qrCodeInfo: null,
  qrCodeContent: null,
  verifiedCheckInfo: null,
  nonRegisteredUserInfo: null,
  checkControlInfo: null,
  selectedCheck: null,
};

const setting = fieldSetter<KkckState>();

const section = createSlice({
  name: 'kkck',
  initialState,
  reducers: {
    setTakenCode: setting('takenCode'),
    setQrCodeInfo: setting<'qrCodeInfo', QrCodeInfo>('qrCodeInfo'),
    setQrCodeContent: setting<'qrCodeContent', string>('qrCodeContent'),
    setVerifiedCheckInfo: setting<'verifiedCheckInfo', CheckInfo>('verifiedCheckInfo'),
    setNonRegisteredUserInfo: setting<'nonRegisteredUserInfo', NonRegisteredUserInfo>('nonRegisteredUserInfo'),
    setCheckControlInfo: setting('checkControlInfo'),
    setSelectedCheck: setting<'selectedCheck', RegisteredCheck>('selectedCheck'),
    clearSelectedCheck(state) {
      state.selectedCheck = null;
    },
  },
  extraReducers: builder =>
    builder
      .addCase(forgetVisitor, () => initialState)
      // Every purchase ends with this, sold or not.
      .addCase(resetPayment, state => {
        state.checkControlInfo = null;
      }),
});

export const selectSelectedCheck = ({ kkck }: { kkck: KkckState }) => kkck.selectedCheck;

export const kkckReducer = section.reducer;
export const {
  setTakenCode,
  setQrCodeInfo,
  setQrCodeContent,
  setVerifiedCheckInfo,
  setNonRegisteredUserInfo,
  setCheckControlInfo,
  setSelectedCheck,
  clearSelectedCheck,
} = section.actions;
