/*
 * Provides the English consent and privacy text. The company name is inserted from the operator
 * module when this module loads, whereas `{{privacyName}}` stays in the string to be filled at
 * display time.
 */
import { companyName } from '../operator';

/**
 * One text serves all three consent warnings, so an edit here changes them together. Give a
 * consent its own string if its warning has to differ.
 */
const declineWarning =
  'You may miss the opportunity to receive special products or services offers, invitations to Tovak Qor exclusive events, personalized promotions & newsletters. Do you still want to decline giving consent for this?';

/**
 * The two `aboutPrivacySettingsPopup` texts differ in their opening: the plain one first binds the
 * applicant to the membership terms, and the `Fundova` one goes straight to data use. Both end
 * with a colon, so the list of objectives has to be shown right after them. The `\n\n` separates
 * paragraphs and needs a display that keeps line breaks.
 */
export const privacy = {
  privacyPolicy: 'Please Consent',
  privacyModalDesc:
    'I consent to the use of my personal data for marketing, sales and service development, for contacting me, and for satisfaction surveys.',
  privacySettings: 'Consent Preference',
  updatePrivacyPolicy: 'Consent Preference Setting',
  termsAndConditions: 'Terms & Conditions',
  readMore: 'Read more',
  readFullPrivacyPolicy: 'Read the full privacy policy',
  warningPopupCancelTitle: 'Go back',
  warningPopupConfrimTitle: 'Yes, decline',
  agreementLabel: 'I agree to the {{privacyName}} consent listed above',
  aboutPrivacySettings:
    'You decide how we use your personal data, and you can change your choices at any time.',
  aboutPrivacySettingsPopup: `By applying, you agree to be bound by the membership terms of ${companyName.en}. Membership cards remain the property of the Company, which may recall them.\n\nThe Company may collect, use and disclose your personal data under the privacy policy published on its website, for the following objectives:`,
  aboutPrivacySettingsPopupFundova: `${companyName.en} may collect, use and disclose your personal data under the privacy policy published on its website, for the following objectives:`,
  aboutPrivacySettings2: 'Choose how the Company collect, use, disclose or process your personal data',
  termsAndConditionConsent: 'I have read and accept all changes made to the terms & conditions',
  toggleOffWarning:
    "If you refuse or withdraw consent, you will lose benefits such as marketing information and offers tailored to you. If you withdraw only your consent to share data within our group, you may lose benefits offered by the group's companies.",
  consentWarningTitle: 'By declining you will not receive promotion offers',
  consent1WarningDescription: declineWarning,
  consent2WarningDescription: declineWarning,
  consent3WarningDescription: declineWarning,
  personalDetailsDescription: 'Changes in personal data setting will be effective after 14 business days.\n',
  cookiesSDK: 'Setup SDK',
  loginRequired: 'In order to see your consents, please login.',
  privacySavedMessage: 'Save successfully!',
};
