const { AndroidConfig, withAndroidManifest, withPlugins } = require('expo/config-plugins');

/** Firebase's plug-ins set both platforms up, and fail on one that has no project file. */
const firebasePluginsExcept = (platforms) => (config) => {
  const untouched = Object.fromEntries(
    platforms.map((platform) => [platform, { ...config.mods?.[platform] }]),
  );
  const changed = withPlugins(config, ['@react-native-firebase/app', '@react-native-firebase/crashlytics']);
  return { ...changed, mods: { ...changed.mods, ...untouched } };
};

function withFirebase(config) {
  const { GOOGLE_SERVICES_JSON: android, GOOGLE_SERVICES_PLIST: ios } = process.env;
  if (!android && !ios) return config;

  return {
    ...config,
    android: { ...config.android, googleServicesFile: android || undefined },
    ios: { ...config.ios, googleServicesFile: ios || undefined },
    plugins: [
      ...config.plugins,
      firebasePluginsExcept([!android && 'android', !ios && 'ios'].filter(Boolean)),
    ],
  };
}

/** The hosts whose links the system hands to the app. A release leaves the qa site's links alone. */
function linkSites() {
  const env = process.env.EXPO_PUBLIC_ENV || 'development';
  const isRelease = env === 'production' || env === 'preProduction';
  const settings = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');
  const table = { ...settings.common, ...(isRelease && settings.production), ...settings[env] };
  return [
    { address: table.DEEPLINK_PREFIX, pathPrefix: '/quorexapp' },
    { address: table.DEEPLINK_PREFIX_WEB_PROD },
    { address: !isRelease && table.DEEPLINK_PREFIX_WEB_QA },
  ]
    .filter(({ address }) => address)
    .map(({ address, ...path }) => ({ scheme: 'https', host: new URL(address).hostname, ...path }));
}

function withAppLinks(config) {
  const sites = linkSites();
  if (sites.length === 0) return config;

  // One filter a site: within a filter Android combines every host with every path.
  const intentFilters = sites.map((site) => ({
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: [site],
  }));
  const associatedDomains = [...new Set(sites.map(({ host }) => `applinks:${host}`))];
  return {
    ...config,
    android: { ...config.android, intentFilters },
    ios: { ...config.ios, associatedDomains },
  };
}

/**
 * The keychain and the attribution SDK each bring backup rules, and Android builds only when one set is named
 * to win. The keychain's keep the tokens out of backups.
 */
const withKeychainBackupRules = (config) =>
  withAndroidManifest(config, (mod) => {
    const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    const attributes = getMainApplicationOrThrow(ensureToolsAvailable(mod.modResults)).$;
    const replaced = attributes['tools:replace']?.split(/\s*,\s*/) ?? [];
    const names = new Set([...replaced, 'android:fullBackupContent', 'android:dataExtractionRules']);
    attributes['tools:replace'] = [...names].join(',');
    return mod;
  });

/** Without a key Android ends an app that draws a map, so the app is told. iOS uses the system's maps. */
function withMapKey(config) {
  const androidGoogleMapsApiKey = process.env.ANDROID_MAPS_KEY;
  if (!androidGoogleMapsApiKey) return { ...config, extra: { ...config.extra, lacksAndroidMap: true } };
  return { ...config, plugins: [...config.plugins, ['react-native-maps', { androidGoogleMapsApiKey }]] };
}

/** Adds to app.json what only a deployment has: see docs/deploy.md. */
module.exports = ({ config }) => withKeychainBackupRules(withAppLinks(withFirebase(withMapKey(config))));
