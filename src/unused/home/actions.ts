// Unused. Instead, `getHomePageStructureAction` loads the banners with the home page.
import { createAction } from '@reduxjs/toolkit';

export const getTopbannersAction = createAction('GET_TOP_BANNER_LIST');
export const getTopbannerAction = createAction('GET_TOP_BANNER');
export const getInbetweenbannersAction = createAction('GET_IN_BETWEEN_BANNER_LIST');
export const resetInbetweenbannerAction = createAction('RESET_IN_BETWEEN_BANNER');
