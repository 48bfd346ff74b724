import { customers } from '@backend/data/customers';
import {
  addressesOf,
  deleteAddress,
  markAsDefault,
  saveAddress,
} from '@backend/services/addresses/addressBook';
import { STALL } from '@test/addresses';
import { backend } from '@test/backend';
import { soon, startShopping } from '@test/basket';
import { BASKET_API_ENHANCEMENT } from '@/configuration/flags/flagKeys';
import { setChangingDefaultAddressAndZipCodeLoading } from '@/features/location/actions';
import { trackEventAction } from '@/tracking/actions';
import * as actions from '../../actions';

type App = Awaited<ReturnType<typeof startShopping>>;

const [malee] = customers;

const book = (app: App) => app.getState().account.address;
const settled = (app: App) => soon(() => expect(book(app).addressesLoading).toBe(false));

async function load(app: App, selectAddressId?: string) {
  app.dispatch(actions.getAddressesAction({ refresh: true, selectAddressId }));
  await settled(app);
  return book(app).defaultAddress?.id;
}

describe('the chosen address', () => {
  it('is the default one in the delivery location, else the first there, unless one is asked for', async () => {
    const { id } = saveAddress(malee, { ...STALL, isDefault: true });
    const app = await startShopping();
    expect(await load(app)).toBe(id);

    markAsDefault(malee, '5002');
    app.dispatch(actions.setDefaultAddressAction(null));
    expect(await load(app)).toBe('5001');
    expect(await load(app, '5002')).toBe('5002');
    expect(await load(app, 'unknown')).toBe('5002');
  });

  it('is dropped when the service no longer has it', async () => {
    const app = await startShopping();
    await load(app, '5002');
    deleteAddress(malee, '5002');
    expect(await load(app)).toBe('5001');
    deleteAddress(malee, '5001');
    expect(await load(app)).toBeUndefined();
  });

  it('outlives a failed load, which empties the list and lets the customer check out', async () => {
    const app = await startShopping();
    await load(app);
    app.dispatch(setChangingDefaultAddressAndZipCodeLoading(true));
    backend.fault({ on: 'getUserAddresses', reply: { data: null } });
    expect(await load(app)).toBe('5001');
    expect(book(app)).toMatchObject({ addresses: [], hasLoadFailed: true });
    expect(app.getState().multiStore.isChangingDefaultAddressAndZipCodeLoading).toBe(false);
  });
});

test.each([true, false])(
  'deleting the default removes it, also when handing the mark on fails: %s',
  async (fails) => {
    const app = await startShopping();
    await load(app);
    if (fails) backend.fault({ on: 'markAddressAsDefault', reply: { errors: [{ message: 'No' }] } });
    app.dispatch(actions.deleteAddressAction({ id: '5001', addressIndex: 0 }));
    await soon(() => expect(book(app).addressSaved).toBe(true));
    expect(book(app)).toMatchObject({ addresses: [{ id: '5002', isDefault: !fails }], defaultAddress: null });
    expect(addressesOf(malee)).toMatchObject([{ id: '5002', isDefault: !fails }]);
  },
);

describe('saving', () => {
  it('chooses the new address, and tells analytics nothing personal', async () => {
    const app = await startShopping();
    const onSubmit = jest.fn();
    app.dispatch(actions.submitUserServiceAddressAction({ address: STALL, onSubmit }));
    await soon(() => expect(book(app).defaultAddress?.id).toBe('6001'));
    expect(onSubmit).toHaveBeenCalledWith(10240, '6001');
    const event = app.seen(trackEventAction).find(({ payload }) => payload.name === 'addressCreated');
    expect(JSON.parse(String(event?.payload.dict?.address))).toMatchObject({
      firstName: 'none',
      address1: 'none',
      zip: '10240',
    });
  });

  it('sends a new address once when the reply is lost, and reports no success that it cannot see', async () => {
    const app = await startShopping();
    const onSubmit = jest.fn();
    backend.fault({ on: '/graphql', status: 503 });
    backend.fault({ on: 'createUserAddress', loseReply: true });
    app.dispatch(setChangingDefaultAddressAndZipCodeLoading(true));
    app.dispatch(actions.submitUserServiceAddressAction({ address: STALL, onSubmit }));
    await soon(() => expect(app.texts()).toContain('Oops, something went wrong'));
    expect(addressesOf(malee)).toHaveLength(3);
    expect(onSubmit).not.toHaveBeenCalled();
    expect(app.getState().multiStore.isChangingDefaultAddressAndZipCodeLoading).toBe(false);
  });

  it.each([true, false])(
    'a second try takes up an unconfirmed save of the same customer: %s',
    async (isSame) => {
      const app = await startShopping();
      backend.fault({ on: 'createUserAddress', loseReply: true, times: 1 });
      backend.fault({ on: 'getUserAddresses', status: 503, times: 1 });
      app.dispatch(actions.submitUserServiceAddressAction({ address: STALL }));
      await soon(() => expect(app.texts()).toContain('Oops, something went wrong'));

      if (!isSame) app.dispatch(actions.clearAddressesInfoAction());
      app.dispatch(actions.submitUserServiceAddressAction({ address: STALL }));
      await soon(() => expect(book(app).defaultAddress).toBeTruthy());
      expect(addressesOf(malee)).toHaveLength(isSame ? 3 : 4);
    },
  );
});

describe.each([true, false])('areas, from the store areas: %s', (isEnhanced) => {
  it('tells the provinces of a shared postal code apart, and keeps only the latest lookup', async () => {
    const app = await startShopping({ remote: { [BASKET_API_ENHANCEMENT]: isEnhanced } });
    app.dispatch(actions.getProvinceDistrictListAction());
    await settled(app);
    app.dispatch(
      actions.getProvinceDistrictForPostalCodeAction({
        zipCode: '58130',
        provinceId: '50',
        districtId: '5025',
      }),
    );
    await settled(app);
    expect(book(app).currentProvinceDistrict).toMatchObject({
      provinces: [{ id: '58' }, { id: '50' }],
      subDistricts: [{ nameEn: 'Ban Chan' }],
    });

    backend.fault({ on: 'getSubDistrictsByDistrictId', delayMs: 100, times: 1 });
    app.dispatch(actions.getSubDistrictByDistrictIdAction({ zipCode: '58130', districtId: '5803' }));
    app.dispatch(actions.getProvinceDistrictForPostalCodeAction({ zipCode: '10240', districtId: '1027' }));
    await new Promise((resolve) => setTimeout(resolve, 300));
    expect(book(app).currentProvinceDistrict).toMatchObject({
      id: '10240',
      subDistricts: [{ nameEn: 'Khlong Kum' }],
    });
  });
});
