/*
 * Supplies the English text for choosing how refunds are received, either as points or to a bank
 * account, with the consent wording for each choice. The bank consent is joined from two
 * `bankInfo` labels at load time, so its wording is edited there.
 */
import { bankInfo } from './bankInfo';

/**
 * `readAndAcceptTermsOfUse` ends with a space because `refundCondition` is meant to follow it in
 * the same sentence; trimming it would run the words together. In the points consent, validity
 * counts from the next calendar year, so points refunded during 2024 cover 2025 and 2026.
 */
export const refundOptions = {
  readAndAcceptTermsOfUse: 'I have read and accepted the ',
  refundCondition: 'Refund Conditions',
  refundConditionTail: '',
  confirmationMessage: 'Information has been updated',
  deletedMessage: 'Bank account deleted successfully',
  leaveModal: {
    title: "You haven't saved your info",
    description:
      "If you leave this screen now, the system won't save your changes. You can come back to manage it later.",
    leave: 'Leave without saving',
    stay: 'Stay',
  },
  title: {
    overviewTitle: 'Refund Options',
    overviewDescriptionChoose: 'Choose how you would like to receive refunds',
    overviewInfo: 'Only applies to orders paid using Bank Transfer payment method.',
  },
  options: {
    refund: 'Refund as Qor points',
    pointsDescription:
      'Refund amount will be sent to your Qor point account which can be used as discount on your next purchase.',
    qorPointValue: '1 Qor point  = 1 ฿',
    bank: 'Bank account',
    bankDescription:
      'Refunds will be sent to your bank account details within 5-7 business days after you receive confirmation message.',
  },
  privacy: {
    bankTitle: 'Saving bank account information',
    pointsTitle: 'Receiving refund as Qor Point',
    consent: {
      bankConsent: `${bankInfo.label.consent1}\n\n${bankInfo.label.consent2}`,
      pointsConsent:
        "Points received as a refund follow the terms of the Company's digital services. They are valid for two calendar years, counted from the next calendar year, and cannot be used for liquor, tobacco, baby and children's food, drugs, or goods that the Company does not sell itself.\n\nOnce you have chosen a refund as points, the refund method of that order cannot be changed.",
    },
  },
};
