import { PRODUCTION_ENV } from '@/configuration/configKeys';
import { currentEnv } from '@/configuration/environment';
import { storeFacade } from '@/core/storeFacade';
import type { RootState } from '@/core/storeHooks';
import { storeEventAction } from './actions';
import type { EventProperties } from './types';

/** Whether events are stored in the event log of the debug menu. In production, only the retailer's own staff have this log. */
export const isEventLogKept = (state: RootState) =>
  currentEnv !== PRODUCTION_ENV ||
  Boolean(state.account.data.accessToken && state.AnalyticsLog.isInternalUser);

export const storeLocalAnalyticValues = (eventName: string, properties?: EventProperties) =>
  storeFacade.dispatch(storeEventAction({ eventName, properties }));
