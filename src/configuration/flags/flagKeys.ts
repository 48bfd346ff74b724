// Each comment says what the customer or the app gets when the flag is on.
// A flag's key is also the name of its remote parameter, its entry in the `flags` slice and its row in the debug menu.
// Some keys are misspelt because the remote configuration spells them that way.

export * from './customerFlags';
export * from './shopFlags';
export * from './valueKeys';

// For developers: these flags are read only from the `flags` slice, never from the remote configuration
/** The customer can add and edit addresses. */
export const ADDRESS_EDIT_CREATE_FEATURE_FLAG = 'Enable editing/creating address page';
/** Sends events to analytics. Outside development and qa, events are always sent. */
export const ANALYTICS_FLAG = 'Analytics';
/** The address form uses the newer order of fields and has a field for delivery instructions. */
export const ENABLED_NEW_ADDRESS_DESIGN = 'enabled_new_address_design';
/** A tap on an error message shows its details. */
export const ERROR_DETAILS_FLAG = 'Show error details on tap';
/** The sheet for rating the app always shows its error state. */
export const ERROR_FEEDBACK_MODAL = 'Show error in feedback modal';
/** Switches the app to English. */
export const LOCALE_EN_FLAG = 'EN locale';
/** Switches the app to Thai. */
export const LOCALE_TH_FLAG = 'TH locale';
/** Order cards show pictures of the products. */
export const ORDER_OVERVIEW_CARD_THUMBNAILS_FLAG = 'Enable order overview card thumbnails';
/** Prevents screenshots of screens with personal data. Builds without a debug menu always prevent them. */
export const PREVENT_SCREENSHOTS_FLAG = 'Prevent screenshots';
/** Shows the component catalogue instead of the app. */
export const STORYBOOK_FLAG = 'Enable storybook';
/** Badges and dates have 4 pixels of padding instead of 5. */
export const UNCOVERED_PADDINGS_REFACTOR_FLAG = 'Enable uncovered paddings refactor';

// Listed in the debug menu, but not used by any feature
export const APP_ENABLE_UPCHARGE_PHASE_1 = 'app_enable_upcharge_phrase1';
export const APP_ENABLE_UPCHARGE_PHASE_2 = 'app_enable_upcharge_phrase2';
export const APP_FORCE_HIDE_BOOT_SPLASH = 'app_force_hide_boot_splash';
export const APP_ONESIGNAL_DEBUG_MODE = 'app_onesignal_debug_mode';
export const AUTH_FEATURE_FLAG = 'Enable in-app authorization feature';
export const AUTH_FEATURE_PHONE_VALIDATION = 'Disable thai phone validation';
export const BANK_SYNC_MEDUSA_FEATURE_FLAG = 'bank_sync_medusa_enabled';
export const BANNERS_V2_ENABLED_FEATURE_FLAG = 'banners_v2_enabled';
export const BUSINESS_TYPE_V2 = 'business_type_v2';
export const CAPTURE_FIRST_PURCHASE_EVENT = 'capture_first_purchase_event_enabled';
export const CAROUSELS_V2_ENABLED_FEATURE_FLAG = 'carousels_v2_enabled';
export const CATEGORY_CAROUSELS_V2_ENABLED_FLAG = 'category_carousels_v2_enabled';
export const CHANGE_ADDRESS_SUB_DISTRICTS_ENABLED = 'change_address_sub_districts_enabled';
export const DELIVERY_BADGE_FEATURE_FLAG = 'delivery_badge_enabled';
export const DIRECT_RECOMMENDATIONS_API_ENABLED = 'direct_recommendations_api_enabled';
export const HOME_PAGE_SCROLLABLE_LISTS_ENABLED = 'home_page_srollable_lists_enabled';
export const MY_ACCOUNT_USER_ADDRESS_SECTION_ENABLE_FLAG = 'my_account_user_address_section_enabled';
export const ORDER_DETAILS_V2_FEATURE_FLAG = 'order_details_v2_enabled';
export const RECOMMENDATIONS_FILTER_FLAG = 'recommendations_filter_enabled';
export const SCANNABLE_DIGITAL_CARD_FEATURE_FLAG = 'scannable_digital_card_enabled';
export const SHOPPING_MULTI_COLLECTION_IDS_ENABLED = 'shopping_multi_collection_ids_enabled';
export const SINGLE_BANNER_ENABLED = 'single_banner_enabled';
export const TOP_BANNER_V2_ENABLED_FLAG = 'top_banner_v2_enabled';
export const BC_ENABLE_PRE_CHECKOUT_BASKET_CALL = 'bc_enable_pre_checkout_basket_call';
export const BC_ENABLE_SECURE_BASKET_CHECKOUT = 'bc_enable_secure_basket_checkout';
export const LOYALTY_REWARDS_CAMPAIGN_ENABLED = 'loyalty_rewards_campaign_enabled';
export const CAROUSEL_ITEM_IMPRESSION_ANALYTIC_FLAG = 'carousel_item_impression_analytic_enabled';
export const ENABLE_BASKET_RECOMMENDATIONS_DIVERSIFY_RESULTS =
  'enable_basket_recommendations_diversify_results';
