import { stateAfter } from '@test/stateAfter';
import * as actions from './actions';
import { selectFeedbackModalAccountsInfo } from './selectors';

test("a vote changes that customer's record and creates none", () => {
  const state = stateAfter(
    ...['a', 'b'].map((email) => actions.addNewUserFeedbackInfoAction({ email, closedByUser: false })),
    ...['b', 'c'].map((email) => actions.setFeedbackInfoForCurrentUser({ email, alreadyGiveFeedback: true })),
  );
  expect(selectFeedbackModalAccountsInfo(state)).toEqual([
    { email: 'a', closedByUser: false },
    { email: 'b', closedByUser: false, alreadyGiveFeedback: true },
  ]);
});
