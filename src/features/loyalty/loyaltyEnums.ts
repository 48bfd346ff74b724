/** The campaigns for which the app displays the customer's spending. */
export enum AchievementCampaingsNames {
  FRESH_FOOD = 'FRESH_FOOD',
  DRY_FOOD = 'DRY_FOOD',
  PELVAR_QUARTERLY = 'PELVAR_QUARTERLY',
  PELVAR_MONTHLY = 'PELVAR_MONTHLY',
  PELVAR_REJOIN = 'PELVAR_REJOIN',
  PELVAR_MONTHLY_2024 = 'PELVAR_MONTHLY_2024',
  OSTELO_CLUB_MONTHLY_2024 = 'OSTELO_CLUB_MONTHLY_2024',
  OSTELO_CLUB_VKA_PLUS_MONTHLY_2024 = 'OSTELO_CLUB_VKA_PLUS_MONTHLY_2024',
  PELVAR_PLUS_MONTHLY_2024 = 'PELVAR_PLUS_MONTHLY_2024',
}

/** The campaigns that a customer can sign up for. */
export enum CustomerCampaignName {
  FRESH_FOOD = 'FRESH_FOOD',
  PELVAR = 'PELVAR',
  PELVAR_REREGISTRATION = 'PELVAR_REREGISTRATION',
  PELVAR_MONTHLY_2024 = 'PELVAR_MONTHLY_2024',
  PELVAR_PLUS_MONTHLY_2024 = 'PELVAR_PLUS_MONTHLY_2024',
  OSTELO_CLUB_MONTHLY_2024 = 'OSTELO_CLUB_MONTHLY_2024',
  OSTELO_CLUB_VKA_PLUS_MONTHLY_2024 = 'OSTELO_CLUB_VKA_PLUS_MONTHLY_2024',
}

/** `ACTIVATE` is the initial state: the customer can enter a code. */
export enum ActivateWelcomeCampaignResponseType {
  SUCCESS = 'SUCCESS',
  ACTIVATE = 'ACTIVATE',
  INVALID_CODE = 'INVALID_CODE',
  DUPLICATE_ACTIVATION_ERROR = 'DUPLICATE_ACTIVATION_ERROR',
  CONFLICT_CODE_ERROR = 'CONFLICT_CODE_ERROR',
  INELIGIBLE_MOBILE_NUMBER = 'INELIGIBLE_MOBILE_NUMBER',
  INACTIVE_CAMPAIGN = 'INACTIVE_CAMPAIGN',
}

export enum CampaignTiers {
  NO_TIER = 'NO_TIER',
  MEMBER = 'MEMBER',
  BRONZE = 'BRONZE',
  SILVER = 'SILVER',
  GOLD = 'GOLD',
  PLATINUM = 'PLATINUM',
  DIAMOND = 'DIAMOND',
  GREY_DIAMOND = 'GREY_DIAMOND',
  BLUE_DIAMOND = 'BLUE_DIAMOND',
  PINK_DIAMOND = 'PINK_DIAMOND',
  PELVAR_PLUS_MONTHLY_2024 = 'PELVAR_PLUS_MONTHLY_2024',
}

export enum CampaignTiersProgressType {
  NOT_STARTED = 'NOT_STARTED',
  IN_PROGRESS = 'IN_PROGRESS',
  COMPLETED = 'COMPLETED',
}

export enum CampaignTiersRewardType {
  POINTS = 'POINTS',
  PERCENTAGE = 'PERCENTAGE',
  POINTS_AND_PERCENTAGE = 'POINTS_AND_PERCENTAGE',
  CUSTOM = 'CUSTOM',
}

/** Why the identity check of a sign-up cannot start. */
export enum QVL_VALIDATION_ERROR {
  DEFAULT = 'DEFAULT',
  MISSING = 'MISSING',
  WRONG_FORMAT = 'WRONG_FORMAT',
}

// Values of the field `type` of a product's collection or promotion
export const QORPOINT_COLLECTION = 'QORPOINT_PROMOTION';
export const COMPLEX_PROMOTION = 'COMPLEX_PROMOTION';

/** The source in analytics events if a points promotion is opened on the product page. */
export const ProductQorPointsPromotions = 'ProductQorPointsPromotions';
