import { json, jsonBody, Refusal } from '../core/replies';
import { memory } from '../core/state';
import type { Service } from '../core/types';

type Properties = Record<string, unknown>;

export type AnalyticsMessage = {
  type: 'track' | 'screen' | 'identify';
  event?: string;
  name?: string;
  userId?: string;
  anonymousId?: string;
  properties?: Properties;
  traits?: Properties;
  context?: Properties;
};

/** Only the newest messages are stored, because the back end may run for days. */
const KEPT_MESSAGES = 5000;

const state = memory(() => ({ messages: [] as AnalyticsMessage[] }));

/** The messages that the app has sent, oldest first. */
export const messagesReceived = (type?: AnalyticsMessage['type']) =>
  state.messages.filter((message) => !type || message.type === type);

/** The properties of all events with this name, oldest first. */
export const eventsReceived = (event: string): Properties[] =>
  messagesReceived('track')
    .filter((message) => message.event === event)
    .map(({ properties }) => properties ?? {});

export const analytics: Service = {
  routes: [
    {
      method: 'POST',
      path: '/v1/b',
      answer(request) {
        const { batch, writeKey } = jsonBody<{ batch?: AnalyticsMessage[]; writeKey?: string }>(request);
        if (!writeKey || !Array.isArray(batch)) throw new Refusal(400, 'A write key and a batch are needed');
        state.messages = [...state.messages, ...batch].slice(-KEPT_MESSAGES);
        return json({ success: true });
      },
    },
    { method: 'GET', path: '/v1/b', answer: () => json(state.messages) },
  ],
};
