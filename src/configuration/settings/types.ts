import type * as configKeys from '../configKeys';

type Constants = typeof configKeys;

export type EnvironmentName = Constants[Extract<keyof Constants, `${string}_ENV`>];
export type ConfigKey = Exclude<keyof Constants, `${string}_ENV`>;

/** Settings that a deployment may leave out. */
export const OPTIONAL_KEYS = [
  'OVILO_SDK_WEBVIEW_AUTH_URL',
  'OVILO_SDK_WEBVIEW_AUTH_TOKEN',
  'OVILO_JWE_AUTH_URL',
  'OVILO_HOME_WEBVIEW_URL',
  'DEEPLINK_PREFIX_ATTRIBUTION',
  'COOKIES_POLICY_LINK_EN',
  'COOKIES_POLICY_LINK_TH',
  'ORDER_HISTORY_DEEPLINK',
  'DELETE_MY_ACCOUNT_FORM_LINK',
  'IMAGE_HOST_URL',
  'WALLET_OPERATOR_WORD',
] as const satisfies readonly ConfigKey[];

type OptionalKey = (typeof OPTIONAL_KEYS)[number];

export type Configuration = Readonly<
  Record<Exclude<ConfigKey, OptionalKey>, string> & Partial<Record<OptionalKey, string>>
>;

export type Table = Partial<Record<ConfigKey, string>>;
export type TableName = EnvironmentName | 'common';

/** Settings that are the same in all environments of a build. */
export type BuildSettings = {
  API_AUTH_HEADER: string;
  CRASH_REPORTS_DSN?: string;
  ANALYTICS_HOST?: string;
};

export type Settings = { build: BuildSettings } & Partial<Record<TableName, Table>>;
