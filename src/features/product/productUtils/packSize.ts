/** "400 g x 12" at the end of a title. */
const PACK_SIZE = /\s+(\d[\d.,]*\s?[^\d\s]+(?:\s?[x×]\s?\d+(?:\s?[^\d\s]+)?)?)$/i;

/** The title without its pack size, and that: products that differ in nothing else must not read alike when cut. */
export function splitPackSize(title = ''): [name: string, packSize?: string] {
  const found = PACK_SIZE.exec(title);
  return found ? [title.slice(0, found.index), found[1]] : [title];
}
