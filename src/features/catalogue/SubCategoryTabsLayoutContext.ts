import { createContext } from 'react';

/** True inside a tab of the sub-category screen: results, grid and cards fit in under its collapsing picture. */
export const SubCategoryTabsLayoutContext = createContext(false);
