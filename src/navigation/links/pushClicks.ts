/*
 * Reads the link of a clicked push message, passes its target and the message's fields to the
 * routing handler, and tracks the click even if there is no link.
 */
import { storeFacade } from '@/core/storeFacade';
import type { OpenedNotification } from '@/platform/push/types';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { asText, extractPathAndParams, targetOf } from './linkText';
import type { RoutingHandler } from './useRoutingHandler';

export function receivePushClick({ additionalData }: OpenedNotification, routingHandler: RoutingHandler) {
  // The type of null is also "object", but spreading null gives an empty object.
  const extra: Record<string, unknown> = typeof additionalData === 'object' ? { ...additionalData } : {};
  const deeplink = asText(extra.deeplink);
  const data = deeplink ? extractPathAndParams(deeplink) : undefined;
  if (data) routingHandler(...targetOf(data), extra);
  storeFacade.dispatch(trackEventAction({ name: AnalyticEvents.NOTIFICATION_CLICK, dict: data && { data } }));
}
