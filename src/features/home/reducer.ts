import { combineReducers, createReducer, original } from '@reduxjs/toolkit';
import type { ConfigurableBannerContract } from '@/clients/library/pageStructure/contracts';
import { clearAccountDataAction } from '@/core/actions';
import { assign } from '@/core/assign';
import * as actions from './actions';
import { keepUnchanged, type PageStructure } from './pageStructure';

/** Of the kind that is stored, so that a restart finds the page to fit. */
const noPage: PageStructure = { title: null, components: [] };

type StoredPage = { data: PageStructure; loading: boolean; language?: string };
const nothingStored: StoredPage = { data: noPage, loading: false };

const pageStructure = createReducer(nothingStored, (builder) =>
  builder
    .addCase(actions.setHomePageStructureAction, (state, { payload }) => {
      state.data = keepUnchanged(original(state)?.data ?? noPage, payload);
    })
    .addCase(actions.setHomePageLanguageAction, assign('language'))
    .addCase(actions.setHomePageStructureLoadingAction, assign('loading')),
);

const homePageDataFetched = createReducer({ wasHomePageDataFetched: false }, (builder) =>
  builder.addCase(actions.setWasHomePageDataFetchedAction, assign('wasHomePageDataFetched')),
);

const invitations = createReducer({ height: 0 }, (builder) =>
  builder
    .addCase(actions.setInvitationsHeightAction, assign('height'))
    .addCase(clearAccountDataAction, () => ({ height: 0 })),
);

export const homeReducer = combineReducers({ pageStructure, homePageDataFetched, invitations });

type HomeState = ReturnType<typeof homeReducer>;

/** A fetch that ran when the app was closed never ends, and a signed-in start may begin no other. */
export const endHomeLoading = (stored: Partial<HomeState>) => ({
  pageStructure: { ...nothingStored, ...stored.pageStructure, loading: false },
});

const noBanner: Partial<ConfigurableBannerContract> = {};

export const configurableBannerReducer = createReducer(noBanner, (builder) =>
  builder
    // Nobody dispatches these two: the banners come with the home page's structure.
    .addCase(actions.setTopbannerAction, (_, { payload }) => payload)
    .addCase(actions.resetTopbannerAction, () => noBanner),
);
