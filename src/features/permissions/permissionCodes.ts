/** The server also knows the last two, which no screen offers. */
export const PERMISSION_TYPES = { CHECK: '1', RISK: '2', ALL: '3', KOSGEB: '4' } as const;

export type PermissionType = (typeof PERMISSION_TYPES)[keyof typeof PERMISSION_TYPES];

/** The two directions of an exception. */
export const PERMISSION_TO_TYPE = { GIVEN: 'given', RECEIVED: 'received' } as const;

export type Direction = (typeof PERMISSION_TO_TYPE)[keyof typeof PERMISSION_TO_TYPE];

/** To whom an exception is given. */
export const PERMISSION_USER_TYPE = { INDIVIDUAL: 'individual', CORPORATE: 'corporate' } as const;

export type GranteeKind = (typeof PERMISSION_USER_TYPE)[keyof typeof PERMISSION_USER_TYPE];

/** Who asks or is asked in a request. */
export const PARTY_KIND = { PERSON: 'G', COMPANY: 'T' } as const;

/** Only the company's authorised person may answer its requests. */
export const ONLY_AUTHORISED_PERSON = 'Y004';
