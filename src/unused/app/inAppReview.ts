// Unused. Instead, the app asks for feedback in the rating sheet of `features/notifications`.
import { createAction } from '@reduxjs/toolkit';
import { put, select } from 'typed-redux-saga';
import type { RootState } from '@/core/storeHooks';
import { onLatest } from '@/core/watchers';
import { setAppReviewedDateAction } from '@/features/app/actions';
import { storeReview } from '@/platform/storeReview';

/** In days. */
export const REVIEW_REQUEST_PERIOD = 29;
const DAY = 86_400_000;

export const requestInAppReview = () => void storeReview.request();

/** Returns the number of whole days between a date and now. */
export const availableInAppReview = (date: string) =>
  Math.trunc(Math.abs(Date.now() - Date.parse(date)) / DAY);

export const showInAppReviewAction = createAction('SHOW_IN_APP_REVIEW');

function* showInAppReviewSaga() {
  const lastAsked = yield* select((state: RootState) => state.app.appReviewedDate);
  if (lastAsked !== null && availableInAppReview(lastAsked) <= REVIEW_REQUEST_PERIOD) return;
  yield* put(setAppReviewedDateAction(new Date().toISOString()));
  requestInAppReview();
}

export const inAppReviewSagas = [onLatest(showInAppReviewAction, showInAppReviewSaga)];
