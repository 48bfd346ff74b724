import { combineReducers, createReducer, original } from '@reduxjs/toolkit';
import type { ConfigurableBannerContract } from '@/clients/library/pageStructure/contracts';
import { assign } from '@/core/assign';
import * as actions from './actions';
import { keepUnchanged, type PageStructure } from './pageStructure';

const pageStructure = createReducer({ data: [] as PageStructure, loading: false }, (builder) =>
  builder
    .addCase(actions.setHomePageStructureAction, (state, { payload }) => {
      state.data = keepUnchanged(original(state)?.data ?? [], payload);
    })
    .addCase(actions.setHomePageStructureLoadingAction, assign('loading')),
);

const homePageDataFetched = createReducer({ wasHomePageDataFetched: false }, (builder) =>
  builder.addCase(actions.setWasHomePageDataFetchedAction, assign('wasHomePageDataFetched')),
);

export const homeReducer = combineReducers({ pageStructure, homePageDataFetched });

type HomeState = ReturnType<typeof homeReducer>;

/** A fetch that ran when the app was closed never ends, and a signed-in start may begin no other. */
export const endHomeLoading = (stored: Partial<HomeState>) => ({
  pageStructure: { data: stored.pageStructure?.data ?? [], loading: false },
});

const noBanner: Partial<ConfigurableBannerContract> = {};

export const configurableBannerReducer = createReducer(noBanner, (builder) =>
  builder
    .addCase(actions.setTopbannerAction, (_, { payload }) => payload)
    .addCase(actions.resetTopbannerAction, () => noBanner),
);
