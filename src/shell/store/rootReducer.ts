import { combineReducers } from '@reduxjs/toolkit';
import { debugMenuReducer, flagsReducer } from '@/configuration/flags/reducer';
import { appReducer } from '@/features/app/reducer';
import { persisted } from './persisted';

export const rootReducer = combineReducers({
  flags: flagsReducer,
  debugMenu: debugMenuReducer,
  app: persisted('app', appReducer, {
    keep: ['infoNotifications', 'appReviewedDate', 'appMode'],
    twoLevels: true,
  }),
});

export type RootState = ReturnType<typeof rootReducer>;
