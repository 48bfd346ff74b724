export const SWITCHER_DEBOUNCE_DELAY = 200;

export const CONSENT_REGION = { countryCode: 'th' };
