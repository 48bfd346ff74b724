import { useAppSelector } from '@/core/storeHooks';
import { getFeatureToggle } from './getFeatureToggle';

/**
 * `getFeatureToggle` for components. The compiler would keep a plain call's first answer; this one is
 * asked again whenever the store changes, as it does when the remote values arrive.
 */
export const useFeatureToggle = (...question: Parameters<typeof getFeatureToggle>) =>
  useAppSelector(() => getFeatureToggle(...question));
