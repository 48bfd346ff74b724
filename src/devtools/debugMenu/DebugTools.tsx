/*
 * Shows the analytics log while the store marks it as active, otherwise the debug menu.
 */
import { useAppSelector } from '@/core/storeHooks';
import { AnalyticLogs } from './AnalyticLogs';
import { DebugMenu } from './DebugMenu';

export function DebugTools() {
  const isActiveAnalyticLog = useAppSelector((state) => state.AnalyticsLog.isActiveAnalyticLog);
  return isActiveAnalyticLog ? <AnalyticLogs /> : <DebugMenu />;
}
