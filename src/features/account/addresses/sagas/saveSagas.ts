import { call, put, select } from 'typed-redux-saga';
import { SEND_ONCE } from '@/clients/graphql/sendOnce';
import { userServiceClient } from '@/clients/registry';
import { onEvery, onLatest } from '@/core/watchers';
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

/** Gives the id of the saved address. */
async function saveAddress(address: AddressInput, id?: string) {
  if (id) {
    const variables = { addressId: id, updateAddressInput: address };
    await userServiceClient.mutate({ mutation: UPDATE_USER_ADDRESS_USER_SERVICE, variables });
    return id;
  }
  const { data } = await userServiceClient.mutate({
    mutation: CREATE_USER_ADDRESS_USER_SERVICE,
    variables: { createAddressInput: address },
    context: SEND_ONCE,
  });
  return data?.createUserAddress?.id;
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
    addressId = yield* call(saveAddress, address, id);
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
  onLatest(actions.submitUserServiceAddressAction, untilLogout(submitUserServiceAddressSaga)),
  onEvery(actions.submitUpdateAddressAction, untilLogout(submitUpdateAddressSaga)),
];
