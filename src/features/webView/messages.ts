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
  /** Empty when the page sent none. */
  data: Fields;
  /** For the few messages whose data is no record. */
  rawData: unknown;
  /** The address of the page that sent it. */
  sender: string;
};

export type MessageRule = {
  /** Which pages may send it. */
  from: (sender: string) => boolean;
  onlyOnSuccess?: boolean;
  act: (message: PageMessage) => unknown;
};
export type MessageRules = Record<string, MessageRule>;

/** For messages that touch nothing but the web view itself. */
export const anyPage = () => true;

export const fieldsOf = (value: unknown): Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? { ...value } : {};

/** A field that holds a text or a number, as text; anything else gives the empty text. */
export const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** Throws when the text is not JSON. */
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

/** For a message that cannot be read or handled. */
export const recordFaultyMessage = (failure: unknown) =>
  // The parser quotes the text, which may hold a session id.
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

/** A message that cannot be read or handled, at once or later, is recorded, and harms no other. */
export const receive = (event: WebViewMessage, handle: Handle) => void handleOrRecord(event, handle);

export const isAdmittedFromCheckout = (type: string) =>
  analyticMessages.includes(type) || utilMessages.includes(type);

/** Dropped while there is no web view. */
export const postMessageToWebView = (handle: WebViewRef, message: { type: string; data?: unknown }) =>
  handle.current?.postMessage(JSON.stringify(message));
