import { useDispatchWhen } from '@/core/useDispatchWhen';
import { clearSearchVariablesAction, setCategoryNameAction, setEventDataAction } from '../actions';

export function useClearSearchVariables(when: boolean) {
  useDispatchWhen(when, () => setEventDataAction(null));
  useDispatchWhen(when, clearSearchVariablesAction);
  // A category's list that went with its tab has not taken its name back, and the tab bar would still show it.
  useDispatchWhen(when, () => setCategoryNameAction());
}
