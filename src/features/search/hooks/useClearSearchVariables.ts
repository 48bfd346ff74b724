import { useDispatchWhen } from '@/core/useDispatchWhen';
import { clearSearchVariablesAction, setEventDataAction } from '../actions';

export function useClearSearchVariables(when: boolean) {
  useDispatchWhen(when, () => setEventDataAction(null));
  useDispatchWhen(when, clearSearchVariablesAction);
}
