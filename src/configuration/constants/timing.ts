// All values are in milliseconds.
export const CHECK_NETWORK_TIMEOUT = 30_000;
export const CHECK_NETWORK_INTERVAL = 10_000;
export const WAIT_FOR_RESPONSE_TIMEOUT = 120_000;
/** How long a flash message is displayed. */
export const FLASH_MESSAGE_ANIMATION_DURATION = 3000;
export const TIMEOUT_1500_DELAY = 1500;
export const THREE_SECONDS_TIMEOUT_LOADER = 3000;
export const LOCATION_REQUEST_TIMEOUT = 15_000;
export const LOCATION_REQUEST_MAX_AGE = 10_000;
