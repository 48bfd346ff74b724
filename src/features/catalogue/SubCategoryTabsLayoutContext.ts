import { createContext } from 'react';

/** True inside a tab of the sub-category screen. In a tab, product lists leave room for the picture above the tabs. */
export const SubCategoryTabsLayoutContext = createContext(false);
