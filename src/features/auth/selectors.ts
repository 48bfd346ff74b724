import type { RootState } from '@/core/storeHooks';

export const selectSessionId = (state: RootState) => state.auth.session?.sessionId;
export const selectIdToken = (state: RootState) => state.auth.session?.idToken;
export const selectIsSessionFetching = (state: RootState) => state.auth.isSessionFetching;
