// Flags for the customer's account, addresses, orders and points. Each comment says what the customer gets when the flag is on.

// Account and membership
/** Members can upload an alcohol licence and see their business documents in More. */
export const APP_ENABLE_ALCOHOL = 'app_enable_alcohol';
/** The service to pay later (Fundova) asks for its own consents. A link can open the page with these consents. */
export const APP_ENABLE_FUNDOVA_CONSENT = 'app_enable_fundova_consent';
/** The web pages for sign-in and sign-up open in incognito mode, without data from earlier visits. */
export const APP_ENABLE_ONB_WEBVIEW_INCOGNITO = 'app_enable_onb_webview_incognito';
/** The More screen invites customers to the newer academy for restaurants (Savoro) instead of the older one. */
export const APP_ENABLE_SAVORO = 'app_enable_savoro';
/** After a logout, the device gets no more push messages for the customer. */
export const APP_LOGOUT_ONESIGNAL_ONAPP_LOGOUT = 'app_logout_onesignal_onapp_logout';
/** The customer can delete the bank account that receives refunds. */
export const BANK_DELETE_ENABLED = 'bank_delete_enabled';
/** The More screen shows a skeleton while the points load. */
export const HOME_PAGE_SKELETON_LOADER_FlAG = 'home_page_skeleton_loader_enabled';
/** The More screen has a row where the customer can choose how refunds are paid. */
export const REFUND_OPTIONS_ENABLED = 'refund_options_enabled';
/** The app asks for confirmation before the customer leaves the refund options with unsaved changes. */
export const SAVE_MODAL_ENABLED = 'save_modal_enabled';

// Addresses
/**
 * Uses the newer address list everywhere. Without this flag, only screens where the customer chooses an address use the newer
 * list.
 */
export const ADDRESS_LIST_V2_ENABLED = 'address_list_v2_enabled';
/**
 * On the customer's first visit, the basket shows a hint that points at the delivery address. This flag works only together
 * with `BASKET_DELIVERY_ADDRESS_ENABLED`.
 */
export const BASKET_ADDRESS_TOOLTIP_ENABLED = 'bc_address_tooltip_enabled';
/**
 * The basket always shows the delivery address. Without this flag, the address is shown only if it prevents the customer from
 * paying.
 */
export const BASKET_DELIVERY_ADDRESS_ENABLED = 'basket_delivery_address_enabled';
/** Uses the newer address form. */
export const BC_ENABLE_ADDRESS_FORM_V2 = 'bc_enable_address_form_v2';
/** Customers who buy by instalments must first choose the delivery address. */
export const BC_ENABLE_ADDRESS_V2_INSTALMENT_FLOW = 'bc_enable_address_v2_instalment_flow';
/** The customer can delete an address. */
export const BC_ENABLE_DELETE_ADDRESS = 'bc_app_enable_delete_address';
/**
 * The map finds more addresses. If no result is in the address's sub-district, the app sends a second geocoding request, with
 * the sub-district's name written as one word.
 */
export const BC_ENABLE_EXTRA_GEOCODING_CALL = 'bc_enable_extra_geocoding_call';
/** Every address needs a pin, which the customer sets on a full-screen map. */
export const BC_ENABLE_MAP_ENHANCEMENT = 'bc_enable_map_enhancement';
/** The map rejects a pin outside the chosen area. */
export const BC_ENABLE_MAP_GEOFENCING = 'bc_enable_map_geofencing';
/** The delivery address must be in the chosen subdistrict, not only in the same postal code. */
export const NEW_ADDRESS_FLOW_ENABLED = 'bc_app_new_address_flow_enabled';
/** After a change of address, the basket gets the prices of the store that serves the new area. */
export const UPDATE_STORE_CODE_AFTER_CHANGE_ADDRESS = 'update_store_code_after_change_address';

// Orders
/** An order on its way has a button that shows the driver's live position. */
export const ENABLE_DRIVER_ETA = 'enable_driver_eta';
/** The customer can pay an unpaid order on the order's page. */
export const IS_PAY_NOW_BUTTON_ENABLED = 'is_pay_now_button_enabled';
/** The customer can cancel an order from a partner. */
export const ORDER_CANCELLATION_FEATURE_FLAG = 'order_cancellation_enabled';
/** The order list tells the customer once that older orders were imported. */
export const ORDER_HISTORY_MIGRATION_ENABLED = 'order_history_migration_enabled';
/** Uses the newer order page, which has a timeline and marks refunded products. */
export const ORDER_STATUS_UI_BOOST_ENABLED = 'order_status_ui_boost_enabled';
/** The customer can cancel an order of the retailer's own goods. */
export const POD_1P_ORDER_CANCELLATION_FEATURE_FLAG = 'pod_1p_order_cancellation_enabled';
/** The customer can rate a delivered order. */
export const POST_PURCHASE_FEEDBACK_ENABLED = 'post_purchase_feedback_enabled';
/** The home page shows recent orders. */
export const RECENT_ORDERS_ENABLED = 'recent_orders_enabled';
/** An order from the retailer's older online shop shows only its status, without its products. */
export const SHOPIFY_DEPRECATION_ENABLED = 'shopify_deprecation_enabled';
/** The home page shows recent orders as compact cards with a button to reorder. */
export const SHOPPING_RECENT_ORDERS_REVAMP_ENABLED = 'shopping_recent_orders_revamp_enabled';

// Loyalty
/** The basket shows how much the customer must still buy for each points promotion. */
export const LOYALTY_BASKET_QORPOINT_PROMOTION_ENABLE = 'basket_qor_points_promotion_enabled';
/** Loads points and campaigns from the separate campaign service. The customer sees no difference. */
export const LOYALTY_CAMPAIGN_SERVICE_ENABLED = 'loyalty_campaign_service_enabled';
/** Loads complex promotions of every kind. Without this flag, promotions that need only one of several products are missing. */
export const LOYALTY_COMPLEX_PROMOTION_ALL_CONDITION_ENABLED =
  'loyalty_complex_promotion_all_condition_enabled';
/** Products show their complex promotions: multi-buys, sets and mixes. */
export const LOYALTY_COMPLEX_PROMOTION_ENABLED = 'loyalty_complex_promotion_enabled';
/** A tap on a complex promotion opens its products. */
export const LOYALTY_COMPLEX_PROMOTION_NAVIGATION = 'loyalty_complex_promotion_navigation';
/** Products list their complex promotions before their points promotions. */
export const LOYALTY_COMPLEX_PROMOTION_PRIORITY = 'loyalty_complex_promotion_priority';
/** When the customer has unlocked a complex promotion, its page does not show the amount saved. */
export const LOYALTY_COMPLEX_PROMOTION_SHOW_GENERIC_DISCOUNT =
  'loyalty_complex_promotion_show_generic_discount';
/** The points dashboard shows a banner that explains reward codes (e-codes). */
export const LOYALTY_ECODE_BANNER_ENABLED = 'loyalty_ecode_banner_enabled';
/** The points dashboard links to frequently asked questions. */
export const LOYALTY_FAQ_FEATURE_FLAG = 'loyalty_faq_enabled';
/** A tap on a product's points promotion opens search results instead of the promotion's own product list. */
export const LOYALTY_PDP_TO_COLLECTION_ENABLED = 'navigate_from_pdp_to_collection_enabled';
/** In the older layout of the product page, a tap on a points promotion opens the promotion's products instead of its terms. */
export const LOYALTY_PLP_SUGGESTION_ENABLED = 'navigate_from_pdp_to_plp_qorpoint_promotion_enabled';
/** An order's page lists the points that the order earned. */
export const LOYALTY_POINT_BREAKDOWN_ENABLED = 'loyalty_point_breakdown_enabled';
/** The product page and the product cards show the product's points promotions. */
export const LOYALTY_PRODUCT_PDP_ENABLED = 'loyalty_product_pdp_enabled';
/** The product page shows which points promotions the member has already used up. */
export const LOYALTY_PROMOTION_STATUS_ENABLED = 'loyalty_promotion_status_enabled';
/** After each change, the basket reloads only its promotions instead of the whole basket. */
export const LOYALTY_PROMOTION_SUGGESTION_API_ENABLED = 'loyalty_promotion_suggestion_api_enabled';
/**
 * Banners and voucher pictures are loaded at the size at which they are displayed. This flag works only together with
 * `PERFORMANCE_IMPROVEMENTS_FLAG`.
 */
export const LOYALTY_REWARDS_OPTIMISE_IMG_ENABLED = 'loyalty_rewards_center_optmise_img_enabled';
/** The points dashboard has an input for reward codes. */
export const LOYALTY_WELCOME_CAMPAIGN_V2_ENABLED = 'loyalty_welcome_campaign_v2_enabled';

// Campaigns and rewards
/** Hides the invitations to campaigns everywhere except on the points dashboard. */
export const CAMPAIGNS_SIGN_UP_SHOW_ONLY_ON_LOYALTY = 'campaigns_signup_show_only_on_loyalty';
/** Members are invited to join the monthly campaigns. */
export const CAMPAIGNS_SIGN_UP_V2_ENABLED = 'campaigns_signup_v2_enabled';
/** Members are invited to the campaigns that the campaign service offers, with texts from that service. */
export const CAMPAIGNS_SIGN_UP_V3_ENABLED = 'campaigns_signup_v3_enabled';
/** A campaign's page links to the orders that counted towards the campaign. */
export const CAMPAIGN_SPENDING_HISTORY_ENABLED = 'campaign_spending_history_enabled';
/** The points history loads more rows while the customer scrolls. */
export const GET_LEDGER_POINTS_LISTV2 = 'get_ledger_points_listv2';
/** In the points history, points deducted for tax have a button that downloads the tax document. */
export const GET_TAX_DOCUMENT_ENABLED = 'get_tax_document_enabled';
/** When a member links a first card, the app shows the welcome points that the member got. */
export const GET_WELCOME_POINTS_REWARD_ENABLED = 'get_welcome_points_reward_enabled';
/** The monthly Pelvar campaign has a higher level (Pelvar Plus) with its own name and pages. */
export const PELVAR_PLUS_MONTHLY_CAMPAIGN_ENABLED = 'pelvar_plus_monthly_campaign_enabled';
/** The app has a reward center, which opens from the More screen and the points dashboard. */
export const REWARD_CENTER_DASHBOARD_ENTRY_ENABLED = 'reward_center_dashboard_entry_enabled';
/** After a reward code is accepted, the app shows the newer success message. */
export const REWARD_CENTER_REWARD_ACTIVATE_V2 = 'reward_center_reward_activate_v2';
/** The points history shows in which sales channel the customer earned a campaign's points. */
export const SHOW_CHANNEL_NAME_FOR_CAMPAIGN_POINTS = 'show_channel_name_for_campaign_points';
/** The points dashboard shows the points that expire this month and next month. */
export const SHOW_UPCOMING_LOYALTY_EXPIRING_POINTS = 'show_upcoming_loyalty_expiring_points';
