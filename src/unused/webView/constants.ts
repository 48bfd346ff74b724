// The retailer's pages tell of too many attempts; `platform/geolocation` tells the permission.
export const AuthorizationLevel = { always: 'always', whenInUse: 'whenInUse' } as const;
export const TO_MANY_ATTEMPTS = 'Too many attempts';
