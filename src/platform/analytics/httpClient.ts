import { Fragment } from 'react';
import { device } from '../device';
import { attempt } from '../guard';
import { transmit } from '../network/transmit';
import { batchAddress } from './batchAddress';
import type { AnalyticsClient, AnalyticsSettings, Properties, UserInfo } from './types';

/** Sends each message in its own request, immediately or after `waitForTurn`. If the request fails, the message is lost. */
export function createHttpClient(
  { host, writeKey, customProperties }: AnalyticsSettings,
  waitForTurn?: () => Promise<unknown>,
): AnalyticsClient {
  let context = customProperties;
  let user: UserInfo = { anonymousId: device.randomUUID() };

  const send = (message: Properties) =>
    attempt('Sending an analytics message', async () => {
      const envelope = { ...user, context, messageId: device.randomUUID(), timestamp: new Date() };
      const body = JSON.stringify({ batch: [{ ...envelope, ...message }], writeKey });
      if (waitForTurn) await waitForTurn();
      return transmit(batchAddress(host), { method: 'POST', body });
    });

  return {
    track: (event, properties) => send({ type: 'track', event, properties }),
    screen: (name, properties) => send({ type: 'screen', name, properties }),
    identify(userId, traits) {
      user = { ...user, userId: userId ?? user.userId };
      return send({ type: 'identify', traits });
    },
    userInfo: { get: () => user },
    getContextDeviceId: () => undefined,
    updateCustomProperties(properties) {
      context = properties;
    },
    Provider: Fragment,
  };
}
