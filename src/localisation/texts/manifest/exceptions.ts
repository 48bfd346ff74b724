/** The keys that stand in one table only. Thai has no plural form. */
export const onlyIn = {
  en: ['loyalty.rewardsCampaign.digitalVoucher.vouchersClaimed_other'],
  th: [
    'basket.label.orderInTheMorning',
    'loyalty.challengeRulesHeader2',
    'orderStatusHeader.label.returnedAfterPaid',
  ],
};

/** The texts that are empty on purpose. */
export const emptyIn = {
  en: [
    'loyalty.signUpCampaign.verification.name',
    'refundOptions.refundConditionTail',
    'product.status.available',
  ],
  th: [
    'loyalty.challengeRulesHeader2',
    'loyalty.signUpCampaign.tier',
    'loyalty.pelvarSignUpDetails.progressBar.prefixText',
    'loyalty.osteloSignUpDetails.progressBar.prefixText',
    'basket.feeBanner.toGo',
    'product.status.available',
  ],
};

/** The texts whose Thai wording leaves out a value, with the placeholders that it lacks. */
export const placeholdersOnlyInEnglish = {
  'global.message.maxCharError': ['input'],
  'global.message.minCharError': ['input', 'minimumChar'],
  'basket.message.orderQuantityStackLimitExceeded': ['totalCount'],
  'product.button.buyInstallmentPlan': ['lineBreaker'],
};

/** The texts that the Thai table has in Latin letters. */
export const latinInThai = [
  'accountLinkage.message.supportLine',
  'loyalty.label.my_profile_loyalty_label',
  'loyalty.welcomeReward.tovakQorPoints',
  'loyalty.ledger.campaignRewardsVoucher',
  'loyalty.qorPointPromotions.complexPromotion.MIX_MATCH',
  'loyalty.rewardsCampaign.termsTitle',
  'loyalty.rewardsCampaign.overSubscribed',
  'loyalty.rewardsCampaign.imgSaved',
  'loyalty.osteloSignUpDetails.whatsNew.bodyFour',
  'order.message.approvalCodeCopied',
  'language.label.english',
  'language.button.engLanguage',
  'more.label.line',
  'tovakDigitalCard.tovakQor',
  'alcohol.title.alcoholSalesProhibited',
  'locationAutoSelection.message.enterLocation',
  'locationAutoSelection.label.pleaseSpecify',
  'locationAutoSelection.label.enter',
  'postPurchaseFeedback.feedback.title',
  'postPurchaseFeedback.feedback.options.notAtAll',
  'postPurchaseFeedback.feedback.options.unHappy',
  'postPurchaseFeedback.feedback.options.itsOkay',
  'postPurchaseFeedback.feedback.options.happy',
  'postPurchaseFeedback.feedback.options.veryHappy',
  'orderTimelineStatus.label.orderCancelledByBuyer',
];

/** The texts that the English table has in Thai letters: a language goes by its own name. */
export const thaiInEnglish = ['language.button.thaiLanguage', 'language.label.thai', 'more.label.language'];
