export type RemoteValues = Record<string, string | number | boolean>;

/** A feature adds the keys of its flags here when it is finished. */
const flagsOn: string[] = [
  'app_enable_fundova_consent',
  'prevent_get_basket_without_login',
  'bc_restrict_basket_size',
  'enable_advanced_promotion',
  'passing_zip_subdistrict_in_basket_queries',
  'shopping_optimization_enable_jumpto',
  'enable_location_auto_selection',
];

export const remoteValues: RemoteValues = {
  ...Object.fromEntries(flagsOn.map((key) => [key, true])),
  app_forceupdate_version: '1.0.0',
  app_maintenance_mode: '',
  app_onesignal_hidden_splash_time: 300,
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
