import { currentEnv, isTestEnvironment } from '@/configuration/environment';
import { ANALYTICS_FLAG } from '@/configuration/flags/flagKeys';
import { getDebugMenuToggle } from '@/configuration/flags/getFeatureToggle';

/** Only development and qa builds can switch analytics off, in the debug menu. */
export const enabledAnalytics = () => !isTestEnvironment(currentEnv) || getDebugMenuToggle(ANALYTICS_FLAG);
