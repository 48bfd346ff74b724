/*
 * Builds one flat table of settings, from key to plain value, that other modules can read. Each
 * key in the list of flags becomes an entry with the value true, and the literal entries after
 * them add texts, numbers and one JSON string. The table is built once, when the module loads, so
 * a later change to the list doesn't reach it. A key that is in neither place is absent rather
 * than false.
 */
import { customers } from './customers';

/**
 * Values are flat. A setting with inner structure has to be turned into a string first, as
 * `ram_specific_configuration` is.
 */
export type RemoteValues = Record<string, string | number | boolean>;

/** A feature adds the keys of its flags here when it is finished. */
const flagsOn: string[] = [
  // Notifications
  'app_logout_onesignal_onapp_logout',
  'appsflyer_deeplink_enabled',
  'bc_enable_priceza_click_id',
  'app_enable_fundova_consent',
  'prevent_get_basket_without_login',
  'bc_restrict_basket_size',
  'enable_advanced_promotion',
  'passing_zip_subdistrict_in_basket_queries',
  'shopping_optimization_enable_jumpto',
  'enable_location_auto_selection',
  'shopping_on_demand_enabled',
  'shopping_express_entry_point_animation_enabled',
  'product_list_page_loader',
  'flash_list_implementation',
  'shopping_fast_basket_update_enabled',
  'performance_improvements_enabled',
  'shopping_pdp_revamp_enabled',
  'shopping_pdp_revamp_new_bottom_sheet_lib_enabled',
  'shopping_enable_sticky_cta_pdp',
  'shopping_pdp_add_to_basket_button_loader_enabled',
  'shopping_pdp_composite_rendering_enabled',
  'shopping_wf_communicate_in_kg_enabled',
  'product_detail_skeleton_loader_enabled',
  'recommendations_piece_enabled',
  'bc_app_installment_payment_for_bulk_products',
  'max_product_quantity_per_order_enabled',
  'app_enable_upcharge_release2',
  'shopping_enable_alcohol_category_for_all_users',
  // The catalogue and the product lists
  'categories_v2_enabled',
  'shopping_enable_full_height_tab_view',
  'shopping_include_category_multi_banner_enabled',
  'shopping_use_dynamic_shipping_info_on_plp',
  'app_enable_suggested_list',
  // Membership, the More screen and refunds
  'app_enable_alcohol',
  'shopping_enable_alcohol_expiry_date',
  'app_enable_savoro',
  'app_chat_bot_enabled',
  'refund_options_enabled',
  'save_modal_enabled',
  'bank_delete_enabled',
  'reward_center_dashboard_entry_enabled',
  'get_welcome_points_reward_enabled',
  'home_page_skeleton_loader_enabled',
  // Checkout
  'bc_enable_standalone_checkout',
  'bc_enable_checkout_custom_attributes',
  'bc_enable_passing_address_locale_to_create_checkout',
  'stock_reservation_enabled',
  // Addresses
  'basket_api_enhancement',
  'address_list_v2_enabled',
  'bc_enable_address_form_v2',
  'bc_enable_map_enhancement',
  'bc_app_new_address_flow_enabled',
  'basket_delivery_address_enabled',
  'bc_app_enable_delete_address',
  'bc_enable_address_v2_instalment_flow',
  // Points and campaigns
  'loyalty_campaign_service_enabled',
  'loyalty_faq_enabled',
  'loyalty_ecode_banner_enabled',
  'campaigns_signup_v2_enabled',
  'campaigns_signup_v3_enabled',
  'campaign_spending_history_enabled',
  'pelvar_plus_monthly_campaign_enabled',
  'get_ledger_points_listv2',
  'get_tax_document_enabled',
  'show_channel_name_for_campaign_points',
  'show_upcoming_loyalty_expiring_points',
];

/**
 * The flags are spread first, so an entry written out below replaces a flag with the same key. For
 * example, 'save_modal_enabled' in the list becomes `save_modal_enabled: true`. The customer is
 * picked by position: a new order of the customers changes the id, and with fewer than two of them
 * this module fails to load. The two RAM ranges share the bound 3072, so change both numbers
 * together, or a gap or an overlap appears.
 */
export const remoteValues: RemoteValues = {
  ...Object.fromEntries(flagsOn.map((key) => [key, true])),
  app_forceupdate_version: '1.0.0',
  app_maintenance_mode: '',
  app_onesignal_hidden_splash_time: 300,
  internal_user_id_for_event_logs: customers[1].cognitoUserId,
  search_min_keyword_length: 2,
  brand_category_tree_flexipage_handle: 'all-brands',
  ram_specific_configuration: JSON.stringify([
    {
      ram_range: { min_ram: 0, max_ram: 3072 },
      shopping: { carousel_product_count: 10, banner_slide_duration: 6000 },
    },
    {
      ram_range: { min_ram: 3072, max_ram: 65536 },
      shopping: { carousel_product_count: 20, banner_slide_duration: 4000 },
    },
  ]),
};
