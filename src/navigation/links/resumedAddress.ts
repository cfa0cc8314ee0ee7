/** These steps rest on what the earlier ones have proved, and a reload forgets that. */
const FIRST_STEPS = new Map([
  ['/reset-password-period', '/login'],
  ['/update-phone-form', '/login'],
  ['/update-phone-card', '/login'],
  ['/security-question', '/user-identity'],
  ['/forgot-password', '/user-identity'],
]);

/** A reload forgets what was being bought, and the purchase must not go on as another. */
const PURCHASE_STEPS = new Set([
  '/credit-score-payment-method',
  '/credit-score-info',
  '/package-purchase',
  '/credit-card-3d-secure',
  '/bkm-express',
  '/package-result',
]);

/** Where a reloaded page goes on: at the same address, at the first step of its road, or on the tabs. */
export const resumedAddress = (address: string) =>
  PURCHASE_STEPS.has(address) ? '/dashboard' : (FIRST_STEPS.get(address) ?? address);
