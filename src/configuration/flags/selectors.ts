import type { RootState } from '@/core/storeHooks';

export const selectFlags = (state: RootState) => state.flags;
export const selectIsFlagOn = (state: RootState, key: string) => state.flags[key] === true;
export const selectDebugMenuActive = (state: RootState) => state.debugMenu.active;
