// The customer's side: account, addresses, membership, orders and points. Above each flag stands what the customer gets
// while it is on.

// Account and membership
/** Members can send in a licence to buy alcohol. */
export const APP_ENABLE_ALCOHOL = 'app_enable_alcohol';
/** A link can ask for the consent to pay later. */
export const APP_ENABLE_FUNDOVA_CONSENT = 'app_enable_fundova_consent';
/** Sign-in and sign-up pages remember nothing of an earlier visit. */
export const APP_ENABLE_ONB_WEBVIEW_INCOGNITO = 'app_enable_onb_webview_incognito';
/** More has the newer academy for restaurants, in place of the older one. */
export const APP_ENABLE_SAVORO = 'app_enable_savoro';
/** After a logout no more push messages come for the customer. */
export const APP_LOGOUT_ONESIGNAL_ONAPP_LOGOUT = 'app_logout_onesignal_onapp_logout';
/** The bank account for refunds can be deleted. */
export const BANK_DELETE_ENABLED = 'bank_delete_enabled';
/** More shows an outline while the points load. */
export const HOME_PAGE_SKELETON_LOADER_FlAG = 'home_page_skeleton_loader_enabled';
/** More leads to the choice of how refunds are paid. */
export const REFUND_OPTIONS_ENABLED = 'refund_options_enabled';
/** Leaving changed refund options asks first. */
export const SAVE_MODAL_ENABLED = 'save_modal_enabled';

// Addresses
/** The newer address list also where nothing is chosen. Where an address is, it is always that one. */
export const ADDRESS_LIST_V2_ENABLED = 'address_list_v2_enabled';
/** At the first visit the basket points at the delivery address. */
export const BASKET_ADDRESS_TOOLTIP_ENABLED = 'bc_address_tooltip_enabled';
/** The basket always shows the delivery address. Without it, only while that keeps the customer from paying. */
export const BASKET_DELIVERY_ADDRESS_ENABLED = 'basket_delivery_address_enabled';
/** The newer address form. */
export const BC_ENABLE_ADDRESS_FORM_V2 = 'bc_enable_address_form_v2';
/** Buying by instalments asks for the delivery address first. */
export const BC_ENABLE_ADDRESS_V2_INSTALMENT_FLOW = 'bc_enable_address_v2_instalment_flow';
/** An address can be deleted. */
export const BC_ENABLE_DELETE_ADDRESS = 'bc_app_enable_delete_address';
/** A pin on the map finds its area more often: the place is asked for a second time. */
export const BC_ENABLE_EXTRA_GEOCODING_CALL = 'bc_enable_extra_geocoding_call';
/** An address needs a pin, set on a map that fills the screen. */
export const BC_ENABLE_MAP_ENHANCEMENT = 'bc_enable_map_enhancement';
/** The map refuses a pin outside the chosen area. */
export const BC_ENABLE_MAP_GEOFENCING = 'bc_enable_map_geofencing';
/** An address must lie in the chosen subdistrict, not just in its postal code. */
export const NEW_ADDRESS_FLOW_ENABLED = 'bc_app_new_address_flow_enabled';
/** After a change of address the basket is priced for the new area's store. */
export const UPDATE_STORE_CODE_AFTER_CHANGE_ADDRESS = 'update_store_code_after_change_address';

// Orders
/** An order on its way says when the driver comes. */
export const ENABLE_DRIVER_ETA = 'enable_driver_eta';
/** An unpaid order can be paid from its page. */
export const IS_PAY_NOW_BUTTON_ENABLED = 'is_pay_now_button_enabled';
/** A partner's order can be cancelled. */
export const ORDER_CANCELLATION_FEATURE_FLAG = 'order_cancellation_enabled';
/** The list of orders says once that older ones have been brought over. */
export const ORDER_HISTORY_MIGRATION_ENABLED = 'order_history_migration_enabled';
/** The newer page of an order, with its timeline, and refunds at their lines. */
export const ORDER_STATUS_UI_BOOST_ENABLED = 'order_status_ui_boost_enabled';
/** An own order can be cancelled. */
export const POD_1P_ORDER_CANCELLATION_FEATURE_FLAG = 'pod_1p_order_cancellation_enabled';
/** A delivered order can be rated. */
export const POST_PURCHASE_FEEDBACK_ENABLED = 'post_purchase_feedback_enabled';
/** The home page shows recent orders. */
export const RECENT_ORDERS_ENABLED = 'recent_orders_enabled';
/** An order of the older shop shows its state only, without lines. */
export const SHOPIFY_DEPRECATION_ENABLED = 'shopify_deprecation_enabled';
/** The home page's recent orders are compact, with a button to reorder. */
export const SHOPPING_RECENT_ORDERS_REVAMP_ENABLED = 'shopping_recent_orders_revamp_enabled';

// Loyalty
/** The basket shows how much is missing to each points promotion. */
export const LOYALTY_BASKET_QORPOINT_PROMOTION_ENABLE = 'basket_qor_points_promotion_enabled';
/** None to see: points and campaigns come from a service of their own. */
export const LOYALTY_CAMPAIGN_SERVICE_ENABLED = 'loyalty_campaign_service_enabled';
/** Lists of promotions also hold those for which any one of several products will do. */
export const LOYALTY_COMPLEX_PROMOTION_ALL_CONDITION_ENABLED =
  'loyalty_complex_promotion_all_condition_enabled';
/** Products name the multi-buys, sets and mixes that they belong to. */
export const LOYALTY_COMPLEX_PROMOTION_ENABLED = 'loyalty_complex_promotion_enabled';
/** A press on such a promotion opens its products. */
export const LOYALTY_COMPLEX_PROMOTION_NAVIGATION = 'loyalty_complex_promotion_navigation';
/** Such promotions stand before a product's others. */
export const LOYALTY_COMPLEX_PROMOTION_PRIORITY = 'loyalty_complex_promotion_priority';
/** An unlocked promotion says only that it is, and hides how much it saves. */
export const LOYALTY_COMPLEX_PROMOTION_SHOW_GENERIC_DISCOUNT =
  'loyalty_complex_promotion_show_generic_discount';
/** The points dashboard has a banner that explains reward codes (e-codes). */
export const LOYALTY_ECODE_BANNER_ENABLED = 'loyalty_ecode_banner_enabled';
/** The points dashboard leads to questions and answers. */
export const LOYALTY_FAQ_FEATURE_FLAG = 'loyalty_faq_enabled';
/** A product's promotion opens as a search result, not as a promotion's list. */
export const LOYALTY_PDP_TO_COLLECTION_ENABLED = 'navigate_from_pdp_to_collection_enabled';
/** The older card of a product's points promotion leads to its products, not to its terms. */
export const LOYALTY_PLP_SUGGESTION_ENABLED = 'navigate_from_pdp_to_plp_qorpoint_promotion_enabled';
/** An order lists the points that it earned. */
export const LOYALTY_POINT_BREAKDOWN_ENABLED = 'loyalty_point_breakdown_enabled';
/** A product's page shows its points promotions. */
export const LOYALTY_PRODUCT_PDP_ENABLED = 'loyalty_product_pdp_enabled';
/** A product's page shows how far the customer has come in a promotion. */
export const LOYALTY_PROMOTION_STATUS_ENABLED = 'loyalty_promotion_status_enabled';
/** The basket's promotions follow each change without the whole basket being read. */
export const LOYALTY_PROMOTION_SUGGESTION_API_ENABLED = 'loyalty_promotion_suggestion_api_enabled';
/** Banners and voucher pictures are asked for at the size that they are drawn. */
export const LOYALTY_REWARDS_OPTIMISE_IMG_ENABLED = 'loyalty_rewards_center_optmise_img_enabled';
/** The points dashboard has a field for reward codes. */
export const LOYALTY_WELCOME_CAMPAIGN_V2_ENABLED = 'loyalty_welcome_campaign_v2_enabled';

// Campaigns and rewards
/** Hides the invitations to campaigns outside the points dashboard. */
export const CAMPAIGNS_SIGN_UP_SHOW_ONLY_ON_LOYALTY = 'campaigns_signup_show_only_on_loyalty';
/** Members are invited to the monthly campaigns. */
export const CAMPAIGNS_SIGN_UP_V2_ENABLED = 'campaigns_signup_v2_enabled';
/** Members are invited to further campaigns, in the service's own words. */
export const CAMPAIGNS_SIGN_UP_V3_ENABLED = 'campaigns_signup_v3_enabled';
/** A campaign's page leads to the orders that counted. */
export const CAMPAIGN_SPENDING_HISTORY_ENABLED = 'campaign_spending_history_enabled';
/** The history of points loads on as it is scrolled. */
export const GET_LEDGER_POINTS_LISTV2 = 'get_ledger_points_listv2';
/** A row of points kept for tax offers its document. */
export const GET_TAX_DOCUMENT_ENABLED = 'get_tax_document_enabled';
/** The first card that is linked is welcomed with points. */
export const GET_WELCOME_POINTS_REWARD_ENABLED = 'get_welcome_points_reward_enabled';
/** The monthly campaign has a higher level, with its own names and pages. */
export const PELVAR_PLUS_MONTHLY_CAMPAIGN_ENABLED = 'pelvar_plus_monthly_campaign_enabled';
/** There is a reward center, opened from More and the points dashboard. */
export const REWARD_CENTER_DASHBOARD_ENTRY_ENABLED = 'reward_center_dashboard_entry_enabled';
/** An accepted reward code is announced in the newer look. */
export const REWARD_CENTER_REWARD_ACTIVATE_V2 = 'reward_center_reward_activate_v2';
/** The history of points says where a campaign's points were earned. */
export const SHOW_CHANNEL_NAME_FOR_CAMPAIGN_POINTS = 'show_channel_name_for_campaign_points';
/** The points dashboard says which points expire next. */
export const SHOW_UPCOMING_LOYALTY_EXPIRING_POINTS = 'show_upcoming_loyalty_expiring_points';
