import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { useLoadWhen } from '@/core/useLoadWhen';
import { usePreventingScreenshots } from '@/navigation/hooks/screenHooks';
import type { AppNavigation } from '@/navigation/types';
import type { getCustomerBankAction, getRefundOptionSagaAction } from '../actions';
import { selectAccountAccessToken, selectAccountCustomerId } from '../selectors';

/**
 * Loads a bank account each time its screen is in front, and prevents screenshots there. Returns a function that loads the
 * account again.
 */
export function useBankLoad(loadAction: typeof getCustomerBankAction | typeof getRefundOptionSagaAction) {
  const dispatch = useDispatch();
  const token = useAppSelector(selectAccountAccessToken);
  const customerId = useAppSelector(selectAccountCustomerId);

  usePreventingScreenshots(dispatch, useNavigation<AppNavigation>());
  useLoadWhen(useIsFocused() && token, loadAction, [customerId]);

  return () => void dispatch(loadAction());
}
