/** Texts that exist only in Thai. */
export const onlyInThai = ['basket.label.orderInTheMorning', 'orderStatusHeader.label.returnedAfterPaid'];

/** Texts that are empty on purpose. */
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

/** Texts whose Thai version lacks some placeholders of the English version, with the names of these placeholders. */
export const placeholdersOnlyInEnglish = {
  'global.message.maxCharError': ['input'],
  'global.message.minCharError': ['input', 'minimumChar'],
  'basket.message.orderQuantityStackLimitExceeded': ['totalCount'],
  'product.button.buyInstallmentPlan': ['lineBreaker'],
};

/** Texts in the Thai table that have no Thai letters. */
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

/** Texts in the English table that have Thai letters, because the name of the Thai language is always written in Thai. */
export const thaiInEnglish = ['language.button.thaiLanguage', 'language.label.thai', 'more.label.language'];

/**
 * Parts of sentences that a screen joins. The texts in `before` must begin with a space, and the texts in `after` must end with
 * a space.
 */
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

/** Titles of the carousels on the product page. They must differ, because analytics identifies a carousel by its title. */
export const carouselTitles = [
  'product.label.similarProductFromSameBrand',
  'product.label.otherSimilarProduct',
  'product.label.customersWhoBoughtThisAlsoBought',
  'recommendations.label.freshFood',
];

/**
 * Thai words of one or two letters. If the test for line breaks finds any other piece of this length, phones split a longer
 * word there. Add the longer word to `wholeWords/cutWords.ts`.
 */
export const shortThaiWords =
  'กก กด กม คน คำ จด จอ จะ ใจ ชม ณ ดด ดี ดู ใด ตน ทำ น นม นะ นำ ใน บน ใบ ปี ไป ผล พบ ไฟ มา มี ยก ยา รถ รอ ลง ลด ลบ ละ วว ไว สด หา ขอ'.split(
    ' ',
  );
