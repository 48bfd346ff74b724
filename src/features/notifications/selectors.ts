import type { RootState } from '@/core/storeHooks';
import { selectAccountUserEmail } from '@/features/account/selectors';

export const selectFeedbackModalAccountsInfo = (state: RootState) => state.feedback.modal.accountsInfo;
export const selectFeedbackUserInfo = (state: RootState) =>
  selectFeedbackModalAccountsInfo(state).find((record) => record.email === selectAccountUserEmail(state));
