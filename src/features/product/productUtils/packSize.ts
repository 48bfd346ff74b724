/** Matches a pack size at the end of a title, such as "400 g x 12". */
const PACK_SIZE = /\s+(\d[\d.,]*\s?[^\d\s]+(?:\s?[x×]\s?\d+(?:\s?[^\d\s]+)?)?)$/i;

/** Splits a title into the name and the pack size, so that the pack size stays visible if the name is cut off. */
export function splitPackSize(title = ''): [name: string, packSize?: string] {
  const found = PACK_SIZE.exec(title);
  return found ? [title.slice(0, found.index), found[1]] : [title];
}
