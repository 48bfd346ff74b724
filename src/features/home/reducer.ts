import { combineReducers, createReducer, original } from '@reduxjs/toolkit';
import type { ConfigurableBannerContract } from '@/clients/library/pageStructure/contracts';
import { clearAccountDataAction } from '@/core/actions';
import { assign } from '@/core/assign';
import * as actions from './actions';
import { keepUnchanged, type PageStructure } from './pageStructure';

/**
 * The home page before it is loaded. It must be an object, not an array: at the start, a stored value is discarded if its type
 * differs from the type of the initial value.
 */
const noPage: PageStructure = { title: null, components: [] };

type StoredPage = { data: PageStructure; loading: boolean };
const nothingStored: StoredPage = { data: noPage, loading: false };

const pageStructure = createReducer(nothingStored, (builder) =>
  builder
    .addCase(actions.setHomePageStructureAction, (state, { payload }) => {
      state.data = keepUnchanged(original(state)?.data ?? noPage, payload);
    })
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

/** Sets `loading` to false at the start, because a request that was running when the app closed never ends. */
export const endHomeLoading = (stored: Partial<HomeState>) => ({
  pageStructure: { ...nothingStored, ...stored.pageStructure, loading: false },
});

const noBanner: Partial<ConfigurableBannerContract> = {};

export const configurableBannerReducer = createReducer(noBanner, (builder) =>
  builder
    // These two actions are never dispatched: the top banners are part of the home page's data.
    .addCase(actions.setTopbannerAction, (_, { payload }) => payload)
    .addCase(actions.resetTopbannerAction, () => noBanner),
);
