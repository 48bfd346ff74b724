import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { getTmwTokenAction } from '../actions';
import { selectAccountAccessToken } from '../selectors';

export function useTmwAccessToken() {
  const dispatch = useDispatch();
  const isTmwEnabled = useAppSelector((state) => !!selectAccountAccessToken(state));
  function fetchTmwAccessToken() {
    if (isTmwEnabled) dispatch(getTmwTokenAction());
  }
  return { isTmwEnabled, fetchTmwAccessToken };
}
