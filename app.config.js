/** Adds to app.json what only a deployment has: see docs/deploy.md. */
module.exports = ({ config }) => {
  const { GOOGLE_SERVICES_JSON: android, GOOGLE_SERVICES_PLIST: ios } = process.env;
  if (!android && !ios) return config;

  return {
    ...config,
    android: { ...config.android, googleServicesFile: android },
    ios: { ...config.ios, googleServicesFile: ios },
    plugins: [...config.plugins, '@react-native-firebase/app', '@react-native-firebase/crashlytics'],
  };
};
