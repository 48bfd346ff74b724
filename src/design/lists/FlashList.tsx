import { type FlashListProps, type FlashListRef, FlashList as Plain } from '@shopify/flash-list';
import { isValidElement, type Ref, useRef } from 'react';
import { type Bones, Skeleton } from './bones';
import { withRows } from './Rows';

const List = withRows(Plain);

type Props<Item> = FlashListProps<Item> & {
  ref?: Ref<FlashListRef<Item>>;
  /** Grey boxes in the shape of the rows. A long list shows them where its rows are not rendered yet. */
  bones?: Bones;
};

export function FlashList<Item>({ bones, ...list }: Props<Item>) {
  const fitBones = useRef<() => void>(null);
  if (!bones) return <List {...list} />;

  const { ListHeaderComponent: Header, onCommitLayoutEffect } = list;
  return (
    <List
      {...list}
      ListHeaderComponent={
        <>
          {!Header || isValidElement(Header) ? Header : <Header />}
          {!!list.data?.length && <Skeleton ref={fitBones} bones={bones} count={list.data.length} />}
        </>
      }
      CellRendererComponent={bones.Cell}
      onCommitLayoutEffect={() => {
        fitBones.current?.();
        onCommitLayoutEffect?.();
      }}
    />
  );
}
