import { combineReducers } from '@reduxjs/toolkit';
import { appReducer } from '@/features/app/reducer';
import { persisted } from './persisted';

export const rootReducer = combineReducers({
  app: persisted('app', appReducer, {
    keep: ['infoNotifications', 'appReviewedDate', 'appMode'],
    twoLevels: true,
  }),
});

export type RootState = ReturnType<typeof rootReducer>;
