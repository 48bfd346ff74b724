import type { FlashListRef } from '@shopify/flash-list';
import { type ComponentProps, type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashList } from '@/design/lists/FlashList';
import { Row } from '@/design/lists/Rows';

type Props<Row> = Omit<ComponentProps<typeof FlashList<Row>>, 'ref' | 'onCommitLayoutEffect'> & {
  ref: RefObject<FlashListRef<Row> | null>;
};

/** Returns the index of the header that sticks to the top of the list, and how far the next header has pushed it up. */
function pinnedIn<Row>(list: FlashListRef<Row>, headers: readonly number[]) {
  const offset = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
  const distanceTo = (index = -1) => (list.getLayout(index)?.y ?? Infinity) - offset;
  const place = headers.findLastIndex((header) => distanceTo(header) <= 0);
  const index = headers[place] ?? -1;
  const height = list.getLayout(index)?.height ?? 0;
  return { index, lift: Math.max(0, height - distanceTo(headers[place + 1])) };
}

/**
 * A list with sticky headers, for the browser. The library's own sticky header renders at every frame of a scroll. The sticky
 * header of `StickyList` only renders when its position or its content changes.
 */
export function StickyList<Row>({ ref, stickyHeaderIndices: headers, onScroll, ...list }: Props<Row>) {
  const [index, setIndex] = useState(-1);
  const [lift, setLift] = useState(0);
  const item = headers?.includes(index) ? list.data?.[index] : undefined;

  function follow() {
    if (!ref.current || !headers) return;
    const pinned = pinnedIn(ref.current, headers);
    setIndex(pinned.index);
    setLift(pinned.lift);
  }

  return (
    <View style={styles.frame}>
      <FlashList
        {...list}
        ref={ref}
        onCommitLayoutEffect={follow}
        onScroll={(event) => {
          follow();
          onScroll?.(event);
        }}
      />
      {item !== undefined && list.renderItem && (
        <View style={[styles.pinned, { transform: [{ translateY: -lift }] }]}>
          <Row info={{ item, index, target: 'StickyHeader' }} draw={list.renderItem} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  pinned: { position: 'absolute', top: 0, left: 0, right: 0 },
});
