import { fromBase64, toBase64 } from '@/core/base64';

/** A storefront id is the Base64 text of a global id. */
export const buildStoreFrontId = (globalId: string) => toBase64(globalId);
export const readStoreFrontId = (storefrontId: string) => fromBase64(storefrontId);

export const isBareId = (id: string) => /^\d+$/.test(id);

/** The number in a global id; a bare number stays as it is. */
export const getIdFromGraphId = (value: unknown) =>
  typeof value === 'string' ? (value.match(/\d+/)?.[0] ?? null) : null;
