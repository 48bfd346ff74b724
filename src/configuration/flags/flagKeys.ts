// A flag's key names its remote parameter, its entry in the `flags` slice and its row in the debug menu.
// Misspelt keys are spelt that way in the remote configuration.

export * from './valueKeys';

// Shopping
export const SHOPPING_1P_NEXT_DAY_ENABLED = 'shopping_1p_next_day_enabled';
export const SHOPPING_BRANDS_SECTION_SEE_ALL_ENABLED = 'shopping_brands_section_see_all_enabled';
export const SHOPPING_CAROUSEL_LAZY_LOADING_ENABLED = 'shopping_carousel_lazy_loading_enabled';
export const SHOPPING_DELAY_BASKET_PREVIEW_WRITE = 'shopping_delay_basket_preview_write';
export const SHOPPING_ENABLE_ALCOHOL_CATEGORY_FOR_ALL_USERS =
  'shopping_enable_alcohol_category_for_all_users';
export const SHOPPING_ENABLE_ALCOHOL_EXPIRY_DATE = 'shopping_enable_alcohol_expiry_date';
export const SHOPPING_ENABLE_FAVOURITE_LIST_IMPROVEMENT = 'shopping_enable_favourite_list_improvement';
export const SHOPPING_ENABLE_FLEXI_PRODUCTS = 'shopping_enable_flexi_products';
export const SHOPPING_ENABLE_FULL_HEIGHT_TAB_VIEW = 'shopping_enable_full_height_tab_view';
export const SHOPPING_ENABLE_HOMEPAGE_COLLECTION_RERANKING = 'shopping_enable_homepage_collection_reranking';
export const SHOPPING_ENABLE_MFE_CAROUSELLIST = 'shopping_enable_mfe_carousellist';
export const SHOPPING_ENABLE_PRELOGIN_RERANKING = 'shopping_enable_prelogin_reranking';
export const SHOPPING_ENABLE_SEGMENT_BASED_TARGET = 'shopping_enable_segment_based_target';
export const SHOPPING_ENABLE_STICKY_CTA_PDP = 'shopping_enable_sticky_cta_pdp';
export const SHOPPING_EXPRESS_ENTRY_POINT_ANIMATION_ENABLED =
  'shopping_express_entry_point_animation_enabled';
export const SHOPPING_FAST_BASKET_UPDATE_ENABLED = 'shopping_fast_basket_update_enabled';
export const SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED = 'shopping_bottom_sheet_migration_enabled';
export const SHOPPING_INCLUDE_CATEGORY_MULTI_BANNER_ENABLED =
  'shopping_include_category_multi_banner_enabled';
export const SHOPPING_ON_DEMAND_ENABLED = 'shopping_on_demand_enabled';
export const SHOPPING_OPTIMIZATION_ENABLE_JUMPTO = 'shopping_optimization_enable_jumpto';
export const SHOPPING_PDP_ADD_TO_BASKET_BUTTON_LOADER_ENABLED =
  'shopping_pdp_add_to_basket_button_loader_enabled';
export const SHOPPING_PDP_COMPOSITE_RENDERING_ENABLED = 'shopping_pdp_composite_rendering_enabled';
export const SHOPPING_PDP_REVAMP_ENABLED = 'shopping_pdp_revamp_enabled';
export const SHOPPING_PDP_REVAMP_NEW_BOTTOM_SHEET_LIB_ENABLED =
  'shopping_pdp_revamp_new_bottom_sheet_lib_enabled';
export const SHOPPING_PDP_REVAMP_SCREEN_ENABLED = 'shopping_pdp_revamp_screen_enabled';
export const SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED = 'shopping_product_details_local_state_enabled';
export const SHOPPING_RECENT_ORDERS_REVAMP_ENABLED = 'shopping_recent_orders_revamp_enabled';
export const SHOPPING_VOROVIRAR_ENABLED = 'shopping_vorovirar_enabled';
export const SHOPPING_VOROVIRAR_STICKYTAB_ENABLED = 'shopping_vorovirar_stickytab_enabled';
export const SHOPPING_VOROVIRAR_TOOLTIP_ENABLED = 'shopping_vorovirar_tooltip_enabled';
export const SHOPPING_USE_DYNAMIC_SHIPPING_INFO_ON_PLP = 'shopping_use_dynamic_shipping_info_on_plp';
export const SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED = 'shopping_wf_communicate_in_kg_enabled';

// Basket and checkout
export const BC_1PX_ENABLED = 'bc_1px_enabled';
export const BC_1P_BULKY_DELIVERY = 'bc_1p_bulky_delivery';
export const BC_ALCOHOL_ENABLED = 'bc_alcohol_enabled';
export const BC_APP_BULK_UPDATE_FAV_ODR_HISTORY = 'bc_app_bulk_update_fav_odr_history';
export const BC_APP_ENABLE_PRE_ORDER = 'bc_app_enable_pre_order';
export const BC_APP_HIDE_BASKET_VOUCHER_VIEW = 'bc_app_hide_basket_voucher_view';
export const BC_ENABLE_ADDRESS_FORM_V2 = 'bc_enable_address_form_v2';
export const BC_ENABLE_ADDRESS_V2_INSTALMENT_FLOW = 'bc_enable_address_v2_instalment_flow';
export const BC_ENABLE_BASKET_CACHE = 'bc_enable_basket_cache';
export const BC_ENABLE_BASKET_LIGHT = 'bc_enable_basket_light';
export const BC_ENABLE_CHECKOUT_CUSTOM_ATTRIBUTES = 'bc_enable_checkout_custom_attributes';
export const BC_ENABLE_DELETE_ADDRESS = 'bc_app_enable_delete_address';
export const BC_ENABLE_EXTRA_GEOCODING_CALL = 'bc_enable_extra_geocoding_call';
export const BC_ENABLE_MAP_ENHANCEMENT = 'bc_enable_map_enhancement';
export const BC_ENABLE_MAP_GEOFENCING = 'bc_enable_map_geofencing';
export const BC_ENABLE_PASSING_ADDRESS_LOCALE_TO_CREATE_CHECKOUT =
  'bc_enable_passing_address_locale_to_create_checkout';
export const BC_ENABLE_PRE_CHECKOUT_BASKET_CALL = 'bc_enable_pre_checkout_basket_call';
export const BC_ENABLE_PRICEZA_CLICK_ID = 'bc_enable_priceza_click_id';
export const BC_ENABLE_REMOVE_BASKET_INFO_TOASTS = 'bc_enable_remove_basket_info_toasts';
export const BC_ENABLE_SECURE_BASKET_CHECKOUT = 'bc_enable_secure_basket_checkout';
export const BC_ENABLE_STANDALONE_BASKET = 'bc_enable_standalone_basket';
export const BC_ENABLE_STANDALONE_CHECKOUT = 'bc_enable_standalone_checkout';
export const BC_RESTRICT_BASKET_SIZE = 'bc_restrict_basket_size';
export const BC_WEIGHTED_FRESH_V3_ENABLED = 'bc_weighted_fresh_v3_enabled';

// Loyalty
export const LOYALTY_BASKET_QORPOINT_PROMOTION_ENABLE = 'basket_qor_points_promotion_enabled';
export const LOYALTY_CAMPAIGN_SERVICE_ENABLED = 'loyalty_campaign_service_enabled';
export const LOYALTY_COMPLEX_PROMOTION_ALL_CONDITION_ENABLED =
  'loyalty_complex_promotion_all_condition_enabled';
export const LOYALTY_COMPLEX_PROMOTION_ENABLED = 'loyalty_complex_promotion_enabled';
export const LOYALTY_COMPLEX_PROMOTION_NAVIGATION = 'loyalty_complex_promotion_navigation';
export const LOYALTY_COMPLEX_PROMOTION_PRIORITY = 'loyalty_complex_promotion_priority';
export const LOYALTY_COMPLEX_PROMOTION_SHOW_GENERIC_DISCOUNT =
  'loyalty_complex_promotion_show_generic_discount';
export const LOYALTY_ECODE_BANNER_ENABLED = 'loyalty_ecode_banner_enabled';
export const LOYALTY_FAQ_FEATURE_FLAG = 'loyalty_faq_enabled';
export const LOYALTY_PDP_TO_COLLECTION_ENABLED = 'navigate_from_pdp_to_collection_enabled';
export const LOYALTY_PLP_SUGGESTION_ENABLED = 'navigate_from_pdp_to_plp_qorpoint_promotion_enabled';
export const LOYALTY_POINT_BREAKDOWN_ENABLED = 'loyalty_point_breakdown_enabled';
export const LOYALTY_PRODUCT_PDP_ENABLED = 'loyalty_product_pdp_enabled';
export const LOYALTY_PROMOTION_STATUS_ENABLED = 'loyalty_promotion_status_enabled';
export const LOYALTY_PROMOTION_SUGGESTION_API_ENABLED = 'loyalty_promotion_suggestion_api_enabled';
export const LOYALTY_REWARDS_CAMPAIGN_ENABLED = 'loyalty_rewards_campaign_enabled';
export const LOYALTY_REWARDS_OPTIMISE_IMG_ENABLED = 'loyalty_rewards_center_optmise_img_enabled';
export const LOYALTY_WELCOME_CAMPAIGN_V2_ENABLED = 'loyalty_welcome_campaign_v2_enabled';

// App
export const APP_ENABLE_ALCOHOL = 'app_enable_alcohol';
export const APP_ENABLE_FUNDOVA_CONSENT = 'app_enable_fundova_consent';
export const APP_ENABLE_ONB_WEBVIEW_INCOGNITO = 'app_enable_onb_webview_incognito';
export const APP_ENABLE_SAVORO = 'app_enable_savoro';
export const APP_ENABLE_SEGMENT_USERID = 'app_enable_segment_userid';
export const APP_ENABLE_SUGGESTED_LIST = 'app_enable_suggested_list';
export const APP_ENABLE_UPCHARGE_RELEASE_2 = 'app_enable_upcharge_release2';
export const APP_LOGOUT_ONESIGNAL_ONAPP_LOGOUT = 'app_logout_onesignal_onapp_logout';
export const APP_SAME_DAY_DELIVERY = 'bc_app_is_same_day_delivery';

// Basket and checkout, older names
export const BASKET_ADDRESS_TOOLTIP_ENABLED = 'bc_address_tooltip_enabled';
export const BASKET_DELIVERY_ADDRESS_ENABLED = 'basket_delivery_address_enabled';
export const BASKET_REDEEM_PROMOTION_ENABLED = 'basket_redeem_promotion_enabled';
export const BASKET_SECTION_LIST_V2_ENABLED = 'basket_list_section_v2';
export const DISABLE_LOYALTY_AND_VOUCHER_IN_BASKET = 'DISABLE_LOYALTY_AND_VOUCHER_IN_BASKET';
export const ENABLE_WEIGHTED_FRESH_PER_UNIT_PRICE = 'bc_app_enable_weighted_fresh_per_unit_price';
export const INSTALLMENT_PAYMENT_FOR_BULKY_PRODUCTS = 'bc_app_installment_payment_for_bulk_products';
export const MAX_PRODUCT_QUANTITY_PER_ORDER_ENABLED = 'max_product_quantity_per_order_enabled';
export const NEW_ADDRESS_FLOW_ENABLED = 'bc_app_new_address_flow_enabled';
export const PASSING_ZIP_SUBDISTRICT_IN_BASKET_QUERIES = 'passing_zip_subdistrict_in_basket_queries';
export const POINTS_IN_BASKET_SUMMARY = 'points_in_basket_summary';
export const PREVENT_GET_BASKET_WITHOUT_LOGIN = 'prevent_get_basket_without_login';
export const REDUCE_GET_BASKET_ACTION = 'reduce_get_basket_action_enabled';
export const REMOVE_BASKET_OOS_FRICTION = 'remove_basket_oos_friction';
export const SHOW_ESTIMATED_POINTS_FEATURE_FLAG = 'show_estimated_points_enabled';
export const STOCK_RESERVATION_FLAG = 'stock_reservation_enabled';
export const UPDATE_STORE_CODE_AFTER_CHANGE_ADDRESS = 'update_store_code_after_change_address';
export const WEIGHTED_FRESH_PHASE2_ENABLED = 'weighted_fresh_phase_2_enabled';
export const WEIGHTED_FRESH_PRODUCTS_MSG = 'weighted_fresh_products_msg';
export const WEIGHTED_FRESH_UPCHARGE = 'app_weighted_fresh_upcharge';

// Product page and product lists
export const DIRECT_RECOMMENDATIONS_API_ENABLED = 'direct_recommendations_api_enabled';
export const PRODUCT_DETAIL_SKELETON_LOADER_FlAG = 'product_detail_skeleton_loader_enabled';
export const PRODUCT_LIST_PAGE_LOADER = 'product_list_page_loader';
export const RECOMMENDATIONS_PIECE_FLAG = 'recommendations_piece_enabled';

// Search and catalogue
export const BRAND_PROMOTION_BANNER_ON_PLP_ENABLED = 'brand_promotion_banner_on_plp_enabled';
export const BRAND_TILE_FLEXIPAGE_LINK = 'brand_tile_flexipage_link';
export const CATEGORIES_V2_ENABLED_FEATURE_FLAG = 'categories_v2_enabled';
export const DISPLAY_BY_QUICK_FILTER_FLAG = 'display_by_quick_filter_flag';
export const EMPTY_START_SEARCH_SCREEN_FLAG = 'empty_start_search_screen_flag';
export const ENABLE_NEW_SEARCH_UI = 'enable_new_search_ui';
export const INVENTORY_QUANTITY_ENABLED_FLAG = 'inventory_quantity_enabled';
export const MULTI_LIST_SEARCH_FLAG = 'multi_list_search_flag';
export const PLP_ADS_CAROUSEL_FLAG = 'plp_ads_carousel_flag';
export const RE_ARRANGE_SUBCATEGORY_FILTER = 're_arrange_subcategory_filter';
export const SEARCH_ENABLE_MODULAR_DESIGN = 'search_enable_modular_design';
export const SEARCH_PERSONALISATION_FILTER_FLAG = 'search_personalisation_filter';
export const SELLER_BANNER_NAVIGATION_FLAG = 'seller_banner_navigation_enabled';
export const SHOW_BARCODE_ICON = 'show_barcode_icon';

// Home, content pages and recommendations
export const CAROUSEL_ITEM_IMPRESSION_ANALYTIC_FLAG = 'carousel_item_impression_analytic_enabled';
export const ENABLE_BASKET_RECOMMENDATIONS_DIVERSIFY_RESULTS =
  'enable_basket_recommendations_diversify_results';
export const ENABLE_FRESH_FOOD_RECOMMENDATIONS_DIVERSIFY_RESULTS =
  'enable_fresh_food_recommendations_diversify_results';
export const ENABLE_HOME_RECOMMENDATIONS_DIVERSIFY_RESULTS = 'enable_home_recommendations_diversify_results';
export const ENABLE_TOP_PICKS_RECOMMENDATIONS_DIVERSIFY_RESULTS =
  'enable_top_picks_recommendations_diversify_results';
export const FLEXI_MEGALANDING_PAGE_ENABLED = 'flexi_megalanding_page_enabled';
export const FRESH_FOOD_RECOMMENDATION_FLAG = 'fresh_food_recommendation_flag';
export const OVILO_ENABLED = 'ovilo_enabled';
export const RECOMMENDATION_CAROUSEL_LAZY_LOADING_ENABLED = 'recommendation_carousel_lazy_loading_enabled';
export const RECOMMENDATION_NEW_ENDPOINT = 'recommendations_new_end_point';
export const REFETCH_ZIP_CODES_ENABLED = 'refetch_zip_codes_enabled';
export const SHOW_RECOMMENDATIONS_FOR_LOGGED_OUT_USER = 'show_recommendations_for_logged_out_user';

// Orders
export const ENABLE_DRIVER_ETA = 'enable_driver_eta';
export const IS_PAY_NOW_BUTTON_ENABLED = 'is_pay_now_button_enabled';
export const ORDER_CANCELLATION_FEATURE_FLAG = 'order_cancellation_enabled';
export const ORDER_HISTORY_MIGRATION_ENABLED = 'order_history_migration_enabled';
export const ORDER_STATUS_UI_BOOST_ENABLED = 'order_status_ui_boost_enabled';
export const POD_1P_ORDER_CANCELLATION_FEATURE_FLAG = 'pod_1p_order_cancellation_enabled';
export const POST_PURCHASE_FEEDBACK_ENABLED = 'post_purchase_feedback_enabled';
export const RECENT_ORDERS_ENABLED = 'recent_orders_enabled';
export const SHOPIFY_DEPRECATION_ENABLED = 'shopify_deprecation_enabled';

// Account, addresses and location
export const ADDRESS_LIST_V2_ENABLED = 'address_list_v2_enabled';
export const BANK_DELETE_ENABLED = 'bank_delete_enabled';
export const BASKET_API_ENHANCEMENT = 'basket_api_enhancement';
export const ENABLE_LOCATION_AUTO_SELECTION = 'enable_location_auto_selection';
export const HOME_PAGE_SKELETON_LOADER_FlAG = 'home_page_skeleton_loader_enabled';
export const NEW_ADD_TO_BASKET_FLOW = 'new_add_to_basket_flow_enabled';
export const REFUND_OPTIONS_ENABLED = 'refund_options_enabled';
export const SAVE_MODAL_ENABLED = 'save_modal_enabled';

// Campaigns and rewards
export const CAMPAIGNS_SIGN_UP_SHOW_ONLY_ON_LOYALTY = 'campaigns_signup_show_only_on_loyalty';
export const CAMPAIGNS_SIGN_UP_V2_ENABLED = 'campaigns_signup_v2_enabled';
export const CAMPAIGNS_SIGN_UP_V3_ENABLED = 'campaigns_signup_v3_enabled';
export const CAMPAIGN_SPENDING_HISTORY_ENABLED = 'campaign_spending_history_enabled';
export const GET_LEDGER_POINTS_LISTV2 = 'get_ledger_points_listv2';
export const GET_TAX_DOCUMENT_ENABLED = 'get_tax_document_enabled';
export const GET_WELCOME_POINTS_REWARD_ENABLED = 'get_welcome_points_reward_enabled';
export const PELVAR_PLUS_MONTHLY_CAMPAIGN_ENABLED = 'pelvar_plus_monthly_campaign_enabled';
export const REWARD_CENTER_DASHBOARD_ENTRY_ENABLED = 'reward_center_dashboard_entry_enabled';
export const REWARD_CENTER_REWARD_ACTIVATE_V2 = 'reward_center_reward_activate_v2';
export const SHOW_CHANNEL_NAME_FOR_CAMPAIGN_POINTS = 'show_channel_name_for_campaign_points';
export const SHOW_UPCOMING_LOYALTY_EXPIRING_POINTS = 'show_upcoming_loyalty_expiring_points';

// App-wide
export const APPSFLYER_DEEPLINK_FEATURE_FLAG = 'appsflyer_deeplink_enabled';
export const ENABLE_3P_OWNFLEET = 'enable_3P_ownfleet';
export const ENABLE_ADVANCED_PROMOTION = 'enable_advanced_promotion';
export const FLASH_LIST_IMPLEMENTATION = 'flash_list_implementation';
export const NEW_AUTH_DEBUG_MODE_ENABLED = 'app_enable_auth_debug_mode';
export const PERFORMANCE_IMPROVEMENTS_FLAG = 'performance_improvements_enabled';

// For developers: read from the `flags` slice alone, never from the remote configuration
export const ADDRESS_EDIT_CREATE_FEATURE_FLAG = 'Enable editing/creating address page';
export const ANALYTICS_FLAG = 'Analytics';
export const ENABLED_NEW_ADDRESS_DESIGN = 'enabled_new_address_design';
export const ERROR_DETAILS_FLAG = 'Show error details on tap';
export const ERROR_FEEDBACK_MODAL = 'Show error in feedback modal';
export const LOCALE_EN_FLAG = 'EN locale';
export const LOCALE_TH_FLAG = 'TH locale';
export const ORDER_OVERVIEW_CARD_THUMBNAILS_FLAG = 'Enable order overview card thumbnails';
export const PREVENT_SCREENSHOTS_FLAG = 'Prevent screenshots';
export const STORYBOOK_FLAG = 'Enable storybook';
export const UNCOVERED_PADDINGS_REFACTOR_FLAG = 'Enable uncovered paddings refactor';

// Listed in the debug menu, read by no feature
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
export const HOME_PAGE_SCROLLABLE_LISTS_ENABLED = 'home_page_srollable_lists_enabled';
export const MY_ACCOUNT_USER_ADDRESS_SECTION_ENABLE_FLAG = 'my_account_user_address_section_enabled';
export const ORDER_DETAILS_V2_FEATURE_FLAG = 'order_details_v2_enabled';
export const RECOMMENDATIONS_FILTER_FLAG = 'recommendations_filter_enabled';
export const SCANNABLE_DIGITAL_CARD_FEATURE_FLAG = 'scannable_digital_card_enabled';
export const SHOPPING_MULTI_COLLECTION_IDS_ENABLED = 'shopping_multi_collection_ids_enabled';
export const SINGLE_BANNER_ENABLED = 'single_banner_enabled';
export const TOP_BANNER_V2_ENABLED_FLAG = 'top_banner_v2_enabled';
