export type ConsentRegion = { countryCode: string };

export type ConsentStart = {
  storageLocation: string;
  domainIdentifier: string;
  language: string;
  params: ConsentRegion & { profileSyncParams: { identifier: string; syncProfileAuth: string } };
};

/** Cookie consent. The service draws its own views and keeps the choices: the app never reads them. */
export type Consent = {
  /** May be called again, with another language or customer. It stays off without its settings. */
  startSDK(start: ConsentStart): Promise<'started' | 'off' | 'failed'>;
  /** Nothing when the service could not say, which is not a no. */
  shouldShowBanner(): Promise<boolean | undefined>;
  showBannerUI(region: ConsentRegion): void;
  showPreferenceCenterUI(region: ConsentRegion): void;
};
