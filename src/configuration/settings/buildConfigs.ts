import { ownValue } from '@/core/ownValue';
import { addressPaths } from './paths';
import type { Configuration, EnvironmentName, Settings, Table, TableName } from './types';

const testSwitches: Table = { DEBUG_MENU_ENABLED: 'true', APPSFLYER_DEBUG_MODE: 'true' };

/** Values that are the same in every deployment. */
const fixedValues: Record<TableName, Table> = {
  common: {
    LOGIN_WEB_URL: '/auth/login',
    CREATE_ACCOUNT_WEB_URL: '/auth/register',
    ACCOUNT_WEB_URL: '/account',
    SHOPPING_PRODUCTS_PATH: '/products',
    SHOPPING_REORDER_PATH: '/reorder',
    SUGGESTED_LIST_PATH: '/suggested-list',
    OSTELO_LOGIN: '/users/tovak_qor_sessions/login',
    OSTELO_REGISTRATION: '/users/tovak_qor_sessions/register',
    ADVANCED_PROMOTION_PRODUCT_SERVICE_API_VERSION: '20230109',
    MAINTENANCE_DATA_REMOTE_CONFIG_KEY: 'app_maintenance_mode',
  },
  development: { ...testSwitches, APPIUM_ENABLE_KEY: 'appium_enabled_dev' },
  qa: { ...testSwitches, APPIUM_ENABLE_KEY: 'appium_enabled_qa' },
  production: {
    DEBUG_MENU_ENABLED: 'false',
    APPSFLYER_DEBUG_MODE: 'false',
    APPIUM_ENABLE_KEY: 'appium_enabled_prod',
    TMN_MOBILE_DEFAULT: '',
  },
  preProduction: { DEBUG_MENU_ENABLED: 'true' },
};

function withPath([key, value]: [string, string]) {
  const path = ownValue(addressPaths, key);
  return [key, path === undefined || !value ? value : value.replace(/\/+$/, '') + path];
}

export function buildConfigs(settings: Settings): Record<EnvironmentName, Configuration> {
  const table = (name: TableName): Table => ({
    ...fixedValues[name],
    ...Object.fromEntries(Object.entries(settings[name] ?? {}).map(withPath)),
  });
  const merge = (...names: TableName[]): Configuration => Object.assign({}, ...names.map(table));

  return {
    development: merge('common', 'development'),
    qa: merge('common', 'qa'),
    preProduction: merge('common', 'production', 'preProduction'),
    production: merge('common', 'production'),
  };
}
