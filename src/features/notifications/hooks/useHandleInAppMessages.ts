import { useEffect, useEffectEvent } from 'react';
import { extractPathAndParams, targetOf } from '@/navigation/links/linkText';
import { useRoutingHandler } from '@/navigation/links/useRoutingHandler';
import { push } from '@/platform/push';

/**
 * Opens a screen when the customer presses an element of an in-app message. The element's action id is the link to this screen.
 * An element without an action id only closes the message.
 */
export function useHandleInAppMessages() {
  const { routingHandler } = useRoutingHandler();
  const onClick = useEffectEvent((actionId?: string) => {
    if (actionId) routingHandler(...targetOf(extractPathAndParams(actionId)), {});
  });
  useEffect(() => push.onInAppMessageClick((actionId) => onClick(actionId)), []);
}
