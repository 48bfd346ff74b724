// Unused. Instead, the customer is loaded with the session, in `features/auth/api`.
/** The reason for which the storefront service has refused a change. */
export type CustomerUserError = { code: string | null; field: string[] | null; message: string };

export const USER_ERRORS = 'customerUserErrors { code field message }';
