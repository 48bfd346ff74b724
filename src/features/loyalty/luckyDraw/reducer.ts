import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { leaveCardAction } from '@/core/actions';
import { assign } from '@/core/assign';
import { withPage } from '@/core/paging';
import * as actions from '../actions';
import { LUCKY_DRAW_MY_TICKETS_FILTERS, NOT_LOADED } from '../constants';
import type {
  JoinedLuckyDraw,
  JoinResponse,
  LuckyDraw,
  LuckyDrawTicket,
  RecordPage,
  Tickets,
  WinnerAnnouncement,
} from '../types';

type LuckyDrawState = JoinResponse & {
  isLoading: boolean;
  isLuckyDrawsLoading: boolean;
  totalCampaigns: number;
  campaigns: LuckyDraw[];
  participatedCampaignsLoading: boolean;
  participatedCampaigns: Record<LUCKY_DRAW_MY_TICKETS_FILTERS, Tickets<JoinedLuckyDraw>>;
  redeemedTicketsLoading: boolean;
  redeemedTicketsDetails: Tickets<LuckyDrawTicket>;
  winnerInfoAndClaimLoading: boolean;
  winnerInfoAndClaimDetails: WinnerAnnouncement;
  luckyDrawDetailLoading: boolean;
  campaignDetail: Partial<LuckyDraw>;
};

const noJoin = { error: false, success: false, isLoading: false, errorMessageEn: '', errorMessageTh: '' };
const noTickets = { totalTickets: NOT_LOADED, data: [] };

const initialState: LuckyDrawState = {
  ...noJoin,
  isLuckyDrawsLoading: false,
  totalCampaigns: NOT_LOADED,
  campaigns: [],
  participatedCampaignsLoading: false,
  participatedCampaigns: {
    [LUCKY_DRAW_MY_TICKETS_FILTERS.ACTIVE]: noTickets,
    [LUCKY_DRAW_MY_TICKETS_FILTERS.EXPIRED]: noTickets,
  },
  redeemedTicketsLoading: false,
  redeemedTicketsDetails: noTickets,
  winnerInfoAndClaimLoading: false,
  winnerInfoAndClaimDetails: {},
  luckyDrawDetailLoading: false,
  campaignDetail: { remainingTickets: NOT_LOADED },
};

function appendPage<Item>(tickets: Tickets<Item>, page: RecordPage<Item>, keyOf: (item: Item) => string) {
  tickets.totalTickets = page.totalRecords;
  tickets.data = withPage(tickets.data, page.data ?? [], !!page.isFirstPage, keyOf);
}

export const luckyDrawCampaign = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setLuckyDrawsAction, (state, { payload }) => {
      state.totalCampaigns = payload.totalRecords;
      state.campaigns = withPage(state.campaigns, payload.data ?? [], !!payload.isFirstPage, ({ id }) => id);
    })
    .addCase(actions.setLuckyDrawParticipatedCampaignsAction, (state, { payload }) => {
      appendPage(state.participatedCampaigns[payload.status], payload, ({ id }) => id);
    })
    .addCase(actions.setRedeemedTicketsForCampaignAction, ({ redeemedTicketsDetails }, { payload }) => {
      if (payload.totalRecords === NOT_LOADED) redeemedTicketsDetails.data = [];
      appendPage(redeemedTicketsDetails, payload, ({ referenceId }) => referenceId);
    })
    .addCase(actions.setParticipateInLuckyDrawResponseAction, (state, { payload }) => ({
      ...state,
      ...payload,
    }))
    .addCase(actions.resetLuckyDrawStateAction, ({ winnerInfoAndClaimDetails }) => ({
      ...initialState,
      winnerInfoAndClaimDetails,
    }))
    .addCase(actions.setParticipateInLuckyDrawLoadingAction, assign('isLoading'))
    .addCase(actions.setLuckyDrawsLoadingAction, assign('isLuckyDrawsLoading'))
    .addCase(actions.setLuckyDrawParticipatedLoadingAction, assign('participatedCampaignsLoading'))
    .addCase(actions.setRedeemedTicketsLoadingAction, assign('redeemedTicketsLoading'))
    .addCase(actions.setWinnerInfoAndClaimLoadingAction, assign('winnerInfoAndClaimLoading'))
    .addCase(actions.setWinnerInfoAndClaimAction, assign('winnerInfoAndClaimDetails'))
    .addCase(actions.setLuckyDrawDetailLoadingAction, assign('luckyDrawDetailLoading'))
    .addCase(actions.setLuckyDrawDetailAction, assign('campaignDetail'))
    // Clears the result of the previous purchase.
    .addMatcher(
      isAnyOf(actions.clearParticipateInLuckyDrawResponseAction, actions.participateInLuckyDrawAction),
      (state) => ({ ...state, ...noJoin }),
    )
    .addMatcher(isAnyOf(actions.resetLuckyDrawMyTicketsAction, leaveCardAction), (state) => {
      state.participatedCampaigns = initialState.participatedCampaigns;
    }),
);
