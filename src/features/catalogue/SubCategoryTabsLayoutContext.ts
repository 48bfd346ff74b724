import { createContext } from 'react';

/**
 * True inside a tab of the sub-category screen. Product lists then leave room for the picture above the tabs, which scrolls
 * away with the products.
 */
export const SubCategoryTabsLayoutContext = createContext(false);
