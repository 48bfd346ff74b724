import { useCallback, useState } from 'react';

type Report = { viewableItems: readonly { index?: number | null }[] };

export function useFlashListEdgeViewableItems() {
  const [viewableEdgeItems, setViewableEdgeItems] = useState({ firstIndex: 0, lastIndex: 0 });

  // `useCallback` keeps this handler the same, because a list throws an error if its handler changes. The React compiler does
  // not guarantee this.
  const handleViewableItemsChanged = useCallback(({ viewableItems }: Report) => {
    const firstIndex = viewableItems[0]?.index;
    const lastIndex = viewableItems.at(-1)?.index;
    if (typeof firstIndex === 'number' && typeof lastIndex === 'number') {
      setViewableEdgeItems({ firstIndex, lastIndex });
    }
  }, []);

  return { viewableEdgeItems, handleViewableItemsChanged };
}
