import { makeVar } from '@apollo/client';

/** Write true to have the customer logged out; `LogoutCleanupProvider` answers and writes false back. */
export const logoutCleanup = makeVar(false);
