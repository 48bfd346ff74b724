export type ConsentRegion = { countryCode: string };

export type ConsentStart = {
  storageLocation: string;
  domainIdentifier: string;
  language: string;
  params: ConsentRegion & { profileSyncParams: { identifier: string; syncProfileAuth: string } };
};

/** The service for cookie consent. It renders its own views and stores the customer's choices, which the app never reads. */
export type Consent = {
  /** Can be called again with another language or customer. Returns 'off' if the service's settings are missing. */
  startSDK(start: ConsentStart): Promise<'started' | 'off' | 'failed'>;
  /** Returns undefined if the service could not answer. The banner may still be needed then. */
  shouldShowBanner(): Promise<boolean | undefined>;
  showBannerUI(region: ConsentRegion): void;
  showPreferenceCenterUI(region: ConsentRegion): void;
};
