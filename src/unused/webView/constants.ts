// Unused. Instead, the retailer's web pages show the error about too many attempts, and `platform/geolocation` checks the
// location permission.
export const AuthorizationLevel = { always: 'always', whenInUse: 'whenInUse' } as const;
export const TO_MANY_ATTEMPTS = 'Too many attempts';
