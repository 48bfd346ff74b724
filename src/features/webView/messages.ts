import type { RefObject } from 'react';
import { ownValue } from '@/core/ownValue';
import type { WebViewHandle, WebViewMessage } from '@/platform/webView/types';
import { trackError } from '@/tracking/trackError';
import { analyticMessages, event_name, utilMessages } from './constants';

export type WebViewRef = RefObject<WebViewHandle | null>;
export type Fields = Record<string, unknown>;

export type PageMessage = {
  type: string;
  succeeded: boolean;
  /** An empty object if the page sent no fields. */
  data: Fields;
  /** The data as the page sent it. In a few messages, it is not an object with fields. */
  rawData: unknown;
  /** The URL of the page that sent the message. */
  sender: string;
};

export type MessageRule = {
  /** Whether a page with this URL may send the message. */
  from: (sender: string) => boolean;
  onlyOnSuccess?: boolean;
  act: (message: PageMessage) => unknown;
};
export type MessageRules = Record<string, MessageRule>;

/** Accepts a message from any page. Use it only for messages that change nothing outside the web view. */
export const anyPage = () => true;

export const fieldsOf = (value: unknown): Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? { ...value } : {};

/** Returns a text or a number as text, and an empty text for anything else. */
export const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** Throws if the message is not JSON. */
export function parsePageMessage({ data: text, url }: WebViewMessage): PageMessage {
  const { type, status, data } = fieldsOf(JSON.parse(text));
  return {
    type: textOf(type),
    succeeded: status === event_name.SUCCESS,
    data: fieldsOf(data),
    rawData: data,
    sender: url,
  };
}

export function actOn(rules: MessageRules, message: PageMessage) {
  const rule = ownValue(rules, message.type);
  if (rule?.from(message.sender) && (message.succeeded || !rule.onlyOnSuccess)) return rule.act(message);
}

/** Reports an error that occurred while a message was parsed or handled. */
export const recordFaultyMessage = (failure: unknown) =>
  // The parser's error quotes the message, which may contain a session id. So a general error is reported instead.
  trackError(
    failure instanceof SyntaxError ? new SyntaxError('A web page sent a message that is not JSON') : failure,
  );

type Handle = (message: PageMessage) => unknown;

async function handleOrRecord(event: WebViewMessage, handle: Handle) {
  try {
    await handle(parsePageMessage(event));
  } catch (failure) {
    recordFaultyMessage(failure);
  }
}

/** Parses and handles a message. Errors are reported and not thrown, even if `handle` is asynchronous. */
export const receive = (event: WebViewMessage, handle: Handle) => void handleOrRecord(event, handle);

export const isAdmittedFromCheckout = (type: string) =>
  analyticMessages.includes(type) || utilMessages.includes(type);

/** Sends a message to the web page. Does nothing if no web view is mounted. */
export const postMessageToWebView = (handle: WebViewRef, message: { type: string; data?: unknown }) =>
  handle.current?.postMessage(JSON.stringify(message));
