import type { PageAnalytic } from '@/tracking/types';

export const ConsentStatus = { ACTIVE: 'ACTIVE', RETIRED: 'RETIRED' } as const;
export type ConsentStatus = (typeof ConsentStatus)[keyof typeof ConsentStatus];

export const ConsentTransactionStatus = {
  ACTIVE: 'ACTIVE',
  WITHDRAWN: 'WITHDRAWN',
  NOT_GIVEN: 'NOT_GIVEN',
  NULL: 'null',
} as const;
export type ConsentTransactionStatus =
  (typeof ConsentTransactionStatus)[keyof typeof ConsentTransactionStatus];

export const ConsentBadgeStatus = { NEW: 'NEW', UPDATED: 'UPDATED' } as const;
export type ConsentBadgeStatus = (typeof ConsentBadgeStatus)[keyof typeof ConsentBadgeStatus];

/** Where a status or an answer stands in the display order. */
export const ConsentStatusOrder = { null: 0, RETIRED: 0, NOT_GIVEN: 1, WITHDRAWN: 2, ACTIVE: 3 } as const;

export const PrivacySettingsLocation = {
  SETTINGS: 'settings',
  EXISTINTG_BUYERS: 'existing',
  NEW_BUYERS: 'new',
} as const;

export const PrivacyConsentConfirmSelection = { DECLINE: 'decline', DONE: 'done' } as const;

export const ConsentFlow = { TOVAK: 'tovak', FUNDOVA: 'fundova' } as const;
export type ConsentFlow = (typeof ConsentFlow)[keyof typeof ConsentFlow];

export const FundovaConsentFlow = { BANNER: 'fundovaPopup', PROMOTIONAL: 'fundovaPromotional' } as const;

export type ConsentOption = {
  id: string;
  status: ConsentStatus;
  /** The customer's answer; null, or the text "null", when there never was one. */
  transactionStatus?: ConsentTransactionStatus | null;
  label: string;
  description: string;
};

export type PrivacyState = {
  /** False while no consent has been answered: the start-up popup is due. */
  consentsAgree: boolean;
  /** The customer's answers as the service holds them. Tracking goes by these alone. */
  privacyList: ConsentOption[];
  /** The same of the pay-later programme, which has consents of its own. */
  payLaterList: ConsentOption[];
  /** Switches that are not saved, by purpose. They lie over both lists. */
  ticks: Record<string, boolean>;
  showCookiesBanner: boolean;
  isConsentsUpdated: boolean;
  isNewUser: boolean;
  initializedPrivacyCookiesSDK: boolean;
  /** ISO text, or "". */
  updatedDate: string;
};

export type PrivacySettingsParams = {
  /** A `ConsentFlow`, or any other text. */
  flow?: string;
  /** True for the settings, which save each switch; otherwise the customer confirms all at once. */
  withTabBar?: boolean;
  pageAnalytic?: PageAnalytic;
};

export type PrivacyItemParams = PrivacySettingsParams & {
  /** As it was when the screen was opened. */
  privacy?: ConsentOption;
  toggleWithRequest?: boolean;
};
