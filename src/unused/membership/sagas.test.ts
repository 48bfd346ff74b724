import { customers } from '@backend/data/customers';
import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { signIn } from '@test/session';
import { startStore, type TestStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { succeeds } from '@/core/outcomes';
import { getCustomerMembershipCardAction } from '@/features/loyalty/actions';
import { checkForExistingTovakIdAction } from '@/features/membership/actions';
import { UploadingFile } from '@/features/membership/types';
import { generateMemberCardAction, updateUserDocumentAction } from './actions';
import { membershipSagas } from './sagas';

const slice = (app: TestStore) => app.getState().accountLinkage;

test('a new card is loaded; a reply without a card shows no error, a refusal shows one', async () => {
  const app = await startStore(membershipSagas);
  await signIn(app, customers[1]);
  app.dispatch(checkForExistingTovakIdAction());
  await waitFor(() => expect(slice(app).isMembershipCardsReady).toBe(true));
  const shown = flashMessages();
  const generate = async () => {
    app.dispatch(generateMemberCardAction());
    await waitFor(() => expect(app.getState().app.loading).toBe(false));
  };

  backend.fault({ on: 'generateMemerbshipId', reply: { data: { generateMemerbshipId: null } }, times: 1 });
  await generate();
  expect([shown, app.seen(getCustomerMembershipCardAction)]).toEqual([[], []]);

  await generate();
  await waitFor(() => expect(slice(app).cardsWithPoints).toHaveLength(1));

  backend.fault({ on: 'generateMemerbshipId', status: 400 });
  await generate();
  expect(shown).toMatchObject([{ type: 'danger' }]);
});

test.each([
  [{ updateUserDocument: null }, true],
  [{}, false],
])('with the reply %j, the update is successful: %s', async (data, isDone) => {
  const app = await startStore(membershipSagas);
  await signIn(app);
  backend.fault({ on: 'updateUserDocument', reply: { data } });
  const update = updateUserDocumentAction({ key: 'a', documentType: UploadingFile.PORPOR_20 });
  expect(await succeeds(update)).toBe(isDone);
});
