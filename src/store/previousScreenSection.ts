/*
 * Holds the name of a single screen, which is set before another screen reads it and cleared
 * afterwards by going back to the initial state. The empty name stands for no screen.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Tells the one-time-password screen which flow it serves. */
interface PreviousScreenState {
  previousScreenName: string;
}

const initialState: PreviousScreenState = { previousScreenName: '' };

const previousScreenSlice = createSlice({
  name: 'previousScreen',
  initialState,
  reducers: {
    setPreviousScreen(state, { payload }: PayloadAction<PreviousScreenState>) {
      state.previousScreenName = payload.previousScreenName;
    },
    clearpreviousScreen: () => initialState,
  },
});

export const previousScreenReducer = previousScreenSlice.reducer;
export const { setPreviousScreen, clearpreviousScreen } = previousScreenSlice.actions;
