/** Encodes a text as UTF-8, and the bytes as Base64. */
export const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

/** Throws if `encoded` is not valid Base64. */
export const fromBase64 = (encoded: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(encoded), (byte) => byte.charCodeAt(0)));
