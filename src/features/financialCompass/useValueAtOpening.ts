import { useState } from 'react';

/**
 * The value as it stood when the page was opened, whoever the store turns to while another page lies over this one.
 * A page that is opened again while it is still in the stack gets new `params`, and takes the value anew.
 */
export function useValueAtOpening<Value>(value: Value, params: object | undefined) {
  const [kept, setKept] = useState({ value, params });
  if (kept.params === params) return kept.value;
  setKept({ value, params });
  return value;
}
