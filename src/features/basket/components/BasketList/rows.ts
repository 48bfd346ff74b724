import type { BasketLine, BasketSection, DeliveryWindow } from '../../types';

type Row = { key: string; section: BasketSection };

export type LineRow = Row & { kind: 'line'; line: BasketLine; index: number; isSetApart?: boolean };
export type ListRow = LineRow | (Row & { kind: 'header' | 'range' | 'band' | 'end' });

/** Only the next sticky row pushes a header away: the empty end does that for the last, before the summary. */
export const stickyIndicesOf = (rows: readonly ListRow[]) =>
  rows.flatMap(({ kind }, index) => (kind === 'header' || kind === 'end' ? [index] : []));

export function deliveryWindowOf(line?: BasketLine): DeliveryWindow {
  const { deliveryTimeEarliestDate, deliveryTimeLatestDate } = line?.shippingInfo?.[0] ?? {};
  return { deliveryTimeEarliestDate, deliveryTimeLatestDate };
}

/** The sections as one flat list. Without sections of their own, the retailer's bulky lines end their section. */
export const rowsOf = (sections: readonly BasketSection[], hasKindSections: boolean) =>
  sections.flatMap((section): ListRow[] => {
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
