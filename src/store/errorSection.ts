/*
 * Keeps one failure at a time, given either as a bare message or as an object with a code.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The last failure, which screens show inline while its message is not empty. */
interface ErrorState {
  message?: string | null;
  code: string | null;
}

const initialState: ErrorState = { message: null, code: null };

const errorSlice = createSlice({
  name: 'error',
  initialState,
  reducers: {
    // A new failure replaces the old one whole, so a bare message also drops the earlier code. An
    // empty code becomes null.
    setError: (_state, { payload }: PayloadAction<string | Partial<ErrorState> | undefined>) =>
      typeof payload === 'string'
        ? { message: payload, code: null }
        : { message: payload?.message, code: payload?.code || null },
    clearError: () => initialState,
  },
});

export const errorReducer = errorSlice.reducer;
export const { setError, clearError } = errorSlice.actions;
