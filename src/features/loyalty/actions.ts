/*
 * Defines the Redux actions for loyalty points, campaigns, rewards, lucky draws, promotions and
 * vouchers. A creator only puts its argument into `payload` beside a fixed type string; requests
 * and state changes happen in the code that handles the action. Data, loading flags and page
 * numbers travel in separate actions, so whoever loads something has to dispatch them one by one,
 * including the one that ends the loading. Handlers recognise an action by its type string and not
 * by the constant's name, so each string must stay unique.
 */
import { createAction } from '@reduxjs/toolkit';
import type { PageStructure } from '@/features/home/pageStructure';
import type { TovakMembership } from '@/features/membership/types';
import type { LEDGER_FILTER_NAME, LUCKY_DRAW_MY_TICKETS_FILTERS } from './constants';
import type { QVL_VALIDATION_ERROR } from './loyaltyEnums';
import type {
  CampaignRegistration,
  CampaignSpending,
  CertificateList,
  CodeActivation,
  ComplexPromotion,
  ComplexPromotionEntry,
  CustomerCampaignDetails,
  EstimatedPointsSheet,
  ExpiringPoints,
  InLanguage,
  JoinedLuckyDraw,
  JoinResponse,
  LedgerHistory,
  LuckyDraw,
  LuckyDrawTicket,
  PageRequest,
  PromotionDetailsSheet,
  RecordPage,
  Reward,
  RewardCampaignList,
  RewardVoucher,
  SpendingHistory,
  SpendingHistoryRequest,
  UserCampaign,
  WinnerAnnouncement,
} from './types';

/**
 * Without a type parameter the creator takes no argument. The handler must get everything else it
 * needs, such as the customer, from elsewhere.
 */
export const getCustomerLoyaltyPointsCountAction = createAction('GET_CUSTOMER_POINTS_COUNT');
/**
 * The payload is the bare number: `setLoyaltyPointsAction(120)` gives `{ type:
 * 'SET_LOYALTY_POINTS', payload: 120 }`.
 */
export const setLoyaltyPointsAction = createAction<number>('SET_LOYALTY_POINTS');
export const setLoyaltyPointsLoadingAction = createAction<boolean>('SET_LOYALTY_POINTS_LOADING');
export const setExpiringPointsAction = createAction<ExpiringPoints[]>('SET_LOYALTY_EXPIRING_POINTS');
export const getCustomerMembershipCardAction = createAction('GET_CUSTOMER_MEMBERSHIP_CARD');

/**
 * The payload and both of its fields are optional, so a handler must allow for an undefined
 * payload before it reads `page` or `type`.
 */
export const getLoyaltyPointsHistoryAction = createAction<
  { page?: number; type?: LEDGER_FILTER_NAME } | undefined
>('GET_POINTS_LIST');
/**
 * The full, credit and debit histories have the same payload type. Only the action itself tells
 * which list the rows belong to, so a mix-up is not caught by the compiler.
 */
export const setLoyaltyPointsAllHistoryAction = createAction<LedgerHistory>(
  'SET_LOYALTY_POINTS_ALL_HISTORY_LIST',
);
export const setLoyaltyPointsCreditHistoryAction = createAction<LedgerHistory>(
  'SET_LOYALTY_POINTS_CREDIT_HISTORY_LIST',
);
export const setLoyaltyPointsDebitHistoryAction = createAction<LedgerHistory>(
  'SET_LOYALTY_POINTS_DEBIT_HISTORY_LIST',
);
/**
 * Names no list, whereas the three flags for loading more rows below exist once for each list.
 */
export const setLoyaltyHistoryLoadingAction = createAction<boolean>('SET_LOYALTY_SCREEN_LOADING');
export const setLoyaltyAllHistoryLoadingMoreAction = createAction<boolean>(
  'SET_LOYALTY_SCREEN_ALL_LOADING_MORE',
);
export const setLoyaltyCreditHistoryLoadingMoreAction = createAction<boolean>(
  'SET_LOYALTY_SCREEN_CREDIT_LOADING_MORE',
);
export const setLoyaltyDebitHistoryLoadingMoreAction = createAction<boolean>(
  'SET_LOYALTY_SCREEN_DEBIT_LOADING_MORE',
);
/**
 * Each list has its own page number, because the customer can have scrolled further in one than in
 * another.
 */
export const setLoyaltyAllHistoryPageAction = createAction<number>('SET_LOYALTY_ALL_HISTORY_PAGE');
export const setLoyaltyCreditHistoryPageAction = createAction<number>('SET_LOYALTY_CREDIT_HISTORY_PAGE');
export const setLoyaltyDebitHistoryPageAction = createAction<number>('SET_LOYALTY_DEBIT_HISTORY_PAGE');

export const getCustomerSalesAchievementActionV3 = createAction('GET_CUSTOMER_SALES_ACHIEVEMENT_V3');
export const setCustomerSalesAchievementActionV3 = createAction<CampaignSpending[]>(
  'SET_CUSTOMER_SALES_ACHIEVEMENT_V3',
);
export const getUserCampaignsAction = createAction('GET_USER_CAMPAIGNS_ACTION');
/**
 * Registered and merely eligible campaigns have the same type, so the campaigns must already be
 * separated when these two actions are dispatched.
 */
export const setRegisteredCampaignsAction = createAction<UserCampaign[]>('SET_REGISTERED_CAMPAIGNS');
export const setEligibleCampaignsButNotRegisteredAction = createAction<UserCampaign[]>(
  'SET_ELIGIBLE_CAMPAIGNS_BUT_NOT_REGISTERED',
);
/**
 * Takes one string, unlike `setRegisteredCampaignsAction`, which takes a whole list of campaigns.
 */
export const setRegisteredUserCampaignAction = createAction<string>('SET_REGISTERED_USER_CAMPAIGN_ACTION');

/** Signs the customer up for a campaign. */
export const setSignUpUserCampaignAction = createAction<{
  customerCampaignName: string;
  /**
   * If left out, this is undefined, which a simple truth test treats like false.
   */
  showToastWithDelay?: boolean;
}>('SET_SIGNUP_USER_CAMPAIGN_ACTION');
export const getCustomerRegistrationAction = createAction('GET_CUSTOMER_REGISTRATION');
export const setCustomerRegistrationAction =
  createAction<InLanguage<CampaignRegistration>>('SET_CUSTOMER_REGISTRATION');
export const setGetCustomerRegistrationLoadingAction = createAction<boolean>(
  'SET_GET_CUSTOMER_REGISTRATION_LOADING',
);
export const getCustomerCampaignDetailsAction = createAction('GET_CUSTOMER_CAMPAIGN_DETAILS');
export const setCustomerCampaignDetailsAction = createAction<InLanguage<CustomerCampaignDetails>>(
  'SET_CUSTOMER_CAMPAIGN_DETAILS',
);
export const setGetCustomerCampaignDetailsLoadingAction = createAction<boolean>(
  'SET_GET_CUSTOMER_CAMPAIGN_DETAILS_LOADING',
);
export const getUserVerificationListAction = createAction<{ campaignName: string; cardNumber: string }>(
  'GET_USER_VERIFY_LIST_ACTION',
);
/**
 * Null is allowed as well as a list, so readers must check for it before they use the
 * certificates.
 */
export const setUserVerificationListAction = createAction<CertificateList | null>(
  'SET_USER_VERIFY_LIST_ACTION',
);
export const setUserVerificationLoadingAction = createAction<boolean>('SET_USER_VERIFY_LOADING');
/**
 * Accepts only a string, so an empty message has to be an empty string. The error action below
 * takes null instead.
 */
export const setUserVerifyResponseMessageAction = createAction<string>(
  'SET_USER_VERIFY_RESPONSE_MESSAGE_ACTION',
);
export const setUserVerifyErrorMessageAction = createAction<QVL_VALIDATION_ERROR | null>(
  'SET_USER_VERIFY_ERROR_MESSAGE_ACTION',
);

export const getWelcomePointsRewardEarnedAction = createAction('GET_WELCOME_POINTS_REWARD_EARNED');
/**
 * Both fields are required, so the flag and the number of points reach the state together and
 * cannot come from different replies.
 */
export const setWelcomePointsRewardEarnedAction = createAction<{
  isWelcomePointRewarded: boolean;
  points: number;
}>('SET_WELCOME_POINTS_REWARD_EARNED');
export const setWelcomePointsRewardEarnedLoadingAction = createAction<boolean>(
  'SET_WELCOME_POINTS_REWARD_EARNED_LOADING',
);
export const activateWelcomeCampingKitAction = createAction<{
  code: string;
  sourceEvent: string;
  pageName?: string;
}>('ACTIVATE_WELCOME_CAMPING_KIT_ACTION');
/**
 * Despite the word "show", the payload is a string and not a boolean.
 */
export const setShowWelcomeCampaignBannerAction = createAction<string>(
  'SET_SHOW_WELCOME_CAMPAIGN_BANNER_ACTION',
);
export const setWelcomeCampaignResponseMessageAction = createAction<string>(
  'SET_WELCOME_CAMPAIGN_RESPONSE_MESSAGE_ACTION',
);
/**
 * The payload is a whole `CodeActivation`, although the type string ends in `CAMPAIGN_NAME`.
 */
export const setActivateWelcomeCampaignKitDetails = createAction<CodeActivation>(
  'SET_ACTIVATE_WELCOME_CAMPAIGN_KIT_CAMPAIGN_NAME',
);

/**
 * The field is optional but the payload is not: without a handle, the caller still has to pass an
 * empty object.
 */
export const getLoyaltyMegaLandingStructureAction = createAction<{ flexiPageHandle?: string }>(
  'GET_LOYALTY_MEGA_LANDING_STRUCTURE_ACTION',
);
export const setLoyaltyMegaLandingStructureAction = createAction<PageStructure>(
  'SET_LOYALTY_MEGA_LANDING_STRUCTURE_ACTION',
);
export const setLoyaltyMegaLandingStructureLoadingAction = createAction<boolean>(
  'SET_LOYALTY_MEGA_LANDING_STRUCTURE_LOADING_ACTION',
);

export const getRewardsForRewardCenterAction = createAction('GET_REWARDS_FOR_REWARD_CENTER');
export const setRewardsForRewardCenterAction = createAction<Reward[]>('SET_REWARDS_FOR_REWARD_CENTER');
export const setGetRewardsForRewardCenterLoadingAction = createAction<boolean>(
  'SET_GET_REWARDS_FOR_REWARD_CENTER_LOADING',
);

export const getCampaignSpendingHistoryAction = createAction<SpendingHistoryRequest>(
  'GET_CAMPAIGN_SPENDING_HISTORY',
);
/**
 * The history sits one level deeper than in the other actions, under the name of the GraphQL
 * field. The function `getCampaignSpendingHistory` in `campaigns/api.ts` returns the inner value,
 * so its result must be wrapped in this key again.
 */
export const setCampaignSpendingHistoryAction = createAction<{ getCampaignSpendingHistory: SpendingHistory }>(
  'SET_CAMPAIGN_SPENDING_HISTORY',
);
/**
 * The page is a string here, while the other page actions in this file take a number. Convert it
 * before counting on: "1" + 1 gives "11" and not 2.
 */
export const setCampaignSpendingHistoryPageAction = createAction<string>(
  'SET_CAMPAIGN_SPENDING_HISTORY_PAGE',
);
export const setCampaignSpendingHistoryLoadingAction = createAction<boolean>(
  'SET_CAMPAIGN_SPENDING_HISTORY_LOADING',
);
/**
 * Separate from the flag above, so that a screen can keep its rows visible while it waits for
 * further ones.
 */
export const setCampaignSpendingHistoryLoadingMoreAction = createAction<boolean>(
  'SET_CAMPAIGN_SPENDING_HISTORY_LOADING_MORE',
);

/** Loads a tax document. The result is a `TaxDocument`. */
export const getTaxDocumentAction = createAction<{ ledgerId: string }>('GET_TAX_DOCUMENT');
export const setTaxDocumentLoadingAction = createAction<boolean>('SET_TAX_DOCUMENT_LOADING_ACTION');

export const getLuckyDrawsAction = createAction<PageRequest>('GET_LUCKY_DRAWS');
export const setLuckyDrawsLoadingAction = createAction<boolean>('SET_LUCKY_DRAWS_LOADING_ACTION');
export const setLuckyDrawsAction = createAction<RecordPage<LuckyDraw>>('SET_LUCKY_DRAWS');
/**
 * The filter is part of the request, and the action with the result repeats it.
 */
export const getLuckyDrawParticipatedCampaignsAction = createAction<
  PageRequest & { status: LUCKY_DRAW_MY_TICKETS_FILTERS }
>('GET_LUCKY_DRAW_PARTICIPATED_CAMPAIGNS');
export const setLuckyDrawParticipatedLoadingAction = createAction<boolean>(
  'SET_LUCKY_DRAW_PARTICIPATED_LOADING_ACTION',
);
/**
 * Carries the `status` of the request along with the rows. A reducer can therefore assign a late
 * reply to the right filter, even if the customer has switched to another one in the meantime.
 */
export const setLuckyDrawParticipatedCampaignsAction = createAction<
  RecordPage<JoinedLuckyDraw> & { status: LUCKY_DRAW_MY_TICKETS_FILTERS }
>('SET_LUCKY_DRAW_PARTICIPATED_CAMPAIGNS');
export const getRedeemedTicketsForCampaignAction = createAction<PageRequest & { campaignId: string }>(
  'GET_REDEEMED_TICKETS_FOR_CAMPAIGN',
);
export const setRedeemedTicketsLoadingAction = createAction<boolean>('SET_REDEEMED_TICKETS_LOADING');
/** Adds a page of tickets to the stored tickets. If `totalRecords` is `NOT_LOADED`, removes the stored tickets first. */
export const setRedeemedTicketsForCampaignAction = createAction<RecordPage<LuckyDrawTicket>>(
  'SET_REDEEMED_TICKETS_FOR_CAMPAIGN',
);
export const getWinnerInfoAndClaimAction = createAction('GET_WINNER_INFO_AND_CLAIM_ACTION');
export const setWinnerInfoAndClaimLoadingAction = createAction<boolean>('SET_WINNER_INFO_AND_CLAIM_LOADING');
export const setWinnerInfoAndClaimAction = createAction<WinnerAnnouncement>(
  'SET_WINNER_INFO_AND_CLAIM_ACTION',
);
/**
 * Needs the whole lucky draw, whereas `getLuckyDrawAgainstCampaignIdAction` needs only the
 * campaign's id.
 */
export const participateInLuckyDrawAction = createAction<LuckyDraw>('PARTICIPATE_IN_LUCKY_DRAW_ACTION');
export const setParticipateInLuckyDrawLoadingAction = createAction<boolean>(
  'SET_PARTICIPATE_IN_LUCKY_DRAW_LOADING_ACTION',
);
export const setParticipateInLuckyDrawResponseAction = createAction<JoinResponse>(
  'SET_PARTICIPATE_IN_LUCKY_DRAW_RESPONSE_ACTION',
);
/**
 * Has no payload, so a caller can drop the former response without having to make up an empty
 * `JoinResponse`.
 */
export const clearParticipateInLuckyDrawResponseAction = createAction(
  'CLEAR_PARTICIPATE_IN_LUCKY_DRAW_RESPONSE_ACTION',
);
/**
 * This reset and the next one have different type strings. A handler that matches one does not run
 * for the other, so dispatch the one whose handler clears what you need cleared.
 */
export const resetLuckyDrawStateAction = createAction('RESET_LUCKY_DRAW_STATE_ACTION');
export const resetLuckyDrawMyTicketsAction = createAction('RESET_LUCKY_DRAW_MY_TICKETS_ACTION');
export const getLuckyDrawAgainstCampaignIdAction = createAction<{ campaignId: string }>(
  'GET_LUCKY_DRAW_AGAINST_CAMPAIGN_ID',
);
export const setLuckyDrawDetailLoadingAction = createAction<boolean>('SET_LUCKY_DRAW_DETAIL_LOADING');
/**
 * Because of `Partial`, even an empty object is a valid payload. Readers must expect each field of
 * the draw to be missing.
 */
export const setLuckyDrawDetailAction = createAction<Partial<LuckyDraw>>('SET_LUCKY_DRAW_DETAIL');

export const getPromotionSuggestionAction = createAction('GET_PROMOTION_SUGGESTION');
/**
 * Loads promotions for the basket. If the payload is true, the app sends its basket lines. If it is false, the service uses its
 * own copy of the basket.
 */
export const getPromotionSuggestionLiteAction = createAction<boolean>('GET_PROMOTION_SUGGESTION_LITE');

export const getComplexPromotionAction = createAction<{ productIds: string[] }>('GET_COMPLEX_PROMOTION');
/**
 * The payload is a list of strings and not a boolean, so loading can be tracked for several
 * entries at the same time. To end it, pass the same strings to
 * `removeComplexPromotionLoadingAction`.
 */
export const setComplexPromotionLoadingAction = createAction<string[]>('SET_COMPLEX_PROMOTION_LOADING');
export const removeComplexPromotionLoadingAction = createAction<string[]>('REMOVE_COMPLEX_PROMOTION_LOADING');
/**
 * One payload can hold entries for several keys. Looking up an absent key gives undefined,
 * although the `Record` type promises an entry.
 */
export const setComplexPromotionAction =
  createAction<Record<string, ComplexPromotionEntry>>('SET_COMPLEX_PROMOTIONS');
export const showComplexPromotionModalAction = createAction<{
  kx9Promotions: ComplexPromotion[];
  /**
   * Optional, so the modal must also work without a date.
   */
  minimumDate?: number;
}>('SHOW_COMPLEX_PROMOTION_MODAL');
export const hideComplexPromotionModalAction = createAction('HIDE_COMPLEX_PROMOTION_MODAL');

/**
 * `Partial` lets a caller send only some fields of the sheet. Whether the other fields keep their
 * values is up to the reducer; the next action works the same way.
 */
export const setEstimatedPointsBottomSheetMFE = createAction<Partial<EstimatedPointsSheet>>(
  'SET_ESTIMATED_POINTS_BOTTOM_SHEET_MFE',
);
export const setPromotionDetailsBottomSheetMFE = createAction<Partial<PromotionDetailsSheet>>(
  'SET_PROMOTION_DETAILS_BOTTOM_SHEET_MFE',
);
export const setIsHowToGetEcodeModalVisible = createAction<boolean>('SET_IS_HOW_TO_GET_ECODE_MODAL_VISIBLE');

/**
 * Both 100 and "100" are accepted. Convert the value before calculating with it, because "100" +
 * 50 gives "10050".
 */
export const redeemPointsAction = createAction<{ points: number | string }>('REDEEM_POINTS');
/**
 * The type string is `CANCEL_POINTS`, so look for that name in a log of actions. The payload can
 * be left out entirely.
 */
export const cancelLoyaltyVoucherAction = createAction<{ locationRemoved: string } | undefined>(
  'CANCEL_POINTS',
);
/**
 * May be called without an argument; the action then carries no card.
 */
export const setMemberCardForCheckoutAction = createAction<TovakMembership | undefined>(
  'SET_MEMBER_CARD_FOR_CHECKOUT',
);
/**
 * Kept apart from the card itself, so the state can tell a card that the customer picked from one
 * that was set without their choice.
 */
export const setUserSelectCardForCheckoutAction = createAction<boolean>('USER_SELECT_CARD_FOR_CHECKOUT');

/** The payload is the page number. */
export const getLoyaltyRewardsCampaignListAction = createAction<number | undefined>(
  'GET_LOYALTY_REWARDS_CAMPAIGN_LIST',
);
export const setLoyaltyRewardsCampaignListAction = createAction<RewardCampaignList>(
  'SET_LOYALTY_REWARDS_CAMPAIGN_LIST',
);
/**
 * Page and loading flag of the voucher list; `setRedeemVoucherPageAction` further down has its own
 * type string and must not be confused with this one.
 */
export const setVoucherPageAction = createAction<number>('SET_VOUCHER_PAGE');
export const setVoucherLoadingAction = createAction<boolean>('SET_VOUCHER_LOADING');
export const getLoyaltyRewardsVouchersListAction = createAction<{ campaignId: string }>(
  'GET_LOYALTY_REWARDS_VOUCHERS_LIST',
);
export const setLoyaltyRewardsVouchersListAction = createAction<{
  totalRecords?: number;
  /**
   * A number, not the rows. The vouchers themselves are in `vouchers`, and all three fields can be
   * missing.
   */
  records?: number;
  vouchers?: RewardVoucher[];
}>('SET_LOYALTY_REWARDS_VOUCHERS_LIST');
/** Buys one voucher of the campaign with points. */
export const getRedeemVoucherAction = createAction<{ campaignId: string }>('GET_REDEEM_VOUCHER_LIST');
/**
 * Takes only a string. To remove the message, dispatch `clearRedeemVoucherErrorAction`, which
 * needs no payload.
 */
export const setRedeemVoucherErrorAction = createAction<string>('SET_REDEEM_VOUCHER_ERROR');
export const clearRedeemVoucherErrorAction = createAction('CLEAR_REDEEM_VOUCHER_ERROR');
/**
 * Takes a list, even though `getRedeemVoucherAction` buys a single voucher, so one voucher has to
 * be put into an array.
 */
export const setRedeemVoucherAction = createAction<RewardVoucher[]>('SET_REDEEM_VOUCHER_LIST');
export const setRedeemVoucherPageAction = createAction<number>('SET_REDEEM_VOUCHER_PAGE');
