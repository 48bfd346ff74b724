export type DeviceLocale = {
  /** The user's preferred locales as they are set now, best first ("th-TH", "en_US"); may be empty. */
  preferredLocales(): readonly string[];
};
