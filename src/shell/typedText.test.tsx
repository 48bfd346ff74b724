import { customers } from '@backend/data/customers';
import { LICENCE, review } from '@backend/services/members/papers';
import { changeAppState } from '@test/appState';
import { startNavigation, step } from '@test/navigation';
import { startStore } from '@test/store';
import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { APP_ENABLE_ALCOHOL } from '@/configuration/flags/flagKeys';
import { setDraftAction } from '@/features/account/actions';
import { createAppErrorAction, resetAppErrorAction } from '@/features/app/actions';
import { ErrorType } from '@/features/app/types';
import { Navigation } from '@/navigation/Navigation';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { ErrorProvider } from './providers/ErrorProvider';

/** Forms that take a while to fill in, each with one of its fields. */
const FORMS = {
  'a new address': { open: () => navigate(Routes.AddressDetails, {}), field: /^Address/, text: '7 Lane' },
  'the bank account': { open: () => navigate(Routes.BankInfo), field: 'Bank account number', text: '555' },
  'the refund options': {
    open: () => navigate(Routes.RefundOptions),
    field: 'Bank account number',
    text: '555',
  },
  'the wallet': { open: () => navigate(Routes.TmwRegistration), field: /^Thai national ID/, text: '1 1' },
  'the business': {
    open: () => navigate(Routes.BusinessOnboarding, { screen: Routes.BusinessDetails }),
    field: 'Contact Name',
    text: 'Nok',
  },
  'the licence': { open: () => navigate(Routes.MyDocumentsV2, {}), field: /^License Number/, text: '77' },
};

async function openForm({ open, field }: (typeof FORMS)[keyof typeof FORMS]) {
  const app = await startNavigation({ signedIn: true, remote: { [APP_ENABLE_ALCOHOL]: true } });
  await step(open);
  return { app, input: await screen.findByLabelText(field) };
}

test.each(Object.entries(FORMS))(
  'the text typed for %s is restored after the phone has ended the app',
  async (_, form) => {
    review(customers[0], LICENCE, 'REJECTED');
    const { app, input } = await openForm(form);
    await step(() => fireEvent.changeText(input, form.text));
    await changeAppState('background');
    await app.quit();
    cleanup();

    const { input: next } = await openForm(form);
    await waitFor(() => expect(next).toHaveDisplayValue(form.text));
  },
);

test('the text typed for a new address is restored after a maintenance', async () => {
  const { open, field, text } = FORMS['a new address'];
  const app = await startNavigation({ signedIn: true });
  const tree = (
    <ErrorProvider>
      <Navigation />
    </ErrorProvider>
  );
  await step(() => screen.rerender(tree));
  await screen.findByTestId('tab_bar');
  await step(open);
  await step(async () => fireEvent.changeText(await screen.findByLabelText(field), text));
  await step(() => app.dispatch(createAppErrorAction({ message: '', errorType: ErrorType.maintenance })));
  expect(screen.queryByTestId('tab_bar')).toBeNull();
  await step(() => app.dispatch(resetAppErrorAction()));
  await screen.findByTestId('tab_bar');
  await step(open);
  expect(await screen.findByLabelText(field)).toHaveDisplayValue(text);
});

test('text that was typed three days ago is deleted', async () => {
  const app = await startStore();
  const draft = { at: Date.now() - 3 * 24 * 3_600_000, values: { address: '7 Lane' } };
  app.dispatch(setDraftAction({ name: 'address ', draft }));
  await app.quit();
  expect((await startStore()).getState().account.data.drafts).toEqual({});
});
