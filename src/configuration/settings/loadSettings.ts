import * as configKeys from '../configKeys';
import { buildConfigs } from './buildConfigs';
import { sampleSettings } from './sampleSettings';
import {
  type BuildSettings,
  type Configuration,
  type EnvironmentName,
  OPTIONAL_KEYS,
  type Settings,
} from './types';

const { DEVELOPMENT_ENV, QA_ENV, PRE_PRODUCTION_ENV, PRODUCTION_ENV, ...keys } = configKeys;

export const ENVIRONMENTS = [DEVELOPMENT_ENV, QA_ENV, PRE_PRODUCTION_ENV, PRODUCTION_ENV] as const;

export const isTestEnvironment = (name: string) => name === DEVELOPMENT_ENV || name === QA_ENV;

function parseEnvironment(text: string | undefined): EnvironmentName {
  const name = ENVIRONMENTS.find((known) => known === (text || DEVELOPMENT_ENV));
  if (!name) throw new Error(`EXPO_PUBLIC_ENV must be one of ${ENVIRONMENTS.join(', ')}`);
  return name;
}

function parseSettings(text: string): Settings {
  try {
    return { ...JSON.parse(text) };
  } catch {
    // Throws a new error, because the message of the original error quotes the settings, which contain secret keys.
    throw new Error('EXPO_PUBLIC_SETTINGS is not JSON');
  }
}

/**
 * Returns the configuration of each environment. `env` and `settingsText` are the values of the two build variables. Throws if
 * the environment of this build lacks a value, so that the app never sends requests to incomplete URLs.
 */
export function loadSettings(
  env: string | undefined,
  settingsText: string | undefined,
  sampleOrigin: string,
): { buildEnv: EnvironmentName; configs: Record<EnvironmentName, Configuration>; build: BuildSettings } {
  const buildEnv = parseEnvironment(env);
  if (!settingsText && !isTestEnvironment(buildEnv)) {
    throw new Error(`A ${buildEnv} build needs EXPO_PUBLIC_SETTINGS (docs/deploy.md)`);
  }
  const settings = settingsText ? parseSettings(settingsText) : sampleSettings(sampleOrigin);
  const configs = buildConfigs(settings);

  const optional = new Set<string>(OPTIONAL_KEYS);
  const missing: string[] = Object.values(keys).filter(
    (key) => !optional.has(key) && typeof configs[buildEnv][key] !== 'string',
  );
  if (!settings.build?.API_AUTH_HEADER) missing.push('build.API_AUTH_HEADER');
  if (missing.length > 0)
    throw new Error(`EXPO_PUBLIC_SETTINGS lacks for ${buildEnv}: ${missing.join(', ')}`);

  return { buildEnv, configs, build: settings.build };
}
