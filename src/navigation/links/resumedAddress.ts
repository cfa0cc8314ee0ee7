/** These steps rest on what the earlier ones have proved, and a reload forgets that. */
const FIRST_STEPS = new Map([
  ['/otp', '/login'],
  ['/reset-password-period', '/login'],
  ['/update-phone-form', '/login'],
  ['/update-phone-card', '/login'],
  ['/security-question', '/user-identity'],
  ['/forgot-password', '/user-identity'],
]);

/** Where a reloaded page goes on: at the same address, or at the first step of its road. */
export const resumedAddress = (address: string) => FIRST_STEPS.get(address) ?? address;
