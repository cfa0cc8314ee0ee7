import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface FirebaseState {
  pushToken: string | null;
  /** The system's permission prompt is about to make the application inactive, which must not cover it. */
  isNotificationPrompt: boolean;
}

const initialState: FirebaseState = { pushToken: null, isNotificationPrompt: false };

const firebaseSlice = createSlice({
  name: 'firebase',
  initialState,
  reducers: {
    setPushToken(state, { payload }: PayloadAction<string>) {
      state.pushToken = payload;
    },
    setIsNotificationPrompt(state, { payload }: PayloadAction<boolean>) {
      state.isNotificationPrompt = payload;
    },
  },
});

export const firebaseReducer = firebaseSlice.reducer;
export const { setPushToken, setIsNotificationPrompt } = firebaseSlice.actions;
