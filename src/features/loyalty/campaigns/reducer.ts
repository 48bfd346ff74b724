import { createReducer } from '@reduxjs/toolkit';
import { assign } from '@/core/assign';
import type { Locale } from '@/localisation/language';
import * as actions from '../actions';
import type { QVL_VALIDATION_ERROR } from '../loyaltyEnums';
import type {
  CampaignRegistration,
  CampaignSpending,
  CertificateList,
  CustomerCampaignDetails,
  SpendingHistory,
  UserCampaign,
} from '../types';

const noAchievements = {
  registeredCampaigns: [] as UserCampaign[],
  eligibleCampaignsButNotRegistered: [] as UserCampaign[],
  salesListV3: [] as CampaignSpending[],
};

export const achievementSalesList = createReducer(noAchievements, (builder) =>
  builder
    .addCase(actions.setCustomerSalesAchievementActionV3, assign('salesListV3'))
    .addCase(actions.setRegisteredCampaignsAction, assign('registeredCampaigns'))
    .addCase(actions.setEligibleCampaignsButNotRegisteredAction, assign('eligibleCampaignsButNotRegistered'))
    .addCase(actions.setRegisteredUserCampaignAction, (state, { payload: campaignName }) => {
      state.eligibleCampaignsButNotRegistered = state.eligibleCampaignsButNotRegistered.filter(
        (campaign) => campaign.campaignName !== campaignName,
      );
      state.registeredCampaigns.push({
        campaignName,
        isEligible: true,
        isRegistered: true,
        isReRegistrationRequired: false,
        campaignRegistrationLastDate: '',
      });
    }),
);

type Worded<Row> = Partial<Record<Locale, Row[]>>;
const noOffers = {
  registrations: {} as Worded<CampaignRegistration>,
  details: {} as Worded<CustomerCampaignDetails>,
};

/** Stores the default card's campaigns whose texts come from the service, with one list for each language. */
export const campaignOffers = createReducer(noOffers, (builder) =>
  builder
    .addCase(actions.setCustomerRegistrationAction, (state, { payload: { language, rows } }) => {
      state.registrations[language] = rows;
    })
    .addCase(actions.setCustomerCampaignDetailsAction, (state, { payload: { language, rows } }) => {
      state.details[language] = rows;
    })
    .addCase(actions.setRegisteredUserCampaignAction, ({ registrations }, { payload: joined }) => {
      for (const rows of Object.values(registrations)) {
        const place = rows.findIndex(({ campaignCode }) => campaignCode === joined);
        if (place >= 0) rows.splice(place, 1);
      }
    }),
);

const unverified = {
  responseMessage: '',
  loading: false,
  certificationData: null as CertificateList | null,
  error: null as QVL_VALIDATION_ERROR | null,
};

export const verification = createReducer(unverified, (builder) =>
  builder
    .addCase(actions.setUserVerifyResponseMessageAction, assign('responseMessage'))
    .addCase(actions.setUserVerificationLoadingAction, assign('loading'))
    .addCase(actions.setUserVerificationListAction, assign('certificationData'))
    .addCase(actions.setUserVerifyErrorMessageAction, assign('error')),
);

const blankHistory: SpendingHistory = {
  customerID: '',
  campaignName: '',
  amount: '',
  startDate: '',
  endDate: '',
  campaignTransactionDetails: [{ transactionId: 0, channel: '', date: '', amount: '', storeId: '' }],
  totalRecords: 0,
};

const noSpending = {
  getCampaignSpendingHistory: blankHistory,
  page: '1',
  loadingMore: false,
  loading: false,
};

export const campaignSpendingHistory = createReducer(noSpending, (builder) =>
  builder
    .addCase(actions.setCampaignSpendingHistoryAction, (state, { payload }) => {
      state.getCampaignSpendingHistory = payload.getCampaignSpendingHistory;
    })
    .addCase(actions.setCampaignSpendingHistoryPageAction, assign('page'))
    .addCase(actions.setCampaignSpendingHistoryLoadingMoreAction, assign('loadingMore'))
    .addCase(actions.setCampaignSpendingHistoryLoadingAction, assign('loading')),
);
