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

/** The order in which consents are displayed, by their status and by the customer's answer. */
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
  /** The customer's answer. Null or the text "null" if the customer has never answered. */
  transactionStatus?: ConsentTransactionStatus | null;
  label: string;
  description: string;
};

export type PrivacyState = {
  /** False if the customer has not answered any consent. A popup then asks for the consents when the app starts. */
  consentsAgree: boolean;
  /** The customer's saved answers. Analytics reads from this list whether the customer allows personalised tracking. */
  privacyList: ConsentOption[];
  /** The customer's saved answers for the pay-later programme, which has its own consents. */
  payLaterList: ConsentOption[];
  /** Switches that are not saved yet, by the consent's id. On the screen, they replace the answers of both lists. */
  ticks: Record<string, boolean>;
  showCookiesBanner: boolean;
  isConsentsUpdated: boolean;
  isNewUser: boolean;
  initializedPrivacyCookiesSDK: boolean;
  /** When the customer last accepted the terms, as an ISO date, or "" if unknown. */
  updatedDate: string;
};

export type PrivacySettingsParams = {
  /** A `ConsentFlow`, or any other text if a link has opened the screen. */
  flow?: string;
  /**
   * If true, this screen is part of the settings, where each switch is saved separately. If false, the customer confirms all
   * consents together.
   */
  withTabBar?: boolean;
  pageAnalytic?: PageAnalytic;
};

export type PrivacyItemParams = PrivacySettingsParams & {
  /** The consent as it was when the screen was opened. */
  privacy?: ConsentOption;
  toggleWithRequest?: boolean;
};
