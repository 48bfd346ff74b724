import type { Fault } from '@backend/core/faults';
import { customers } from '@backend/data/customers';
import {
  addressesOf,
  deleteAddress,
  markAsDefault,
  saveAddress,
} from '@backend/services/addresses/addressBook';
import { eventsReceived } from '@backend/services/analytics';
import { basketOf } from '@backend/services/basket/baskets';
import { STALL } from '@test/addresses';
import { backend } from '@test/backend';
import { soon, startShopping } from '@test/basket';
import { BASKET_API_ENHANCEMENT } from '@/configuration/flags/flagKeys';
import { outcomeOf, resultOf, succeeds } from '@/core/outcomes';
import * as actions from '../../actions';
import { selectAddressesStanding } from '../../selectors';

type App = Awaited<ReturnType<typeof startShopping>>;

const [malee] = customers;

const book = (app: App) => app.getState().account.address;
const settled = (app: App) => soon(() => expect(book(app).addressesLoading).toBe(false));

async function load(app: App, selectAddressId?: string) {
  app.dispatch(actions.getAddressesAction({ refresh: true, selectAddressId }));
  await settled(app);
  return book(app).defaultAddress?.id;
}

describe('choosing an address', () => {
  it('a requested address is chosen, otherwise the default one in the delivery location, otherwise the first one there', async () => {
    const { id } = saveAddress(malee, { ...STALL, isDefault: true });
    const app = await startShopping();
    expect(await load(app)).toBe(id);

    markAsDefault(malee, '5002');
    app.dispatch(actions.setDefaultAddressAction(null));
    expect(await load(app)).toBe('5001');
    expect(await load(app, '5002')).toBe('5002');
    expect(await load(app, 'unknown')).toBe('5002');
  });

  it('another address is chosen if the service no longer has the chosen one', async () => {
    const app = await startShopping();
    await load(app, '5002');
    deleteAddress(malee, '5002');
    expect(await load(app)).toBe('5001');
    deleteAddress(malee, '5001');
    expect(await load(app)).toBe('5003');
    deleteAddress(malee, '5003');
    expect(await load(app)).toBeUndefined();
  });

  it('the chosen address stays the same after a restart, and one message appears if another device has deleted it', async () => {
    const { id } = saveAddress(malee, STALL);
    const app = await startShopping();
    await load(app, id);
    await app.quit();
    const next = await startShopping();
    expect(await load(next)).toBe(id);

    await next.quit();
    deleteAddress(malee, id);
    const last = await startShopping();
    for (const _ of [1, 2]) expect(await load(last)).toBe('5001');
    expect(last.texts()).toEqual([expect.stringContaining('has been deleted')]);
  });

  it('a failed load keeps the list and the chosen address; a list that never loaded is marked as failed, not as empty', async () => {
    const app = await startShopping();
    const mend = backend.fault({ on: 'getUserAddresses', reply: { data: null } });
    await load(app);
    expect([book(app).addresses.length, selectAddressesStanding(app.getState())]).toEqual([0, 'failed']);
    mend();
    await load(app);
    backend.fault({ on: 'getUserAddresses', reply: { data: null } });
    expect(await load(app)).toBe('5001');
    expect([book(app).addresses.length, selectAddressesStanding(app.getState())]).toEqual([3, 'loaded']);
  });
});

describe('deleting the default address', () => {
  it.each<[string, Fault[], boolean]>([
    ['the service replies', [], true],
    ['the reply is lost', [{ on: 'deleteUserAddress', loseReply: true }], true],
    [
      'no other address can become the default one',
      [{ on: 'markAddressAsDefault', reply: { errors: [{ message: 'No' }] } }],
      false,
    ],
  ])('the address is removed everywhere if %s', async (_, faults, isHandedOn) => {
    const app = await startShopping();
    await load(app);
    for (const fault of faults) backend.fault(fault);
    expect(await succeeds(actions.deleteAddressAction({ id: '5001', addressIndex: 0 }))).toBe(true);
    const left = [
      { id: '5002', isDefault: isHandedOn },
      { id: '5003', isDefault: false },
    ];
    expect(book(app)).toMatchObject({ addresses: left, defaultAddress: { id: '5003' } });
    expect(addressesOf(malee)).toMatchObject(left);
  });

  it('the deletion succeeds if another device has already deleted the address', async () => {
    const app = await startShopping();
    await load(app);
    deleteAddress(malee, '5001');
    expect(await succeeds(actions.deleteAddressAction({ id: '5001', addressIndex: 0 }))).toBe(true);
    expect(book(app)).toMatchObject({
      addresses: [{ id: '5002' }, { id: '5003' }],
      defaultAddress: { id: '5003' },
    });
  });
});

describe('delivering to an address', () => {
  const isChanging = (app: App) => app.getState().multiStore.isChangingDefaultAddressAndZipCodeLoading;
  const office = {
    addressId: '5002',
    newZipCode: 10500,
    subdistrict: 'สีลม',
    isSwitching: true,
    isCreatingNew: false,
  };

  it('the location, the stores and the basket change, even if another screen loads the addresses meanwhile', async () => {
    const app = await startShopping({ basket: { 21104: 2 } });
    const outcome = outcomeOf(actions.deliverToAddressAction(office));
    expect(isChanging(app)).toBe(true);
    await soon(() => expect(app.getState().multiStore.zipCode).toBe(10500));
    app.dispatch(actions.getAddressesAction({ refresh: true }));
    expect(await outcome).toMatchObject({ is: 'done' });
    expect(isChanging(app)).toBe(false);
    expect(book(app).defaultAddress?.id).toBe('5002');
    await soon(() => expect(basketOf().storeCodes).toEqual(['02']));
  });

  it.each(['/store-areas', 'GetStoresByZipcodeSubdistrict'])(
    'nothing changes, a message appears and the checkout is unlocked if %s fails',
    async (on) => {
      const app = await startShopping();
      await load(app);
      backend.fault({ on, status: 400 });
      await outcomeOf(actions.deliverToAddressAction(office));
      expect(app.texts()).toEqual(['Your delivery area could not be changed. Please try again.']);
      expect([isChanging(app), app.getState().multiStore.zipCode]).toEqual([false, 10240]);
      expect(book(app).defaultAddress?.id).toBe('5001');
    },
  );
});

describe('saving an address', () => {
  it('the delivery does not change if the area of a new address cannot be loaded', async () => {
    const app = await startShopping();
    await load(app);
    const address = { ...STALL, zip: '10500', district_id: '1004', subDistrict_id: '100402' };
    backend.fault({ on: '/store-areas', status: 400 });
    const addressId = await resultOf<string>(actions.submitUserServiceAddressAction({ address }));
    const choice = { newZipCode: 10500, subdistrict: 'สีลม', isSwitching: false, isCreatingNew: true };
    await outcomeOf(actions.deliverToAddressAction({ ...choice, addressId: String(addressId) }));
    await settled(app);
    expect([book(app).addresses.length, book(app).defaultAddress?.id]).toEqual([4, '5001']);
  });

  it('a new address is chosen, and no personal data is sent to analytics', async () => {
    const app = await startShopping();
    const saving = outcomeOf(actions.submitUserServiceAddressAction({ address: STALL }));
    expect(await saving).toEqual({ is: 'done', result: '6001' });
    await soon(() => expect(book(app).defaultAddress?.id).toBe('6001'));
    await soon(() => expect(eventsReceived('addressCreated')).toHaveLength(1));
    expect(JSON.parse(String(eventsReceived('addressCreated')[0]?.address))).toMatchObject({
      firstName: 'none',
      address1: 'none',
      zip: '10240',
    });
  });

  it('a new address is created if the edited one was deleted on another device', async () => {
    const app = await startShopping();
    await load(app);
    deleteAddress(malee, '5002');
    const saving = outcomeOf(actions.submitUserServiceAddressAction({ address: STALL, id: '5002' }));
    expect(await saving).toEqual({ is: 'done', result: '6001' });
    expect(addressesOf(malee)).toMatchObject([{ id: '5001' }, { id: '5003' }, { id: '6001' }]);
    expect(app.texts()).not.toContain('Oops, something went wrong');
  });

  it('the changes that another device has made since the form was opened are kept', async () => {
    await startShopping();
    const before = { ...STALL, company: 'Nok & Co' };
    const { id } = saveAddress(malee, before);
    saveAddress(malee, { ...before, mobile: '0899999999', company: 'Nok Ltd' }, id);
    markAsDefault(malee, id);
    const address = { ...before, address1: '9 New Road', company: '' };
    expect(await succeeds(actions.submitUserServiceAddressAction({ id, before, address }))).toBe(true);
    expect(addressesOf(malee).find((held) => held.id === id)).toMatchObject({
      ...{ address1: '9 New Road', company: '', mobile: '0899999999', isDefault: true },
    });
  });

  it('only one address is created if the reply is lost, and the app reports no success that it cannot verify', async () => {
    const app = await startShopping();
    backend.fault({ on: '/graphql', status: 503 });
    backend.fault({ on: 'createUserAddress', loseReply: true });
    expect(await succeeds(actions.submitUserServiceAddressAction({ address: STALL }))).toBe(false);
    expect(app.texts()).toContainEqual(expect.stringContaining('could not confirm'));
    expect(addressesOf(malee)).toHaveLength(4);
  });
});

describe.each([true, false])('areas, loaded from the store areas: %s', (isEnhanced) => {
  it('provinces that share a postal code are kept separate, and only the latest lookup is stored', async () => {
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
