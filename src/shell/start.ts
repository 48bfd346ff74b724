import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry, LogBox, Platform } from 'react-native';
import { CRASH_REPORTS_DSN } from '@/configuration/environment';
import { loadFonts } from '@/design/loadFonts';
import { readStoredLanguage, showStartLanguage } from '@/localisation/LocaleProvider';
import { errorMonitoring } from '@/platform/errorMonitoring';
import { splash } from '@/platform/splash';
import { App } from './App';

const REGISTERED_NAME = 'TovakVortaApp';

function register(MonitoredApp: ComponentType) {
  AppRegistry.registerComponent(REGISTERED_NAME, () => MonitoredApp);
  // Registers the app again under Expo's own name, which the generated native projects and the browser use.
  registerRootComponent(MonitoredApp);
}

/** Registers the app when the texts of the customer's language have loaded. The splash screen stays visible until then. */
async function registerWithTexts() {
  const texts = showStartLanguage(await readStoredLanguage());
  // Wraps `App` before the texts have loaded, to save time: the first use of `App` also creates the Redux store.
  const MonitoredApp = errorMonitoring.wrap(App);
  await texts;
  register(MonitoredApp);
}

export function start() {
  errorMonitoring.init({
    dsn: CRASH_REPORTS_DSN,
    environment: process.env.EXPO_PUBLIC_ENV,
    tracesSampleRate: 0,
    tracingOrigins: ['localhost', /^\//, /^https:\/\//],
  });
  LogBox.ignoreLogs(['new NativeEventEmitter', 'Non-serializable values were found in the navigation state']);
  splash.hold();
  loadFonts();

  if (Platform.OS === 'web') void registerWithTexts();
  else register(errorMonitoring.wrap(App));
}
