/** @public The exceptions will read it. The server also knows the last two, which no screen offers. */
export const PERMISSION_TYPES = { CHECK: '1', RISK: '2', ALL: '3', KOSGEB: '4' } as const;

export type PermissionType = (typeof PERMISSION_TYPES)[keyof typeof PERMISSION_TYPES];

/** @public The list of exceptions will read it: its two tabs. */
export const PERMISSION_TO_TYPE = { GIVEN: 'given', RECEIVED: 'received' } as const;

/** @public The new exception will read it: its two tabs. */
export const PERMISSION_USER_TYPE = { INDIVIDUAL: 'individual', CORPORATE: 'corporate' } as const;
