import { createSlice } from '@reduxjs/toolkit';

import { fieldSetter } from './fieldSetter';

interface FirebaseState {
  pushToken: string | null;
  /** The system's permission prompt is about to make the application inactive, which must not cover it. */
  isNotificationPrompt: boolean;
}

const initialState: FirebaseState = { pushToken: null, isNotificationPrompt: false };

const setting = fieldSetter<FirebaseState>();

const firebaseSlice = createSlice({
  name: 'firebase',
  initialState,
  reducers: {
    setPushToken: setting('pushToken'),
    setIsNotificationPrompt: setting('isNotificationPrompt'),
  },
});

export const firebaseReducer = firebaseSlice.reducer;
export const { setPushToken, setIsNotificationPrompt } = firebaseSlice.actions;
