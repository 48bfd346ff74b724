import { storeReview } from '@/platform/storeReview';

/** In days. */
export const REVIEW_REQUEST_PERIOD = 29;
const DAY = 86_400_000;

export const requestInAppReview = () => void storeReview.request();

/** Whole days between a date and now. */
export const availableInAppReview = (date: string) =>
  Math.trunc(Math.abs(Date.now() - Date.parse(date)) / DAY);
