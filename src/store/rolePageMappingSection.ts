import { createSlice } from '@reduxjs/toolkit';

import { fieldSetter } from './fieldSetter';

/** What the deny lists call a page: its route, and "-" with the variant where it has one. */
export type PageKey = string;

/** Role id to the keys of the pages that the role may not open. A role without an entry may open all. */
export type RolePageMapping = Record<string, PageKey[]>;

interface RolePageMappingState {
  mapping: RolePageMapping;
}

const initialState: RolePageMappingState = { mapping: {} };

const setting = fieldSetter<RolePageMappingState>();

const rolePageMappingSlice = createSlice({
  name: 'rolePageMapping',
  initialState,
  reducers: {
    setRolePageMapping: setting('mapping'),
  },
});

export const rolePageMappingReducer = rolePageMappingSlice.reducer;
export const { setRolePageMapping } = rolePageMappingSlice.actions;
