import { createContext, use } from 'react';

/** The id of the error line under a field, while there is one. */
export const FieldErrorContext = createContext<string | undefined>(undefined);

/** The props that mark an entry as refused and tie it to the line that says why. */
export function useFieldError() {
  const lineId = use(FieldErrorContext);
  return lineId ? { 'aria-invalid': true, 'aria-describedby': lineId } : undefined;
}
