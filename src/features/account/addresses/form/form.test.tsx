import { customers } from '@backend/data/customers';
import { addressesOf, addressOf } from '@backend/services/addresses/addressBook';
import { backend } from '@test/backend';
import { chooseLocation } from '@test/location';
import { openRoutes, passTime, sampleOrderParams, startNavigation, step } from '@test/navigation';
import { signIn } from '@test/session';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { setFlagsAction } from '@/configuration/flags/actions';
import * as customerFlags from '@/configuration/flags/customerFlags';
import {
  ADDRESS_LIST_V2_ENABLED,
  BASKET_API_ENHANCEMENT,
  BC_ENABLE_MAP_ENHANCEMENT,
} from '@/configuration/flags/flagKeys';
import { setLoadingAction } from '@/features/app/actions';
import { logoutAction } from '@/features/auth/actions';
import { goBack, navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';

const [malee] = customers;
const remote = { [ADDRESS_LIST_V2_ENABLED]: true, [BC_ENABLE_MAP_ENHANCEMENT]: true };

/** Opens the form of Malee's first address. The fields in `more` replace those that the service sends. */
async function openForm(more: object = {}) {
  const getUserAddresses = [{ ...addressOf(malee, '5001'), ...more }];
  backend.fault({ on: 'getUserAddresses', reply: { data: { getUserAddresses } } });
  const app = await startNavigation({ signedIn: true, remote });
  await step(() => app.dispatch(setFlagsAction(remote)));
  await step(() => navigate(Routes.AddressList));
  await step(() => fireEvent.press(screen.getByTestId('address_edit_5001')));
  await screen.findByTestId('address_form');
  return app;
}

const saveButton = () => screen.getByTestId('address_save');

test('an address whose sub-district is no longer served does not get another sub-district automatically', async () => {
  await openForm({
    subDistrict: { id: '1', nameEn: 'Old Town', nameTh: 'เมืองเก่า' },
    cityName: '',
    mobile: '+66 81 234 5678',
  });
  expect(await screen.findByDisplayValue('081 234 5678')).toBeOnTheScreen();
  await waitFor(() => expect(screen.getByText('Bang Kapi')).toBeOnTheScreen());
  expect(screen.queryByText('Khlong Chan')).toBeNull();
  expect(saveButton()).toBeDisabled();
});

test('an address with an international phone number and without a city name can be saved unchanged', async () => {
  await openForm({ cityName: '', mobile: '+66812345678' });
  await waitFor(() => expect(saveButton()).toBeEnabled());
  await step(() => fireEvent.press(saveButton()));
  await waitFor(() => expect(backend.received('updateUserAddress')).toHaveLength(1));
  expect(backend.received('updateUserAddress')[0]?.body).toContain('0812345678');
});

test.each([
  ['office number', { mobile: '02 123 4567' }, 'Enter a valid mobile number'],
  ['e-mail that the rule refuses', { email: 'nok@shop.info' }, 'Enter a valid email address'],
  ['unknown postal code', { zip: '10999' }, 'Enter a valid postal code'],
])('an address with an %s immediately shows why it cannot be saved', async (_, more, fault) => {
  await openForm(more);
  expect(await screen.findByText(fault)).toBeOnTheScreen();
  expect(saveButton()).toBeDisabled();
});

test('confirming an old address without a sub-district opens its form, where the customer must choose one', async () => {
  const getUserAddresses = [{ ...addressOf(malee, '5001'), subDistrict: null }];
  backend.fault({ on: 'getUserAddresses', reply: { data: { getUserAddresses } } });
  const app = await startNavigation({ signedIn: true, remote });
  await step(() => app.dispatch(setFlagsAction(remote)));
  await step(() => navigate(Routes.AddressList, { withCheckbox: true }));
  const confirm = await screen.findByTestId('address_confirm');
  await waitFor(() => expect(confirm).toBeEnabled());
  await step(() => fireEvent.press(confirm));
  expect(await screen.findByDisplayValue('88/12 Soi Lat Phrao 101')).toBeOnTheScreen();
  await waitFor(() => expect(screen.getByText('Bang Kapi')).toBeOnTheScreen());
  expect(saveButton()).toBeDisabled();
});

test.each([
  ['provinces', 'thailandZipCodes'],
  ['sub-districts', 'getSubDistrictsByDistrictId'],
])('if the %s cannot be loaded, the form offers a retry and keeps the typed text', async (_, on) => {
  const mend = backend.fault({ on, status: 400 });
  await openForm();
  await step(() => fireEvent.changeText(screen.getByTestId('address_input_contactNumber'), '0899999999'));
  const retry = await screen.findByText('Try again');
  expect(saveButton()).toBeDisabled();
  mend();
  await step(() => fireEvent.press(retry));
  await waitFor(() => expect(saveButton()).toBeEnabled());
  expect(screen.getByDisplayValue('089 999 9999')).toBeOnTheScreen();
  expect(screen.queryByText('Try again')).toBeNull();
});

test('the system’s back button asks for confirmation before the typed text is lost', async () => {
  const listeners = jest.spyOn(BackHandler, 'addEventListener');
  await openForm();
  await step(() => fireEvent.changeText(screen.getByTestId('address_input_contactNumber'), '0899999999'));
  const pressBack = listeners.mock.calls.at(-1)?.[1] as (() => boolean) | undefined;
  await step(() => pressBack?.());
  expect(screen.getByText('Are you sure you want to cancel?')).toBeOnTheScreen();
});

test('if the save ends while the form asks whether to cancel, the next form does not show this question', async () => {
  await openForm();
  await waitFor(() => expect(saveButton()).toBeEnabled());
  let answer = () => {};
  backend.fault({ on: 'updateUserAddress', until: new Promise<void>((resolve) => (answer = resolve)) });
  await step(() => fireEvent.changeText(screen.getByTestId('address_input_contactNumber'), '0899999999'));
  await step(() => fireEvent.press(saveButton()));
  await step(() => fireEvent.press(screen.getByTestId('address_close_button')));
  const question = 'Are you sure you want to cancel?';
  expect(screen.getByText(question)).toBeOnTheScreen();

  answer();
  await waitFor(() => expect(screen.queryByTestId('address_form')).toBeNull());
  await step(() => navigate(Routes.AddressDetails, { addressId: '5002' }));
  await screen.findByTestId('address_form');
  expect(screen.queryByText(question)).toBeNull();
});

test('a save that finishes after the form was left opens no other screen', async () => {
  const app = await openForm();
  await waitFor(() => expect(saveButton()).toBeEnabled());
  // Something else in the app is loading. This must not prevent the save.
  await step(() => app.dispatch(setLoadingAction(true)));
  let answer = () => {};
  backend.fault({ on: 'updateUserAddress', until: new Promise<void>((resolve) => (answer = resolve)) });
  await step(() => fireEvent.changeText(screen.getByTestId('address_input_contactNumber'), '0899999999'));
  await step(() => fireEvent.press(saveButton()));
  await waitFor(() => expect(backend.received('updateUserAddress')).toHaveLength(1));
  await step(goBack);
  const before = openRoutes();

  answer();
  await waitFor(() => expect(addressesOf(malee)[0]?.mobile).toBe('0899999999'));
  await passTime(100);
  expect(openRoutes()).toBe(before);
});

const type = (name: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`address_input_${name}`), text);

function typeNewAddress() {
  type('contactFirstName', 'Nok');
  type('contactLastName', 'Wattana');
  type('contactNumber', '0812345678');
  type('address', '7 Market Lane');
  // This postal code has only one sub-district, so the form chooses it automatically.
  type('postalCode', '20120');
}

async function openNewForm() {
  await step(() => navigate(Routes.AddressDetails, {}));
  await screen.findByTestId('address_form');
}

test('a new address starts with the delivery area, but for another postal code the customer must choose the area', async () => {
  await startNavigation({ signedIn: true, remote: { [BASKET_API_ENHANCEMENT]: true } });
  await step(() => chooseLocation(10900, 'Chom Phon'));
  await openNewForm();
  expect(await screen.findByText('Chom Phon')).toBeOnTheScreen();

  await step(() => type('postalCode', '10240'));
  expect(screen.getByText('Bangkok')).toBeOnTheScreen();
  for (const name of ['Chatuchak', 'Chom Phon', 'Bueng Kum', 'Bang Kapi'])
    expect(screen.queryByText(name)).toBeNull();
});

test('an unfinished new address keeps its postal code if the delivery area has changed meanwhile', async () => {
  await startNavigation({ signedIn: true });
  await step(() => chooseLocation(10500, 'Si Lom'));
  await openNewForm();
  await step(() => type('address', '7 Market Lane'));
  await openOrder();
  await goHome();

  await step(() => chooseLocation());
  await openNewForm();
  expect(screen.getByTestId('address_input_address').props.value).toBe('7 Market Lane');
  expect(screen.getByTestId('address_input_postalCode').props.value).toBe('10500');
  await passTime(100);
  expect(screen.queryByText('This field is mandatory')).toBeNull();
});

const openOrder = () => step(() => navigate(Routes.OrderDetails, sampleOrderParams));
const goHome = () => step(() => navigate(Routes.HomePage));

type App = Awaited<ReturnType<typeof startNavigation>>;

const WAYS_OUT: Record<string, (app: App) => Promise<unknown>> = {
  async 'leave it from a screen above it'() {
    await openOrder();
    await goHome();
  },
  async 'save it'() {
    const save = screen.getByRole('button', { name: 'Save' });
    await waitFor(() => expect(save).toBeEnabled());
    await step(() => fireEvent.press(save));
    await openOrder();
    await waitFor(() => expect(addressesOf(malee)).toHaveLength(4));
    await passTime(100);
    await goHome();
  },
  async 'go back from it'() {
    await openOrder();
    await step(goBack);
    await step(goBack);
  },
  async 'log out before another customer logs in'(app) {
    await openOrder();
    await step(() => app.dispatch(logoutAction()));
    await waitFor(() => expect(app.getState().account.data.accessToken).toBeFalsy());
    await signIn(app, customers[1]);
  },
};

test.each([
  ['leave it from a screen above it', '7 Market Lane'],
  ['save it', ''],
  ['go back from it', ''],
  ['log out before another customer logs in', ''],
])('if customers fill in a new address and %s, the next form has the text "%s"', async (way, found) => {
  const app = await startNavigation({ signedIn: true });
  await openNewForm();
  await step(typeNewAddress);
  await WAYS_OUT[way]?.(app);
  expect(screen.queryByTestId('address_form')).toBeNull();

  await openNewForm();
  expect(screen.getByTestId('address_input_address').props.value).toBe(found);
});

test("a position that the customer corrected by a tap on the form's map is kept when another field is changed later", async () => {
  await startNavigation({ signedIn: true, remote: { [ADDRESS_LIST_V2_ENABLED]: true } });
  await step(() => navigate(Routes.AddressList));
  async function edit(change: () => void) {
    const button = await screen.findByTestId('address_edit_5001');
    await step(() => fireEvent.press(button));
    await waitFor(() => expect(saveButton()).toBeEnabled());
    await step(change);
    // Waits until the map has looked up the address. The lookup starts after a short pause in the typing.
    await passTime(700);
    await step(() => fireEvent.press(saveButton()));
    await waitFor(() => expect(screen.queryByTestId('address_form')).toBeNull());
  }

  await edit(() => fireEvent(screen.getByTestId('map-view'), 'press', { latitude: 13.7, longitude: 100.7 }));
  await edit(() => type('contactNumber', '0899999999'));
  expect(addressesOf(malee)[0]).toMatchObject({
    mobile: '0899999999',
    latitude: 13.7,
    longitude: 100.7,
    user_latitude: 13.7,
    user_longitude: 100.7,
  });
  expect(backend.received('/geocode/')).toEqual([]);
});

test('addresses can be deleted and added in the first version of the address list', async () => {
  await startNavigation({ signedIn: true });
  await step(() => navigate(Routes.AddressList));
  await screen.findByTestId('address_row_5002');
  await step(() => fireEvent.press(screen.getAllByRole('button', { name: 'Delete' })[1] as never));
  await step(() => fireEvent.press(screen.getByText('Delete')));
  await waitFor(() => expect(screen.queryByTestId('address_row_5002')).toBeNull());

  await step(() => fireEvent.press(screen.getByTestId('address_add')));
  await screen.findByTestId('address_form');
  await step(typeNewAddress);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  await step(() => fireEvent.press(screen.getByRole('button', { name: 'Save' })));
  expect(await screen.findByTestId('address_row_6001')).toBeOnTheScreen();
});

test.each([true, false])('an open form keeps its text when all flags change from %s', async (isOn) => {
  const set = (isOn: boolean) =>
    setRemoteValues(Object.fromEntries(Object.values(customerFlags).map((flag) => [flag, isOn])));
  const app = await startNavigation({ signedIn: true });
  set(isOn);
  await step(() => navigate(Routes.AddressList, { withCheckbox: true }));
  await step(() => fireEvent.press(screen.getByTestId('address_edit_5001')));
  await screen.findByTestId('address_form');
  await step(() => type('contactNumber', '0899999999'));

  set(!isOn);
  await step(() => app.dispatch(setFlagsAction({})));
  expect(await screen.findByDisplayValue('089 999 9999')).toBeOnTheScreen();
  await step(() => fireEvent.press(saveButton()));
  await waitFor(() => expect(addressesOf(malee)[0]).toMatchObject({ mobile: '0899999999' }));
});
