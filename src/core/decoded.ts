/** Decodes a URI component. Returns `text` unchanged if it is not valid, for example "50%". */
export function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
