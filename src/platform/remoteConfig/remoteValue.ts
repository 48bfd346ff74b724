import type { RemoteValue } from './types';

const TRUE_TEXTS = /^(1|true|t|yes|y|on)$/i;

/** Converts as the service on the phone does. */
export function remoteValue(value: string | number | boolean = ''): RemoteValue {
  const text = String(value);
  return {
    asString: () => text,
    asNumber: () => Number(text) || 0,
    asBoolean: () => TRUE_TEXTS.test(text),
  };
}
