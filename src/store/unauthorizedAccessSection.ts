/*
 * Holds whether the sheet about a refused page is shown, and its texts. Showing it replaces the
 * whole state, so texts of an earlier refusal do not linger; hiding it changes the flag alone.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface UnauthorizedAccessState {
  showBottomSheet: boolean;
  title: string;
  message: string;
}

const initialState: UnauthorizedAccessState = {
  showBottomSheet: false,
  title: 'Yetkisiz İşlem',
  message: 'Bu sayfaya erişim yetkiniz bulunmamaktadır.',
};

const unauthorizedAccessSlice = createSlice({
  name: 'unauthorizedAccess',
  initialState,
  reducers: {
    // An empty text falls back to the default just as a missing one does, because `||` is used and
    // not `??`.
    showUnauthorizedBottomSheet: (_, { payload }: PayloadAction<{ title?: string; message?: string }>) => ({
      showBottomSheet: true,
      title: payload.title || initialState.title,
      message: payload.message || initialState.message,
    }),
    // The texts stay, so that the sheet does not change while it slides away.
    hideUnauthorizedBottomSheet(state) {
      state.showBottomSheet = false;
    },
  },
});

export const unauthorizedAccessReducer = unauthorizedAccessSlice.reducer;
export const { showUnauthorizedBottomSheet, hideUnauthorizedBottomSheet } = unauthorizedAccessSlice.actions;
