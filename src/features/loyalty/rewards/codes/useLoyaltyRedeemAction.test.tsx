/*
 * Runs the code field's hook against a real store and a signed-in session, with flash messages
 * collected in a list. Each test sends codes through the hook or directly to the store, waits for
 * loading to end, and then checks the field, the messages and the `onSuccess` calls.
 */
import { flashMessages } from '@test/flashMessages';
import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Routes } from '@/navigation/routes';
import { activateWelcomeCampingKitAction } from '../../actions';
import { selectCodeActivation } from '../selectors';
import { useLoyaltyRedeemAction } from './useLoyaltyRedeemAction';

async function start() {
  const app = await startStore();
  await signIn(app);
  const shown = flashMessages();
  const onSuccess = jest.fn();
  // `pageName` also identifies the form, so results count as its own when they were sent from
  // `Basket`.
  const { result } = renderHook(() => useLoyaltyRedeemAction({ onSuccess, pageName: 'Basket' }), {
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });

  async function send(code: string) {
    act(() => result.current.setCode(code));
    // Needs its own `act`: `handleRedeem` uses the code of the latest render, so the field must
    // have been rendered with the new text first.
    act(() => result.current.handleRedeem());
    await waitFor(() =>
      expect([result.current.loading, app.getState().loyalty.data.loading]).toEqual([false, false]),
    );
  }
  const state = () => selectCodeActivation(app.getState()).isShowWelcomeCampaignBanner;
  return { app, result, send, state, shown, onSuccess };
}

test('keeps a wrong code in the field, and clears a correct one when its success message disappears', async () => {
  const { result, send, state, shown, onSuccess } = await start();
  await send('WRONG');
  expect(result.current.code).toBe('WRONG');
  expect(onSuccess).not.toHaveBeenCalled();

  await send('BONUS50');
  expect(shown.at(-1)).toMatchObject({ message: 'Reward received', duration: 5000 });
  // A second success is announced too, because starting an attempt resets the accepted state in
  // between.
  await send('WELCOME100');
  expect(onSuccess).toHaveBeenCalledTimes(2);
  // Hiding is triggered by hand. The field still holds the sent code, so it is cleared.
  act(() => shown.at(-1)?.onHide?.());
  expect([result.current.code, state()]).toEqual(['', 'ACTIVATE']);
});

test('shows a success message for a code from this form, but not for a code from another form', async () => {
  const { app, result, send, shown, onSuccess } = await start();
  await act(() =>
    app.dispatch(activateWelcomeCampingKitAction({ code: 'WELCOME100', sourceEvent: Routes.LoyaltyReview })),
  );
  // `loading` covers codes from other forms as well, so this waits for the foreign code.
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect([shown, onSuccess.mock.calls]).toEqual([[], []]);

  await send('BONUS50');
  expect(shown).toMatchObject([{ message: 'Reward received' }]);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});
