/** The texts that only Thai has. */
export const onlyInThai = ['basket.label.orderInTheMorning', 'orderStatusHeader.label.returnedAfterPaid'];

/** The texts that are empty on purpose. */
export const emptyIn = {
  en: [
    'loyalty.signUpCampaign.verification.name',
    'refundOptions.refundConditionTail',
    'product.status.available',
  ],
  th: [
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

/** Pieces of a sentence that a screen joins, by the side on which their blank keeps the words apart. */
export const joined = {
  before: [
    'TMIDGeneration.labels.businessNamePostIntructions',
    'basket.label.getFreeDelivery',
    'basket.label.remainingMinimumSpend',
    'login.message.agreeWithTermsAndConditionsEnd',
    'product.message.fastDeliveryWithinTomorrow',
    'product.message.fastDeliveryInTwoDays',
    'product.message.orderBeforeSameTime',
    'product.message.fastDeliverySameDay',
    'product.message.fromSameDayTime',
    'product.message.orderAfterSameDayTime',
    'product.message.fastDeliveryInSameDay',
    'product.message.afterOrder',
    'signUp.message.phoneNumberExistModalDescriptionEnd',
  ],
  after: [
    'TMIDGeneration.labels.businessNamePreIntructions',
    'basket.label.add',
    'login.message.agreeWithTermsAndConditionsStart',
    'loyalty.welcomeReward.welcomeTo',
    'loyalty.welcomeReward.rewardFor',
    'product.message.nextDayDeliveryTomorrow',
    'refundOptions.readAndAcceptTermsOfUse',
    'search.label.searchLocalPlaceholder',
    'search.label.seeAllIn',
    'signUp.message.phoneNumberExistModalDescriptionStart',
  ],
};

/** The carousels of a product's page, which analytics tells apart by their titles. */
export const carouselTitles = [
  'product.label.similarProductFromSameBrand',
  'product.label.otherSimilarProduct',
  'product.label.customersWhoBoughtThisAlsoBought',
  'recommendations.label.freshFood',
];

/** Whole words of one or two letters. Another short piece is part of one for `wholeWords/words.ts`. */
export const shortThaiWords =
  'กก กด กม คน คำ จด จอ จะ ใจ ชม ณ ดด ดี ดู ใด ตน ทำ น นม นะ นำ ใน บน ใบ ปี ไป ผล พบ ไฟ มา มี ยก ยา รถ รอ ลง ลด ลบ ละ วว ไว สด หา ขอ'.split(
    ' ',
  );
