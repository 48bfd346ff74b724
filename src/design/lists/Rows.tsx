import { type ComponentType, type Key, type ReactNode, useCallback } from 'react';
import { Boundary } from '../molecules/Boundary';

type Info = { item: unknown };
type RowProps<Of> = { info: Of; draw: (info: Of) => ReactNode };

// Calls `draw` in a component of its own, so that the error boundary also catches an error in `draw` itself.
const Drawn = <Of,>({ info, draw }: RowProps<Of>) => draw(info);

/** Renders one item of a list. If the item fails to render, it is left out. */
export const Row = <Of extends Info>(row: RowProps<Of>) => (
  <Boundary of={row.info.item}>
    <Drawn {...row} />
  </Boundary>
);

type ListProps = { renderItem: RowProps<Info>['draw'] };

/** Returns a list component that works like `list`, but has an error boundary around each row. */
export function withRows<List>(list: List): List {
  const Plain = list as ComponentType<ListProps>;
  return function List({ renderItem, ...props }: ListProps) {
    // `useCallback` is needed here: the React Compiler does not memoise components that are created inside a function, and a
    // new `renderItem` would render every row again.
    const renderRow = useCallback((info: Info) => <Row info={info} draw={renderItem} />, [renderItem]);
    return <Plain {...props} renderItem={renderRow} />;
  } as List;
}

type Props<Item> = {
  of: readonly Item[] | null | undefined;
  /** Returns the item's React `key`. Default: the item's position in the list. */
  keyOf?: (item: Item, index: number) => Key;
  children: (item: Item, index: number) => ReactNode;
};

/** Renders the rows of a short list that has no scroll view of its own. */
export const Rows = <Item,>({ of: items, keyOf, children }: Props<Item>) =>
  items?.map((item, index) => (
    <Row
      key={keyOf?.(item, index) ?? index}
      info={{ item, index }}
      draw={(row) => children(row.item, row.index)}
    />
  ));
