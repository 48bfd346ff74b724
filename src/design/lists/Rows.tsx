import { type ComponentType, type Key, type ReactNode, useCallback } from 'react';
import { Boundary } from '../molecules/Boundary';

type Info = { item: unknown };
type RowProps<Of> = { info: Of; draw: (info: Of) => ReactNode };

// A component of its own, so that also what `draw` itself reads of an odd item fails inside the boundary.
const Drawn = <Of,>({ info, draw }: RowProps<Of>) => draw(info);

/** What a list draws for one item. One that cannot be drawn is left out. */
export const Row = <Of extends Info>(row: RowProps<Of>) => (
  <Boundary of={row.info.item}>
    <Drawn {...row} />
  </Boundary>
);

type ListProps = { renderItem: RowProps<Info>['draw'] };

/** The same list, with a boundary around each row. */
export function withRows<List>(list: List): List {
  const Plain = list as ComponentType<ListProps>;
  return function List({ renderItem, ...props }: ListProps) {
    // The compiler leaves out components that a function makes, and a new `renderItem` draws every row again.
    const renderRow = useCallback((info: Info) => <Row info={info} draw={renderItem} />, [renderItem]);
    return <Plain {...props} renderItem={renderRow} />;
  } as List;
}

type Props<Item> = {
  of: readonly Item[] | null | undefined;
  /** Its place in the list, when absent. */
  keyOf?: (item: Item, index: number) => Key;
  children: (item: Item, index: number) => ReactNode;
};

/** The rows of a short list that does not scroll by itself. */
export const Rows = <Item,>({ of: items, keyOf, children }: Props<Item>) =>
  items?.map((item, index) => (
    <Row
      key={keyOf?.(item, index) ?? index}
      info={{ item, index }}
      draw={(row) => children(row.item, row.index)}
    />
  ));
