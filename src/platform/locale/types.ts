export type DeviceLocale = {
  /** The user's current preferred locales, best first, such as "th-TH" and "en_US". May be empty. */
  preferredLocales(): readonly string[];
};
