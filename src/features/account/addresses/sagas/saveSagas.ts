import { CombinedGraphQLErrors } from '@apollo/client';
import { call, put, select } from 'typed-redux-saga';
import { SEND_AND_CHECK } from '@/clients/graphql/sendOnce';
import { sendAndCheck } from '@/clients/lostReply';
import { userServiceClient } from '@/clients/registry';
import { onEvery, onOneAtATime } from '@/core/watchers';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { checkAppErrorAction, setLoadingAction } from '@/features/app/actions';
import { untilLogout } from '@/features/auth/untilLogout';
import { setChangingDefaultAddressAndZipCodeLoading } from '@/features/location/actions';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import * as actions from '../../actions';
import { selectAccountAccessToken, selectAddresses } from '../../selectors';
import type { AddressInput } from '../../types';
import { addressForAnalytics } from '../analytics';
import { CREATE_USER_ADDRESS_USER_SERVICE, UPDATE_USER_ADDRESS_USER_SERVICE } from '../documents';
import { showSaved } from '../messages';
import { fetchAddresses } from './listSagas';

/** Set while the service may hold an address of this customer that it never confirmed. */
let isInDoubt = false;

function forgetDoubt() {
  isInDoubt = false;
}

async function idOfSavedTwin(address: AddressInput) {
  const same = (one?: string | null, other?: string | null) => (one ?? '') === (other ?? '');
  const twin = (await fetchAddresses()).findLast(
    (held) =>
      same(held.subDistrict?.id, address.subDistrict_id) &&
      (['firstName', 'lastName', 'address1', 'address2'] as const).every((name) =>
        same(held[name], address[name]),
      ),
  );
  return twin?.id;
}

async function sendAddress(address: AddressInput) {
  const { data } = await userServiceClient.mutate({
    mutation: CREATE_USER_ADDRESS_USER_SERVICE,
    variables: { createAddressInput: address },
    context: SEND_AND_CHECK,
  });
  return data?.createUserAddress?.id;
}

function* createAddress(address: AddressInput) {
  const held = yield* select(selectAddresses);
  try {
    const addressId = yield* sendAndCheck({
      send: () => sendAddress(address),
      find: () =>
        idOfSavedTwin(address).then((twin) => (held.some(({ id }) => id === twin) ? undefined : twin)),
    });
    isInDoubt = false;
    return addressId;
  } catch (failure) {
    isInDoubt ||= !CombinedGraphQLErrors.is(failure);
    throw failure;
  }
}

/** Gives the id of the saved address. A second try after a lost reply updates what the first one made. */
function* saveAddress(address: AddressInput, id?: string) {
  const addressId = id || (isInDoubt ? yield* call(idOfSavedTwin, address) : undefined);
  if (!addressId) return yield* createAddress(address);
  const variables = { addressId, updateAddressInput: address };
  yield* call(() => userServiceClient.mutate({ mutation: UPDATE_USER_ADDRESS_USER_SERVICE, variables }));
  if (!id) isInDoubt = false;
  return addressId;
}

function* reportFailedSave(failure: unknown) {
  yield* put(checkAppErrorAction(failure));
  yield* put(setChangingDefaultAddressAndZipCodeLoading(false));
  showText('warning', 'global.message.somethingWentWrong');
}

function* submitUserServiceAddressSaga({
  payload,
}: ReturnType<typeof actions.submitUserServiceAddressAction>) {
  const { address, id, onSubmit } = payload;
  if (!(yield* select(selectAccountAccessToken))) return;
  let addressId: string | undefined;
  try {
    yield* put(actions.setAddressesLoading(true));
    addressId = yield* saveAddress(address, id);
  } catch (failure) {
    return yield* reportFailedSave(failure);
  } finally {
    yield* put(actions.setAddressesLoading(false));
  }

  const addressesTotal = (yield* select(selectAddresses)).length;
  yield* put(
    trackEventAction({
      name: addressId && !id ? AnalyticEvents.ADDRESS_CREATED : AnalyticEvents.ADDRESS_EDITED,
      dict: { addressesTotal, addressId, address: addressForAnalytics(address) },
    }),
  );
  yield* put(actions.getAddressesAction({ refresh: true, selectAddressId: addressId }));
  showSaved();
  onSubmit?.(Number(address.zip), addressId ?? '');
}

/** The first generation: it neither reloads the list nor reports a success. */
function* submitUpdateAddressSaga({ payload }: ReturnType<typeof actions.submitUpdateAddressAction>) {
  try {
    yield* put(setLoadingAction(true));
    if (yield* select(selectAccountAccessToken)) yield* call(saveAddress, payload.address, payload.id);
  } catch (failure) {
    yield* reportFailedSave(failure);
  } finally {
    yield* put(setLoadingAction(false));
  }
}

export const submitUpdateAddressSagas = [
  onOneAtATime(
    actions.submitUserServiceAddressAction,
    ({ payload }) => payload.id ?? 'new',
    untilLogout(submitUserServiceAddressSaga),
  ),
  onEvery(actions.submitUpdateAddressAction, untilLogout(submitUpdateAddressSaga)),
  onEvery(actions.clearAddressesInfoAction, forgetDoubt),
];
