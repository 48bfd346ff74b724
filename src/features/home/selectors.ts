import { createSelector } from '@reduxjs/toolkit';
import { CategoryLayout, FlexiPageComponents } from '@/clients/library/pageStructure/contracts';
import { ALCOHOL } from '@/configuration/constants/values';
import type { RootState } from '@/core/storeHooks';
import { getPageComponents } from './pageStructure';

export const selectHomePageStructure = (state: RootState) => state.home.pageStructure;
export const selectHomePageStructureData = (state: RootState) => selectHomePageStructure(state).data;
export const selectHomePageStructureLoading = (state: RootState) => state.home.pageStructure.loading;
export const selectWasHomePageDataFetched = (state: RootState) =>
  state.home.homePageDataFetched.wasHomePageDataFetched;

export const selectInvitationsHeight = (state: RootState) => state.home.invitations.height;

export const selectHasNoHomePage = (state: RootState) =>
  getPageComponents(selectHomePageStructureData(state)).length === 0;

/** Whether no page is stored and the last request returned no page. */
export const selectHasHomePageFailed = (state: RootState) =>
  !selectHomePageStructureLoading(state) && selectWasHomePageDataFetched(state) && selectHasNoHomePage(state);

export const selectHomePageStructureCategories = createSelector(
  selectHomePageStructureData,
  (page) =>
    getPageComponents(page).find((section) => section.component === FlexiPageComponents.CATEGORIES)?.data ??
    [],
);

export const selectHomePageStructureFirstTopBanners = createSelector(
  selectHomePageStructureData,
  (page) =>
    getPageComponents(page).find((section) => section.component === FlexiPageComponents.TOP_BANNERS)?.data ??
    [],
);

export const selectSideCategories = createSelector(
  [selectHomePageStructureCategories, (_: RootState, isAlcoholEnabled: boolean) => isAlcoholEnabled],
  (categories, isAlcoholEnabled) =>
    categories.filter(
      ({ layout, slug }) => layout === CategoryLayout.Side && (isAlcoholEnabled || !slug?.includes(ALCOHOL)),
    ),
);
