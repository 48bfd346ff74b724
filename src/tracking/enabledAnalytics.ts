import { currentEnv, isTestEnvironment } from '@/configuration/environment';
import { ANALYTICS_FLAG } from '@/configuration/flags/flagKeys';
import { getDebugMenuToggle } from '@/configuration/flags/getFeatureToggle';

/** Whether events are sent. Analytics can be switched off only in development and qa, in the debug menu. */
export const enabledAnalytics = () => !isTestEnvironment(currentEnv) || getDebugMenuToggle(ANALYTICS_FLAG);
