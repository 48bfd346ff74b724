import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { usePreventingScreenshots } from '@/navigation/hooks/screenHooks';
import type { AppNavigation } from '@/navigation/types';
import type { getCustomerBankAction, getRefundOptionSagaAction } from '../actions';
import { selectAccountAccessToken, selectAccountCustomerId } from '../selectors';

/** Loads a bank account whenever its screen comes to the front, and forbids screenshots there. */
export function useBankLoad(loadAction: typeof getCustomerBankAction | typeof getRefundOptionSagaAction) {
  const dispatch = useDispatch();
  const token = useAppSelector(selectAccountAccessToken);
  const customerId = useAppSelector(selectAccountCustomerId);
  const [hasFailed, setFailed] = useState(false);
  const load = () => loadAction({ onSettled: (isLoaded) => setFailed(!isLoaded) });

  usePreventingScreenshots(dispatch, useNavigation<AppNavigation>());
  useDispatchWhen(useIsFocused() && token, load, [token, customerId]);

  return { hasFailed, loadData: () => void dispatch(load()) };
}
