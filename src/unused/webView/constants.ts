// Unused. Instead, the retailer's web pages report too many attempts, and `platform/geolocation` returns the permission.
export const AuthorizationLevel = { always: 'always', whenInUse: 'whenInUse' } as const;
export const TO_MANY_ATTEMPTS = 'Too many attempts';
