import { fromBase64, toBase64 } from '@/core/base64';

/** Converts a global id to the storefront's id, which is the same text in Base64. */
export const buildStoreFrontId = (globalId: string) => toBase64(globalId);
export const readStoreFrontId = (storefrontId: string) => fromBase64(storefrontId);

export const isBareId = (id: string) => /^\d+$/.test(id);

/** Returns the number in an id, or null if there is none. */
export const getIdFromGraphId = (value: unknown) =>
  typeof value === 'string' ? (value.match(/\d+/)?.[0] ?? null) : null;
