import { useCallback, useState } from 'react';

type Report = { viewableItems: readonly { index?: number | null }[] };

export function useFlashListEdgeViewableItems() {
  const [viewableEdgeItems, setViewableEdgeItems] = useState({ firstIndex: 0, lastIndex: 0 });

  // A list throws an error if this handler changes. `useCallback` guarantees that it stays the same; the React compiler does
  // not.
  const handleViewableItemsChanged = useCallback(({ viewableItems }: Report) => {
    const firstIndex = viewableItems[0]?.index;
    const lastIndex = viewableItems.at(-1)?.index;
    if (typeof firstIndex === 'number' && typeof lastIndex === 'number') {
      setViewableEdgeItems({ firstIndex, lastIndex });
    }
  }, []);

  return { viewableEdgeItems, handleViewableItemsChanged };
}
