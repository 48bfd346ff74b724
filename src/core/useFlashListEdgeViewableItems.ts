import { useCallback, useState } from 'react';

type Report = { viewableItems: readonly { index?: number | null }[] };

export function useFlashListEdgeViewableItems() {
  const [viewableEdgeItems, setViewableEdgeItems] = useState({ firstIndex: 0, lastIndex: 0 });

  // Uses `useCallback`, because a list throws an error if this handler changes. The React Compiler alone does not guarantee
  // that the handler stays the same function.
  const handleViewableItemsChanged = useCallback(({ viewableItems }: Report) => {
    const firstIndex = viewableItems[0]?.index;
    const lastIndex = viewableItems.at(-1)?.index;
    if (typeof firstIndex === 'number' && typeof lastIndex === 'number') {
      setViewableEdgeItems({ firstIndex, lastIndex });
    }
  }, []);

  return { viewableEdgeItems, handleViewableItemsChanged };
}
