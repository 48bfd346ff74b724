/*
 * Imitates two map endpoints without a real map: one turns an address into a position, the other
 * draws a street pattern as an SVG. Positions come from a fixed table of district centres plus a
 * small shift. The shift and the place of the pattern are derived from a hash of the text, so the
 * same request always gets the same answer.
 */
import { STREETS, TILE } from '../../src/platform/map/streets';
import { json } from '../core/replies';
import type { Reply, Request, Service } from '../core/types';
import { storeAreas } from '../data/stores';

/** The centre of each district, by district id. */
const CENTRES: Record<string, [lat: number, lng: number]> = {
  1003: [13.856, 100.862],
  1004: [13.728, 100.526],
  1006: [13.774, 100.642],
  1007: [13.741, 100.534],
  1027: [13.808, 100.651],
  1030: [13.828, 100.56],
  1033: [13.713, 100.571],
  1039: [13.736, 100.581],
  1201: [13.859, 100.508],
  1206: [13.913, 100.511],
  2004: [12.938, 100.902],
  2008: [13.158, 100.809],
  5001: [18.789, 98.985],
  5007: [18.914, 98.944],
  5025: [19.065, 98.299],
  5501: [18.783, 100.778],
  5803: [19.359, 98.44],
  8301: [7.884, 98.388],
  8302: [7.911, 98.312],
};

/**
 * Gives a number from 0 to 9999. The remainder is taken at each step, so long texts don't lose
 * precision. For "a" it is 7 * 31 + 97 = 314.
 */
const hashOf = (text: string) =>
  [...text].reduce((hash, sign) => (hash * 31 + sign.charCodeAt(0)) % 10_000, 7);
/**
 * Removes spaces and capitals, so differences in spelling like "Khlong Toei" and "khlongtoei"
 * don't matter.
 */
const squeezed = (text: string) => text.replace(/\s/g, '').toLowerCase();

/**
 * Finds the position of an address. Streets of the same district get different positions. An address that contains "nowhere" is
 * not found.
 */
function locate(address: string) {
  const parts = address.split(',').map(squeezed);
  // The postcode and one of the two names must each stand alone between commas. An address that
  // has them in one part, such as "Silom 10500", is not matched.
  const area = storeAreas.find(
    ({ z, s, se }) => parts.includes(z) && [s, se].some((name) => parts.includes(squeezed(name))),
  );
  const centre = area && CENTRES[area.dID];
  if (!area || !centre || /nowhere/i.test(address)) return [];

  // The last two digits of the hash shift the latitude, the first two the longitude, each by
  // -0.005 to 0.0049 degrees. Hash 1234 gives the steps 34 and 12, so a centre of 13.728, 100.526
  // becomes 13.7264, 100.5222.
  const hash = hashOf(parts[0] + area.sID);
  const near = (degrees: number, step: number) => Number((degrees + (step - 50) / 10_000).toFixed(6));
  const location = { lat: near(centre[0], hash % 100), lng: near(centre[1], Math.floor(hash / 100)) };
  const formatted_address = `${area.se}, ${area.de}, ${area.pe} ${area.z}, Thailand`;
  return [{ formatted_address, types: ['political', 'sublocality'], geometry: { location } }];
}

function geocode({ url: { searchParams } }: Request) {
  // Only the presence of a key matters, not its value.
  if (!searchParams.get('key')) return json({ status: 'REQUEST_DENIED', results: [] });
  const results = locate(searchParams.get('address') ?? '');
  return json({ status: results.length ? 'OK' : 'ZERO_RESULTS', results });
}

function staticMap({ url: { searchParams } }: Request): Reply {
  const [width, height] = (searchParams.get('size') ?? '').split('x').map((side) => Number(side) || 200);
  // The centre isn't read as coordinates. Its hash only moves the pattern by less than one tile in
  // each direction.
  const hash = hashOf(searchParams.get('center') ?? '');
  return {
    status: 200,
    headers: { 'content-type': 'image/svg+xml' },
    body: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<pattern id="town" width="${TILE}" height="${TILE}" x="${hash % TILE}" y="${(hash * 7) % TILE}" patternUnits="userSpaceOnUse" patternTransform="scale(.6)">${STREETS}</pattern>
<rect width="${width}" height="${height}" fill="url(#town)"/></svg>`,
  };
}

export const maps: Service = {
  routes: [
    { method: 'GET', path: '/maps/api/geocode/json', answer: geocode },
    { method: 'GET', path: '/maps/api/staticmap', answer: staticMap },
  ],
};
