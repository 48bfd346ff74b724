import { stateAfter } from '@test/stateAfter';
import { clearAccountDataAction } from '@/core/actions';
import * as actions from './actions';
import { selectFeedbackModalAccountsInfo } from './selectors';

test('a vote updates the record of the customer, but does not create one', () => {
  const state = stateAfter(
    ...['a', 'b'].map((email) => actions.addNewUserFeedbackInfoAction({ email, closedByUser: false })),
    ...['b', 'c'].map((email) => actions.setFeedbackInfoForCurrentUser({ email, alreadyGiveFeedback: true })),
  );
  expect(selectFeedbackModalAccountsInfo(state)).toEqual([
    { email: 'a', closedByUser: false },
    { email: 'b', closedByUser: false, alreadyGiveFeedback: true },
  ]);
});

test('a logout closes the feedback modal, but keeps the record of the customer', () => {
  const { feedback } = stateAfter(
    actions.addNewUserFeedbackInfoAction({ email: 'a', closedByUser: false }),
    actions.setFeedbackModalVisibleAction(true),
    clearAccountDataAction(),
  );
  expect(feedback.modal).toMatchObject({ visible: false, accountsInfo: [{ email: 'a' }] });
});
