import { call, put, select } from 'typed-redux-saga';
import { queryLookUp, required } from '@/clients/library/request';
import { apolloClient, userServiceClient } from '@/clients/registry';
import { onLatest } from '@/core/watchers';
import { showSuccess } from '@/design/flashMessage/outcomeMessages';
import { checkAppErrorAction, setLoadingAction } from '@/features/app/actions';
import { untilLogout } from '@/features/auth/untilLogout';
import * as actions from '../actions';
import {
  GET_CUSTOMER_BANK_INFO,
  GET_CUSTOMER_REFUND_PREFERENCE,
  REMOVE_BANK_ACCOUNT,
  UPDATE_CUSTOMER_BANK_DETAILS,
  UPDATE_CUSTOMER_REFUND_PREFERENCE,
} from '../documents';
import { selectAccountAccessToken, selectAccountCustomerId, selectAccountData } from '../selectors';
import type { CustomerBank, RefundPreference } from '../types';
import { NO_ACCOUNT } from './banks';

/** Runs a signed-in customer's call under the app's loading mark, and tells whether it went through. */
function* asCustomer(work: (accessToken: string) => Generator) {
  try {
    yield* put(setLoadingAction(true));
    const accessToken = yield* select(selectAccountAccessToken);
    if (accessToken) yield* call(work, accessToken);
    return true;
  } catch (failure) {
    yield* put(checkAppErrorAction(failure));
    return false;
  } finally {
    yield* put(setLoadingAction(false));
  }
}

function* getCustomerBankSaga({ payload }: ReturnType<typeof actions.getCustomerBankAction>) {
  const isLoaded = yield* asCustomer(function* (accessToken) {
    if (!(yield* select(selectAccountCustomerId))) return;
    const data = yield* call(() =>
      queryLookUp<{ getCustomerBankInfo: CustomerBank | null }>(apolloClient, GET_CUSTOMER_BANK_INFO, {
        accessToken,
      }),
    );
    yield* put(actions.setCustomerBankAction(required(data).getCustomerBankInfo ?? NO_ACCOUNT));
  });
  payload?.onSettled(isLoaded);
}

const updateCustomerBankSaga = ({ payload }: ReturnType<typeof actions.updateCustomerBankAction>) =>
  asCustomer(function* (accessToken) {
    const { accountNumber, accountName, bankName } = payload;
    if (!accountNumber || !accountName || !bankName) return;
    const variables = { accessToken, accountNumber, accountName, bankName };
    const { data } = yield* call(() =>
      apolloClient.mutate({ mutation: UPDATE_CUSTOMER_BANK_DETAILS, variables }),
    );
    if (!data?.updateCustomerBankInfo?.accountNumber) return;
    yield* put(actions.setCustomerBankAction(data.updateCustomerBankInfo));
    showSuccess('bankInfo.message.bankInfoSaved');
    payload.onSaved?.();
  });

function* getRefundOptionSaga({ payload }: ReturnType<typeof actions.getRefundOptionSagaAction>) {
  const isLoaded = yield* asCustomer(function* () {
    const data = yield* call(() =>
      queryLookUp<{ getRefundPreference: RefundPreference | null }>(
        userServiceClient,
        GET_CUSTOMER_REFUND_PREFERENCE,
      ),
    );
    if (data?.getRefundPreference) yield* put(actions.setRefundOptionAction(data.getRefundPreference));
  });
  payload?.onSettled(isLoaded);
}

function* updateRefundOptionSaga({ payload }: ReturnType<typeof actions.updateRefundOptionAction>) {
  const { onSaved, ...updateRefundPreferenceInput } = payload;
  const isAnswered = yield* asCustomer(function* () {
    const variables = { updateRefundPreferenceInput };
    const { data } = yield* call(() =>
      userServiceClient.mutate({ mutation: UPDATE_CUSTOMER_REFUND_PREFERENCE, variables }),
    );
    if (!data?.updateRefundPreference) return;
    yield* put(actions.setRefundOptionAction(data.updateRefundPreference));
    showSuccess('refundOptions.confirmationMessage');
    onSaved?.();
  });
  if (isAnswered) yield* put(actions.getRefundOptionSagaAction());
}

function* deleleAccountDetailSaga() {
  yield* asCustomer(function* () {
    yield* call(() => userServiceClient.mutate({ mutation: REMOVE_BANK_ACCOUNT }));
    // The record that follows may not come, or may be none.
    const { refundPreference: held } = yield* select(selectAccountData);
    if (held) yield* put(actions.setRefundOptionAction({ ...held, ...NO_ACCOUNT }));
    showSuccess('refundOptions.deletedMessage');
  });
  yield* put(actions.getRefundOptionSagaAction());
}

export const bankInfoSagas = [
  onLatest(actions.getCustomerBankAction, untilLogout(getCustomerBankSaga)),
  onLatest(actions.updateCustomerBankAction, untilLogout(updateCustomerBankSaga)),
];

export const refundOptionSagas = [
  onLatest(actions.getRefundOptionSagaAction, untilLogout(getRefundOptionSaga)),
  onLatest(actions.updateRefundOptionAction, untilLogout(updateRefundOptionSaga)),
  onLatest(actions.deleteBankDetailAction, untilLogout(deleleAccountDetailSaga)),
];
