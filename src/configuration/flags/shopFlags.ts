// The shop: what it offers, and how it is found, put into the basket and bought. Above each flag stands what the customer
// gets while it is on.

// Shopping
/** Own goods can say "Next day" on cards, in the quantity sheet and on the product's page. */
export const SHOPPING_1P_NEXT_DAY_ENABLED = 'shopping_1p_next_day_enabled';
/** A page's row of partner logos has "See all". */
export const SHOPPING_BRANDS_SECTION_SEE_ALL_ENABLED = 'shopping_brands_section_see_all_enabled';
/** A carousel loads its products when it comes into view, not with the page. */
export const SHOPPING_CAROUSEL_LAZY_LOADING_ENABLED = 'shopping_carousel_lazy_loading_enabled';
/** After an addition, the basket's badge and the cards change a moment later. */
export const SHOPPING_DELAY_BASKET_PREVIEW_WRITE = 'shopping_delay_basket_preview_write';
/** Alcohol stands in categories, lists and search. */
export const SHOPPING_ENABLE_ALCOHOL_CATEGORY_FOR_ALL_USERS =
  'shopping_enable_alcohol_category_for_all_users';
/** Whoever's alcohol licence has expired can't buy alcohol: the cards are loaded with that date. */
export const SHOPPING_ENABLE_ALCOHOL_EXPIRY_DATE = 'shopping_enable_alcohol_expiry_date';
/** Favourite lists come sooner: all but the open one are loaded without their products. */
export const SHOPPING_ENABLE_FAVOURITE_LIST_IMPROVEMENT = 'shopping_enable_favourite_list_improvement';
/** A carousel shows the products that came with its page first. */
export const SHOPPING_ENABLE_FLEXI_PRODUCTS = 'shopping_enable_flexi_products';
/** A category's picture is taller and lies under the header too. */
export const SHOPPING_ENABLE_FULL_HEIGHT_TAB_VIEW = 'shopping_enable_full_height_tab_view';
/** The home page's sections are in an order of the customer's own. */
export const SHOPPING_ENABLE_HOMEPAGE_COLLECTION_RERANKING = 'shopping_enable_homepage_collection_reranking';
/** "See all" of a carousel is a page of the web shop. */
export const SHOPPING_ENABLE_MFE_CAROUSELLIST = 'shopping_enable_mfe_carousellist';
/** Visitors too get an order of their own on the home page. */
export const SHOPPING_ENABLE_PRELOGIN_RERANKING = 'shopping_enable_prelogin_reranking';
/** Content pages can differ by the customer's segment. */
export const SHOPPING_ENABLE_SEGMENT_BASED_TARGET = 'shopping_enable_segment_based_target';
/** A product's button to add it stays at the foot of its page. */
export const SHOPPING_ENABLE_STICKY_CTA_PDP = 'shopping_enable_sticky_cta_pdp';
/** The way into the express shop is animated. */
export const SHOPPING_EXPRESS_ENTRY_POINT_ANIMATION_ENABLED =
  'shopping_express_entry_point_animation_enabled';
/** A card shows its new quantity at once, before the service has answered. */
export const SHOPPING_FAST_BASKET_UPDATE_ENABLED = 'shopping_fast_basket_update_enabled';
/** Sheets are those that follow the finger. */
export const SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED = 'shopping_bottom_sheet_migration_enabled';
/** Content pages can have sections of several category banners. */
export const SHOPPING_INCLUDE_CATEGORY_MULTI_BANNER_ENABLED =
  'shopping_include_category_multi_banner_enabled';
/** There is an express shop, with a tab of its own. */
export const SHOPPING_ON_DEMAND_ENABLED = 'shopping_on_demand_enabled';
/** A tab opens sooner. Shopping opens at its first screen either way. */
export const SHOPPING_OPTIMIZATION_ENABLE_JUMPTO = 'shopping_optimization_enable_jumpto';
/** A product's button turns while it is added to the basket. */
export const SHOPPING_PDP_ADD_TO_BASKET_BUTTON_LOADER_ENABLED =
  'shopping_pdp_add_to_basket_button_loader_enabled';
/** A product's delivery texts are drawn sooner, by one shared drawer. */
export const SHOPPING_PDP_COMPOSITE_RENDERING_ENABLED = 'shopping_pdp_composite_rendering_enabled';
/** The newer product page, which opens in a sheet. */
export const SHOPPING_PDP_REVAMP_ENABLED = 'shopping_pdp_revamp_enabled';
/** The product's sheet follows the finger. */
export const SHOPPING_PDP_REVAMP_NEW_BOTTOM_SHEET_LIB_ENABLED =
  'shopping_pdp_revamp_new_bottom_sheet_lib_enabled';
/** The newer product page opens on a screen, not in a sheet. */
export const SHOPPING_PDP_REVAMP_SCREEN_ENABLED = 'shopping_pdp_revamp_screen_enabled';
/** Each open product page keeps its own product, so that one above another changes nothing below. */
export const SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED = 'shopping_product_details_local_state_enabled';
/** There is the mall, with a button in the tab bar and brand logos on carousels. */
export const SHOPPING_VOROVIRAR_ENABLED = 'shopping_vorovirar_enabled';
/** The tabs of a content page stay at the top while it scrolls. */
export const SHOPPING_VOROVIRAR_STICKYTAB_ENABLED = 'shopping_vorovirar_stickytab_enabled';
/** The mall's button in the tab bar is marked as new. */
export const SHOPPING_VOROVIRAR_TOOLTIP_ENABLED = 'shopping_vorovirar_tooltip_enabled';
/** Cards name a partner's own delivery time, not a fixed one. */
export const SHOPPING_USE_DYNAMIC_SHIPPING_INFO_ON_PLP = 'shopping_use_dynamic_shipping_info_on_plp';
/** Weighed fresh goods are priced and counted in kilograms, not in packs. */
export const SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED = 'shopping_wf_communicate_in_kg_enabled';

// Basket and checkout
/** Large appliances with their own delivery dates (1PX) are a section of their own in the basket. */
export const BC_1PX_ENABLED = 'bc_1px_enabled';
/** Own bulky goods are delivered at a time that the customer chooses, not within some days. */
export const BC_1P_BULKY_DELIVERY = 'bc_1p_bulky_delivery';
/** Alcohol is a section of its own in the basket, with its hours and rules. */
export const BC_ALCOHOL_ENABLED = 'bc_alcohol_enabled';
/** A list or an old order goes into the basket in one request, not line by line. */
export const BC_APP_BULK_UPDATE_FAV_ODR_HISTORY = 'bc_app_bulk_update_fav_odr_history';
/** Pre-orders are a section of their own in the basket, with their delivery dates. */
export const BC_APP_ENABLE_PRE_ORDER = 'bc_app_enable_pre_order';
/** Hides the basket's field for a voucher. */
export const BC_APP_HIDE_BASKET_VOUCHER_VIEW = 'bc_app_hide_basket_voucher_view';
/** The basket's web page stays loaded between visits. */
export const BC_ENABLE_BASKET_CACHE = 'bc_enable_basket_cache';
/** The light basket: changes answer with quantities only, and prices are read for the basket's screen. */
export const BC_ENABLE_BASKET_LIGHT = 'bc_enable_basket_light';
/** None to see: the checkout is told more about the order and its delivery. */
export const BC_ENABLE_CHECKOUT_CUSTOM_ATTRIBUTES = 'bc_enable_checkout_custom_attributes';
/** None to see: the checkout gets the address in both languages. */
export const BC_ENABLE_PASSING_ADDRESS_LOCALE_TO_CREATE_CHECKOUT =
  'bc_enable_passing_address_locale_to_create_checkout';
/** None to see: an order counts for the price comparison that led to it. */
export const BC_ENABLE_PRICEZA_CLICK_ID = 'bc_enable_priceza_click_id';
/** Hides messages that something went well: added to the basket, removed, an address saved. */
export const BC_ENABLE_REMOVE_BASKET_INFO_TOASTS = 'bc_enable_remove_basket_info_toasts';
/** The basket is the retailer's web page. */
export const BC_ENABLE_STANDALONE_BASKET = 'bc_enable_standalone_basket';
/** The checkout is the retailer's own web page, not the older shop's. */
export const BC_ENABLE_STANDALONE_CHECKOUT = 'bc_enable_standalone_checkout';
/** A basket takes only so many different products. */
export const BC_RESTRICT_BASKET_SIZE = 'bc_restrict_basket_size';
/** The basket's weighed fresh lines show the price of all their pieces and how many there are. */
export const BC_WEIGHTED_FRESH_V3_ENABLED = 'bc_weighted_fresh_v3_enabled';
/** Product and basket say when a large quantity costs extra. */
export const APP_ENABLE_UPCHARGE_RELEASE_2 = 'app_enable_upcharge_release2';
/** The basket's headers offer to choose a delivery time, not "in 24 hr". */
export const APP_SAME_DAY_DELIVERY = 'bc_app_is_same_day_delivery';

// Basket and checkout, older names
/** The basket takes reward codes. */
export const BASKET_REDEEM_PROMOTION_ENABLED = 'basket_redeem_promotion_enabled';
/** The basket's newer sections: each seller's header says what is missing to free delivery. */
export const BASKET_SECTION_LIST_V2_ENABLED = 'basket_list_section_v2';
/** Hides the basket's fields for points and for a voucher. */
export const DISABLE_LOYALTY_AND_VOUCHER_IN_BASKET = 'DISABLE_LOYALTY_AND_VOUCHER_IN_BASKET';
/** Weighed fresh lines name the price of a unit. */
export const ENABLE_WEIGHTED_FRESH_PER_UNIT_PRICE = 'bc_app_enable_weighted_fresh_per_unit_price';
/** Bulky goods can be paid by instalments. A tab also keeps its open screens when it is left. */
export const INSTALLMENT_PAYMENT_FOR_BULKY_PRODUCTS = 'bc_app_installment_payment_for_bulk_products';
/** A product can be limited to so many an order, and says so. */
export const MAX_PRODUCT_QUANTITY_PER_ORDER_ENABLED = 'max_product_quantity_per_order_enabled';
/** None to see: the basket service is told the subdistrict. */
export const PASSING_ZIP_SUBDISTRICT_IN_BASKET_QUERIES = 'passing_zip_subdistrict_in_basket_queries';
/** The basket's sums name the points that could be used. */
export const POINTS_IN_BASKET_SUMMARY = 'points_in_basket_summary';
/** None to see: a visitor's basket is not asked for. */
export const PREVENT_GET_BASKET_WITHOUT_LOGIN = 'prevent_get_basket_without_login';
/** None to see: the basket is not read again after each change. */
export const REDUCE_GET_BASKET_ACTION = 'reduce_get_basket_action_enabled';
/** The basket cuts lines that ran short by itself and marks them, and the checkout goes on without asking. */
export const REMOVE_BASKET_OOS_FRICTION = 'remove_basket_oos_friction';
/** The basket says how many points the order will earn. */
export const SHOW_ESTIMATED_POINTS_FEATURE_FLAG = 'show_estimated_points_enabled';
/** The goods are reserved while the customer pays. */
export const STOCK_RESERVATION_FLAG = 'stock_reservation_enabled';
/** Orders and basket compare the ordered weight with the final one. */
export const WEIGHTED_FRESH_PHASE2_ENABLED = 'weighted_fresh_phase_2_enabled';
/** The basket says that weighed fresh goods may weigh, and cost, a little more or less. */
export const WEIGHTED_FRESH_PRODUCTS_MSG = 'weighted_fresh_products_msg';
/** The extra cost of weighed fresh goods is called a processing fee. */
export const WEIGHTED_FRESH_UPCHARGE = 'app_weighted_fresh_upcharge';

// Product page and product lists
/** A product's page shows its outline while it loads. */
export const PRODUCT_DETAIL_SKELETON_LOADER_FlAG = 'product_detail_skeleton_loader_enabled';
/** Lists of products load on as they are scrolled, with outlines of the next ones. */
export const PRODUCT_LIST_PAGE_LOADER = 'product_list_page_loader';
/** The older product page has three carousels of similar goods, not two. */
export const RECOMMENDATIONS_PIECE_FLAG = 'recommendations_piece_enabled';

// Search and catalogue
/** Food retailers have a category with suggestions for them. */
export const APP_ENABLE_SUGGESTED_LIST = 'app_enable_suggested_list';
/** A brand's list is headed by its points promotion. */
export const BRAND_PROMOTION_BANNER_ON_PLP_ENABLED = 'brand_promotion_banner_on_plp_enabled';
/** A sponsored brand in search opens its own page, not a search for its name. */
export const BRAND_TILE_FLEXIPAGE_LINK = 'brand_tile_flexipage_link';
/** The last level of categories opens as a search result, not as the older product list. */
export const CATEGORIES_V2_ENABLED_FEATURE_FLAG = 'categories_v2_enabled';
/** Lists can be narrowed to goods of the store or of the online shop. */
export const DISPLAY_BY_QUICK_FILTER_FLAG = 'display_by_quick_filter_flag';
/** A search that finds nothing says so while the customer types. */
export const EMPTY_START_SEARCH_SCREEN_FLAG = 'empty_start_search_screen_flag';
/** The newer start of search, with tiles for brands. */
export const ENABLE_NEW_SEARCH_UI = 'enable_new_search_ui';
/** Search results know the stock of the moment. */
export const INVENTORY_QUANTITY_ENABLED_FLAG = 'inventory_quantity_enabled';
/** A whole shopping list can be searched for at once. */
export const MULTI_LIST_SEARCH_FLAG = 'multi_list_search_flag';
/** Search results are headed by highlighted products. */
export const PLP_ADS_CAROUSEL_FLAG = 'plp_ads_carousel_flag';
/** The subcategory filter begins with the categories that fit the search best. */
export const RE_ARRANGE_SUBCATEGORY_FILTER = 're_arrange_subcategory_filter';
/** Highlighted products have more room, and each lower price is red. */
export const SEARCH_ENABLE_MODULAR_DESIGN = 'search_enable_modular_design';
/** Search results can be in an order of the customer's own, which a filter turns off. */
export const SEARCH_PERSONALISATION_FILTER_FLAG = 'search_personalisation_filter';
/** A search begun at a seller stays with that seller. */
export const SELLER_BANNER_NAVIGATION_FLAG = 'seller_banner_navigation_enabled';
/** The search box has buttons for the scanner and for a shopping list. */
export const SHOW_BARCODE_ICON = 'show_barcode_icon';

// Home, content pages and recommendations
/** Fresh food recommendations are more varied. */
export const ENABLE_FRESH_FOOD_RECOMMENDATIONS_DIVERSIFY_RESULTS =
  'enable_fresh_food_recommendations_diversify_results';
/** The home page's recommendations are more varied. */
export const ENABLE_HOME_RECOMMENDATIONS_DIVERSIFY_RESULTS = 'enable_home_recommendations_diversify_results';
/** Top picks are more varied. */
export const ENABLE_TOP_PICKS_RECOMMENDATIONS_DIVERSIFY_RESULTS =
  'enable_top_picks_recommendations_diversify_results';
/** Loyalty tiles open the campaigns' landing page. */
export const FLEXI_MEGALANDING_PAGE_ENABLED = 'flexi_megalanding_page_enabled';
/** Content pages can recommend fresh food. */
export const FRESH_FOOD_RECOMMENDATION_FLAG = 'fresh_food_recommendation_flag';
/** The partner's tile opens the page that links its card. */
export const OVILO_ENABLED = 'ovilo_enabled';
/** Recommendations load when they come into view, not at the start. */
export const RECOMMENDATION_CAROUSEL_LAZY_LOADING_ENABLED = 'recommendation_carousel_lazy_loading_enabled';
/** Recommendations come from the newer service, for the basket too. */
export const RECOMMENDATION_NEW_ENDPOINT = 'recommendations_new_end_point';
/** Visitors see recommendations too. */
export const SHOW_RECOMMENDATIONS_FOR_LOGGED_OUT_USER = 'show_recommendations_for_logged_out_user';

// Delivery area
/** None to see: areas come from the basket service's own list. */
export const BASKET_API_ENHANCEMENT = 'basket_api_enhancement';
/** A first visit begins with a guessed delivery area. */
export const ENABLE_LOCATION_AUTO_SELECTION = 'enable_location_auto_selection';
/** Hides the warnings that a new area changes prices or leaves out goods. */
export const NEW_ADD_TO_BASKET_FLOW = 'new_add_to_basket_flow_enabled';
/** Each visit of the home page looks anew for where is delivered. */
export const REFETCH_ZIP_CODES_ENABLED = 'refetch_zip_codes_enabled';

// App-wide
/** None to see: analytics knows a customer by the id alone. */
export const APP_ENABLE_SEGMENT_USERID = 'app_enable_segment_userid';
/** Links in advertisements open their page in the app. */
export const APPSFLYER_DEEPLINK_FEATURE_FLAG = 'appsflyer_deeplink_enabled';
/** Goods of partners that deliver themselves are offered as well: all stores of the area are asked. */
export const ENABLE_3P_OWNFLEET = 'enable_3P_ownfleet';
/** Prices know the promotions of the whole basket. */
export const ENABLE_ADVANCED_PROMOTION = 'enable_advanced_promotion';
/** Long lists scroll lighter, and a carousel ends with a card that leads to all. */
export const FLASH_LIST_IMPLEMENTATION = 'flash_list_implementation';
/** Failures of the session show as alerts. */
export const NEW_AUTH_DEBUG_MODE_ENABLED = 'app_enable_auth_debug_mode';
/** Pictures come at the size drawn, tabs load when opened, favourites are reloaded by pulling. */
export const PERFORMANCE_IMPROVEMENTS_FLAG = 'performance_improvements_enabled';
