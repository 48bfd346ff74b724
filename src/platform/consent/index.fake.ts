import type { Consent } from './types';

export const consent: Consent = {
  startSDK: jest.fn(async () => 'started' as const),
  shouldShowBanner: jest.fn(async () => true),
  showBannerUI: jest.fn(),
  showPreferenceCenterUI: jest.fn(),
};
