import type { PayloadAction } from '@reduxjs/toolkit';

/** Makes the reducers that only replace one field: `const setting = fieldSetter<State>()`, then `setting('name')`. */
export const fieldSetter =
  <State>() =>
  <Field extends keyof State, Value extends State[Field] = State[Field]>(field: Field) =>
  (state: State, { payload }: PayloadAction<Value>) => {
    state[field] = payload;
  };
