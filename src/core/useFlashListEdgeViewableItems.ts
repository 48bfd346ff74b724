import { useCallback, useState } from 'react';

type Report = { viewableItems: readonly { index?: number | null }[] };

export function useFlashListEdgeViewableItems() {
  const [viewableEdgeItems, setViewableEdgeItems] = useState({ firstIndex: 0, lastIndex: 0 });

  // Lists refuse a handler that changes, so this does not rest on the compiler.
  const handleViewableItemsChanged = useCallback(({ viewableItems }: Report) => {
    const firstIndex = viewableItems[0]?.index;
    const lastIndex = viewableItems.at(-1)?.index;
    if (typeof firstIndex === 'number' && typeof lastIndex === 'number') {
      setViewableEdgeItems({ firstIndex, lastIndex });
    }
  }, []);

  return { viewableEdgeItems, handleViewableItemsChanged };
}
