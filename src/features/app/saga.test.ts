import { customers } from '@backend/data/customers';
import { flashMessages } from '@test/flashMessages';
import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { checkAppErrorAction } from '@/core/actions';
import { setCustomerCredentialsAction } from '@/features/account/actions';
import { device } from '@/platform/device';
import { linking } from '@/platform/linking';
import * as actions from './actions';
import { PopupOrScreen } from './types';

afterEach(() => {
  device.isEmulator = false;
});

test('a reported error hides the loader', async () => {
  const app = await startStore();
  app.dispatch(actions.setLoadingAction(true));
  app.dispatch(checkAppErrorAction(new Error('Broken')));
  expect(app.getState().app.loading).toBe(false);
});

test("the portal link contains the customer's data", async () => {
  const app = await startStore();
  const { id, cognitoUserId, mobile } = customers[0];
  app.dispatch(setCustomerCredentialsAction({ customerId: 'ลูกค้า', customer: { id, cognitoUserId, mobile } }));
  app.dispatch(actions.openOsteloLinkAction());
  await waitFor(() => expect(linking.openURL).toHaveBeenCalled());

  const [page, data = ''] = jest.mocked(linking.openURL).mock.calls[0]?.[0].split('?data=') ?? [];
  expect(page).toMatch(/\/users\/tovak_qor_sessions\/login$/);
  expect(Buffer.from(data, 'base64').toString()).toBe(`{"userId":"ลูกค้า","phone":"${mobile}","tmid":""}`);
});

test.each([
  [
    'an emulator cannot make phone calls',
    actions.openSupportPhoneAction,
    true,
    true,
    'Phone number is not supported',
  ],
  ['an emulator opens web links', actions.openJoinSellerLinkAction, true, true, undefined],
  [
    'a phone call is tried even if the system reports that it cannot open the link',
    actions.openSupportPhoneAction,
    false,
    false,
    undefined,
  ],
  [
    'without the chat app, a warning is shown',
    actions.openLineAppAction,
    false,
    false,
    'LINE Application dose not supported',
  ],
])('%s', async (_, open, isEmulator, canOpen, warning) => {
  const app = await startStore();
  const messages = flashMessages();
  device.isEmulator = isEmulator;
  jest.mocked(linking.canOpenURL).mockResolvedValue(canOpen);
  app.dispatch(open());
  await waitFor(() => expect(messages.length + jest.mocked(linking.openURL).mock.calls.length).toBe(1));
  expect(messages[0]?.message).toBe(warning);
});

test('the first start-up popup blocks the others until it is closed', async () => {
  const app = await startStore();
  const claim = (popup: PopupOrScreen) => {
    app.dispatch(actions.setPopupAndScreenOrderAction(popup));
    return app.getState().app.popupOrScreen;
  };
  const { ZIPCODE, PRIVACY_POLICY, NONE } = PopupOrScreen;
  expect([ZIPCODE, PRIVACY_POLICY, NONE, PRIVACY_POLICY].map(claim)).toEqual([
    ZIPCODE,
    ZIPCODE,
    NONE,
    PRIVACY_POLICY,
  ]);
});
