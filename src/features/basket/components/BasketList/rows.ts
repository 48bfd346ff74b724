import type { BasketLine, BasketSection } from '../../types';

type Row = { key: string; section: BasketSection };

export type LineRow = Row & { kind: 'line'; line: BasketLine; index: number; isSetApart?: boolean };
type Part = Row & { kind: 'header' | 'range' | 'band' | 'end' };
export type LinesRow = Row & { kind: 'lines'; lines: { slot: number; row: LineRow }[] };
export type ListRow = LinesRow | Part;

/**
 * Returns the indices of the rows that stick to the top of the list. Each header stays there until the next sticky row pushes
 * it away. The last header is pushed away by the empty row "end", when the summary comes into view.
 */
export const stickyIndicesOf = (rows: readonly ListRow[]) =>
  rows.flatMap(({ kind }, index) => (kind === 'header' || kind === 'end' ? [index] : []));

/**
 * Returns the rows of all sections as one flat list. If bulky products have no section of their own, the retailer's bulky lines
 * come last in their section.
 */
export const rowsOf = (sections: readonly BasketSection[], hasKindSections: boolean) =>
  sections.flatMap((section): (LineRow | Part)[] => {
    const isSetApart = (line: BasketLine) =>
      !hasKindSections && section.is1pStore && line.productDetails.isBulky;
    const part = (kind: 'header' | 'range' | 'band' | 'end') => ({
      kind,
      key: `${section.key} ${kind}`,
      section,
    });
    const rowOf = (line: BasketLine, index: number) =>
      ({ kind: 'line', key: `${section.key} ${line.variantId}`, section, line, index }) as const;

    const inPlace = section.data.map(rowOf).filter(({ line }) => !isSetApart(line));
    const apart = section.data
      .filter(isSetApart)
      .map((line, index) => ({ ...rowOf(line, index), isSetApart: true }));
    return [
      part('header'),
      ...inPlace,
      ...(inPlace.length > 0 && apart.length > 0 ? [part('range')] : []),
      ...apart,
      ...(section.index === (hasKindSections ? sections.length : 1) ? [part('band')] : []),
      ...(section === sections.at(-1) ? [part('end')] : []),
    ];
  });

const LINES_A_ROW = 3;

type Place = { group: number; slot: number };
/**
 * `places` contains the group and the slot of each line. A group is one row of the list, and a slot is a position in this row.
 * `count` is the number of groups created so far.
 */
export type LineGroups = { places: ReadonlyMap<string, Place>; count: number };

export const NO_GROUPS: LineGroups = { places: new Map(), count: 0 };

export const areSameGroups = (one: LineGroups, other: LineGroups) =>
  one.places.size === other.places.size &&
  [...one.places].every(([key, { group, slot }]) => {
    const place = other.places.get(key);
    return place?.group === group && place.slot === slot;
  });

/**
 * Combines up to three lines into one row of the list, because each row that is mounted or unmounted slows down scrolling. When
 * a line is deleted, the other lines keep their group and slot, so that a text field that is being edited keeps its product.
 */
export function groupLines(rows: ReturnType<typeof rowsOf>, former: LineGroups) {
  const places = new Map<string, Place>();
  const seen = new Set<number>();
  const listed: ListRow[] = [];
  let { count } = former;
  let open = -1;

  for (const row of rows) {
    if (row.kind !== 'line') {
      listed.push(row);
      open = -1;
      continue;
    }
    const last = listed.at(-1);
    const lines = last?.kind === 'lines' ? last.lines : [];
    let place = former.places.get(row.key);
    if (!place || (place.group !== open && seen.has(place.group))) {
      const hasRoom = open >= former.count && lines.length < LINES_A_ROW;
      place = hasRoom ? { group: open, slot: lines.length } : { group: count++, slot: 0 };
    }
    places.set(row.key, place);
    const line = { slot: place.slot, row };
    if (place.group === open) lines.push(line);
    else listed.push({ kind: 'lines', key: `lines ${place.group}`, section: row.section, lines: [line] });
    open = place.group;
    seen.add(open);
  }
  return { listed, groups: { places, count } };
}
