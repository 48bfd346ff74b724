import OneTrust from 'react-native-onetrust-cmp';
import { attempt, guard } from '../guard';
import type { Consent } from './types';

const AUTO_SHOW_BANNER = false;

let hasStarted = false;

export const consent: Consent = {
  async startSDK({ storageLocation, domainIdentifier, language, params }) {
    if (!storageLocation || !domainIdentifier) return 'off';
    const started = await attempt('Starting cookie consent', () =>
      OneTrust.startSDK(storageLocation, domainIdentifier, language, params, AUTO_SHOW_BANNER),
    );
    hasStarted ||= started;
    return started ? 'started' : 'failed';
  },
  shouldShowBanner: () =>
    guard('Asking about the cookie banner', undefined, () =>
      hasStarted ? OneTrust.shouldShowBanner() : undefined,
    ),
  showBannerUI(region) {
    if (hasStarted) attempt('Showing the cookie banner', () => OneTrust.showBannerUI(region));
  },
  showPreferenceCenterUI(region) {
    if (hasStarted) attempt('Showing the cookie settings', () => OneTrust.showPreferenceCenterUI(region));
  },
};
