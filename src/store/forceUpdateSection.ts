/*
 * Holds the request to update the application and whether its page is shown. Hiding only lowers
 * the flag and keeps the request, while resetting forgets both.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface UpdateRequest {
  title: string | null;
  message: string | null;
  link: string | null;
  code: string | null;
}

interface ForceUpdateState extends UpdateRequest {
  /** The update page stands in place of the whole application. */
  visible: boolean;
}

const initialState: ForceUpdateState = { visible: false, title: null, message: null, link: null, code: null };

const forceUpdateSlice = createSlice({
  name: 'forceUpdate',
  initialState,
  reducers: {
    // The request is replaced whole, with no field left from an earlier one. visible comes last,
    // so nothing in the payload can override it.
    showForceUpdate: (_state, { payload }: PayloadAction<UpdateRequest>) => ({ ...payload, visible: true }),
    hideForceUpdate(state) {
      state.visible = false;
    },
    resetForceUpdate: () => initialState,
  },
});

export const forceUpdateReducer = forceUpdateSlice.reducer;
export const { showForceUpdate, hideForceUpdate, resetForceUpdate } = forceUpdateSlice.actions;
