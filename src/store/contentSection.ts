/*
 * Holds the content last set together with its version; LanguageProvider watches the data and adds
 * it to the bundles.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CmsContent } from '@/services/content/cmsContent';

interface ContentState {
  /** "0" for the built-in content. */
  version: string;
  /**
   * Null until content is set, and LanguageProvider then adds nothing from here.
   */
  data: CmsContent | null;
}

const initialState: ContentState = { version: '', data: null };

const contentSlice = createSlice({
  name: 'content',
  initialState,
  reducers: {
    setContent: (_state, { payload }: PayloadAction<ContentState>) => ({
      version: payload.version,
      data: payload.data,
    }),
  },
});

export const contentReducer = contentSlice.reducer;
export const { setContent } = contentSlice.actions;
