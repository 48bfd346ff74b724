import { customers } from '@backend/data/customers';
import { addressesOf, deleteAddress, saveAddress } from '@backend/services/addresses/addressBook';
import { fillBasket } from '@backend/services/basket/baskets';
import { STALL } from '@test/addresses';
import { backend } from '@test/backend';
import { sampleProducts } from '@test/basket';
import { pass, stopClock, until } from '@test/fakeClock';
import { chooseLocation } from '@test/location';
import { startNavigation, step } from '@test/navigation';
import { signIn } from '@test/session';
import { fireEvent, screen } from '@testing-library/react-native';
import { setFlagsAction } from '@/configuration/flags/actions';
import * as flags from '@/configuration/flags/flagKeys';
import { createDirectCheckoutAction } from '@/features/checkout/actions';
import type { ProductContract } from '@/features/product/types';
import { goBack, navigate, navigationRef } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { segmentClient } from '@/tracking/segmentClient';
import { getAddressesAction } from '../actions';

const [malee] = customers;

/**
 * The combinations of the map flags. `BC_ENABLE_MAP_GEOFENCING` has no effect without `BC_ENABLE_MAP_ENHANCEMENT`, so it is not
 * tested alone.
 */
const MAPS = [
  [],
  [flags.BC_ENABLE_MAP_ENHANCEMENT],
  [flags.BC_ENABLE_MAP_ENHANCEMENT, flags.BC_ENABLE_MAP_GEOFENCING],
];
const OTHERS = [
  flags.ADDRESS_LIST_V2_ENABLED,
  flags.BASKET_DELIVERY_ADDRESS_ENABLED,
  flags.NEW_ADDRESS_FLOW_ENABLED,
];
const combinations = OTHERS.reduce(
  (sets, flag) => sets.flatMap((set) => [set, [...set, flag]]),
  MAPS as string[][],
);

const TYPED = {
  contactFirstName: 'Nok',
  contactLastName: 'Wattana',
  contactNumber: '0812345678',
  address: '7 Market Lane',
};

const button = (name: string) =>
  screen.queryAllByRole('button', { name, disabled: false, busy: false }).at(-1);
const isInForm = () => !!screen.queryByTestId('address_form');
const checkoutPage = () => screen.queryByTestId('webview_content');

/** On each screen, the button that brings the customer closer to the payment. */
const WAYS_ON: Record<string, () => ReturnType<typeof button> | null> = {
  [Routes.BasketMain]: () => button('Make Payment') ?? screen.queryByText(/Complete my address/),
  [Routes.AddressList]: () => button(isInForm() ? 'Save' : 'Confirm'),
  [Routes.AddressDetails]: () => button('Save'),
  [Routes.MapFullView]: () => button('Use this location'),
};

function fillForm() {
  for (const [name, text] of Object.entries(TYPED)) {
    const input = screen.getByTestId(`address_input_${name}`);
    if (input.props.value === '') fireEvent.changeText(input, text);
  }
}

function findWayOn() {
  const route = navigationRef.getCurrentRoute()?.name ?? '';
  if (route !== Routes.MapFullView && isInForm()) fillForm();
  return WAYS_ON[route]?.();
}

type Held = { mobile: string; province: object };

/** Simulates older records, in which an address without a phone number also has no province. */
const withGaps = ({ data }: { data: { getUserAddresses: Held[] } }) => ({
  data: {
    getUserAddresses: data.getUserAddresses.map((held) => (held.mobile ? held : { ...held, province: null })),
  },
});

async function reachPayment() {
  for (let presses = 0; presses < 9; presses++) {
    const wayOn = await until(() => checkoutPage() ?? findWayOn());
    if (checkoutPage()) return step(goBack);
    await step(() => fireEvent.press(wayOn));
    await pass(500, 250);
  }
  throw new Error('The customer goes round in circles');
}

stopClock();
beforeEach(() => void jest.spyOn(segmentClient, 'track').mockResolvedValue(undefined));

test.each(combinations.map((on) => [on.join(', ') || 'none', on] as const))(
  'the customer can always reach the payment, with these address flags on: %s',
  async (_, on) => {
    const own = Object.fromEntries([...OTHERS, ...MAPS.flat()].map((flag) => [flag, on.includes(flag)]));
    const app = await startNavigation({
      remote: {
        ...own,
        // Loads the areas, so that a new address starts with the customer's delivery area.
        [flags.BASKET_API_ENHANCEMENT]: true,
        [flags.BC_ENABLE_ADDRESS_FORM_V2]: true,
        [flags.BC_ENABLE_ADDRESS_V2_INSTALMENT_FLOW]: true,
      },
    });
    await step(() => {
      app.dispatch(setFlagsAction(own));
      void chooseLocation();
    });
    const openBasket = () => step(() => navigate(Routes.Basket, { screen: Routes.BasketMain }));
    const [product] = sampleProducts(({ id }) => id === '82201') as unknown as ProductContract[];
    const buyOnInstalments = () =>
      step(() => {
        // Leaves the basket first, so that the test does not press the basket's "Make Payment" button.
        navigate(Routes.More, { screen: Routes.MoreList });
        if (product) app.dispatch(createDirectCheckoutAction({ product }));
      });
    // Changes the addresses on the server, as another device would do, and then loads them.
    const haveAddresses = (book: object[]) => {
      for (const { id } of addressesOf(malee)) deleteAddress(malee, id);
      for (const address of book) saveAddress(malee, address);
      return step(() => app.dispatch(getAddressesAction({ refresh: true })));
    };

    const isBasketWhole = [flags.BASKET_DELIVERY_ADDRESS_ENABLED, flags.NEW_ADDRESS_FLOW_ENABLED].every(
      (flag) => own[flag],
    );
    // `BASKET_DELIVERY_ADDRESS_ENABLED` and `NEW_ADDRESS_FLOW_ENABLED` affect only the basket, so buying on instalments is
    // tested with only one combination of these flags.
    const ways = isBasketWhole ? [openBasket, buyOnInstalments] : [openBasket];

    // A visitor signs in at the basket.
    fillBasket({ '31102': 6 });
    await openBasket();
    await signIn(app);
    backend.fault({ on: 'getUserAddresses', change: withGaps });
    for (const book of [[], [{ ...STALL, mobile: '', user_latitude: 0, user_longitude: 0 }]])
      for (const buy of ways) {
        await haveAddresses(book);
        await buy();
        await reachPayment();
      }
  },
);
