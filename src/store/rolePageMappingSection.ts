import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Role id to the keys of the pages that the role may not open. A role without an entry may open all. */
export type RolePageMapping = Record<string, string[]>;

const initialState: { mapping: RolePageMapping } = { mapping: {} };

const rolePageMappingSlice = createSlice({
  name: 'rolePageMapping',
  initialState,
  reducers: {
    setRolePageMapping(state, { payload }: PayloadAction<RolePageMapping>) {
      state.mapping = payload;
    },
  },
});

export const rolePageMappingReducer = rolePageMappingSlice.reducer;
export const { setRolePageMapping } = rolePageMappingSlice.actions;
