import { useNavigationState, useRoute } from '@react-navigation/native';
import { Routes } from '../routes';

/** For what stands beside the tabs: the root stack can hold several sets of them. */
export function useIsTopmostMain() {
  const { key } = useRoute();
  return useNavigationState(({ routes }) => routes.findLast(({ name }) => name === Routes.Main)?.key === key);
}
