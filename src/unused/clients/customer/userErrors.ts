// The session brings the customer: `features/auth/api`.
/** What a storefront mutation refused. */
export type CustomerUserError = { code: string | null; field: string[] | null; message: string };

export const USER_ERRORS = 'customerUserErrors { code field message }';
