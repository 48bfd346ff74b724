/**
 * Supplies the English refund messages, chosen by what happened to the order, the stage of the
 * refund and the payment method. Two constants hold wording that several branches share, and the
 * exported object refers to them. `{{refundAmount}}` is filled in at display time, and the `<red>`
 * pairs mark words to highlight, so both must survive any rewording. This first constant is the
 * full `refundCompleted` set of three branches, and three of its entries also serve the top-level
 * `refundCompleted`, so one edit here reaches all of them.
 */
const completedByMethod = {
  IMBANK:
    'We have successfully refunded <red>{{refundAmount}} ฿</red> to your <red>saved bank account.</red>',
  POINT:
    'We have successfully refunded <red>{{refundAmount}} ฿</red> as your <red>Qor points</red>. You can check your Qor points balance under my account section.',
  TRUEMONEY:
    'We have successfully refunded <red>{{refundAmount}} ฿</red> to your <red>True Money Wallet.</red>',
  CC: 'We have successfully refunded <red>{{refundAmount}} ฿</red> to your <red>credit card.</red>',
  multipleRefunds: 'We have successfully refunded based on your preferred method of each refund',
};

/**
 * Used by the three branches that describe a refund by method code. It has no `{{refundAmount}}`
 * because several refunds are running at once and no single sum describes them.
 */
const multipleRefundsInProgress =
  'You have more than 1 refunds in progress. You will receive the refund based on your preferred method of each refund.';

/**
 * Two key styles name the payment method. The top-level `refundInProgress`,
 * `refundInProgressWithAdjustments` and `refundCompleted` use `bankTransfer`, `tovakPoints`, `tmw`
 * and `card`; the other three branches use `IMBANK`, `POINT`, `TRUEMONEY` and `CC`. A key of one
 * style finds nothing in the other. Waiting times are written out in every message: 1 business day
 * for points, 2 for True Money, 5-7 for a bank account and 30-45 for a card, so a changed time
 * must be edited in each branch. Under `returnAfterDelivery` the in-progress texts show no amount,
 * though most completed ones do.
 */
export const refundStatus = {
  label: {
    refundInProgress: 'Refund in progress',
    refundUnderReview: 'Refund under review',
    refundCompleted: 'Refund completed',
    rejectedAtDoorStep: 'Items cancelled at delivery',
    rejectedAtDoorStepFull: 'All items cancelled at delivery',
  },
  refundInProgressWithAdjustments: {
    default:
      'Some of the items are out of stock and we have updated your order. <red>{{refundAmount}} ฿</red>  will be refunded to your payment method.',
    bankTransfer:
      'Some of the items are out of stock and we have updated your order. <red>{{refundAmount}} ฿</red> will be refunded to your saved bank account within <red>5-7 business days.</red>',
    tovakPoints:
      'Some of the items are out of stock and we have updated your order. Your order has been cancelled. <red>{{refundAmount}} ฿</red> will be transferred to your <red>Qor points</red> within <red>1 business day.</red>',
    tmw: 'Some of the items are out of stock and we have updated your order. Your order has been cancelled. <red>{{refundAmount}} ฿</red> will be refunded to your <red>True Money Wallet</red> within <red>2 business days.</red>',
    card: 'Some of the items are out of stock and we have updated your order. Your order has been cancelled. <red>{{refundAmount}} ฿</red> will be refunded to your <red>credit / debit card</red> within <red>30-45 business days.</red>',
  },
  refundInProgress: {
    default:
      'Your order has been cancelled. <red>{{refundAmount}} ฿</red> will be refunded to your payment method.',
    bankTransfer:
      'Your order has been cancelled. <red>{{refundAmount}} ฿</red> will be refunded to your saved bank account within <red>5-7 business days.</red>',
    tovakPoints:
      'Your order has been cancelled. <red>{{refundAmount}} ฿</red> will be transferred to your <red>Qor points</red> within <red>1 business day.</red>',
    tmw: 'Your order has been cancelled. <red>{{refundAmount}} ฿</red> will be refunded to your <red>True Money Wallet</red> within <red>2 business days.</red>',
    card: 'Your order has been cancelled. <red>{{refundAmount}} ฿</red> will be refunded to your <red>credit / debit card</red> within <red>30-45 business days.</red>',
    returnedAfterPaid: 'Your refunds will be transferred to your payment method.',
  },
  refundCompleted: {
    default: 'We have successfully refunded <red>{{refundAmount}} ฿</red> to your payment method.',
    bankTransfer: completedByMethod.IMBANK,
    tovakPoints:
      'We have successfully refunded <red>{{refundAmount}} ฿</red> as your <red>Qor points</red>. You can check your Qor points under my account section.',
    tmw: completedByMethod.TRUEMONEY,
    card: completedByMethod.CC,
    returnedAfterPaid: 'We have completed all your refunds for this order to your payment method.',
  },
  returnAfterDelivery: {
    refundInProgress: {
      IMBANK:
        'Your refunds will be transferred to your <red>saved bank account</red> within <red>5-7 business days.</red>',
      POINT:
        'Your refunds will be transferred as your <red>Qor points</red> within <red>1 business day.</red>',
      TRUEMONEY:
        'Your refunds will be transferred to your <red>True Money Wallet</red> within <red>2 business days.</red>',
      CC: 'Your refunds will be transferred to your <red>credit card</red> within <red>30-45 business days.</red>',
      multipleRefunds: multipleRefundsInProgress,
    },
    refundCompleted: completedByMethod,
    refundUnderReview: {
      default:
        'You have returned some products. We will transfer an eligible refund to the payment method you picked.',
    },
  },
  prepaidFullCancel: {
    refundInProgress: {
      IMBANK:
        'Your order has been cancelled. <red>{{refundAmount}} ฿</red> will be refunded to your <red>saved bank account</red> within <red>5-7 business days.</red>',
      POINT:
        'Your order has been cancelled. <red>{{refundAmount}} ฿</red> will be transferred to your <red>Qor points</red> within <red>1 business day.</red>',
      TRUEMONEY:
        'Your order has been cancelled. <red>{{refundAmount}} ฿</red> will be refunded to your <red>True Money Wallet</red> within <red>2 business days.</red>',
      CC: 'Your order has been cancelled. <red>{{refundAmount}} ฿</red> will be refunded to your <red>credit / debit card</red> within <red>30-45 business days.</red>',
      multipleRefunds: multipleRefundsInProgress,
    },
    refundCompleted: completedByMethod,
    refundUnderReview: {
      default:
        "Your order has been cancelled. We will transfer an eligible refund to your payment method. We'll let you know when the refund is in progress",
    },
  },
  refundWithAdjustments: {
    refundInProgress: {
      IMBANK:
        'We have adjusted your order. <red>{{refundAmount}} ฿</red> will be refunded to your <red>saved bank account</red> within <red>5-7 business days.</red>',
      POINT:
        'We have adjusted your order. <red>{{refundAmount}} ฿</red> will be refunded as your <red>Qor points</red> within <red>1 business day.</red>',
      TRUEMONEY:
        'We have adjusted your order. <red>{{refundAmount}} ฿</red> will be refunded to your <red>True Money Wallet</red> within <red>2 business days.</red>',
      CC: 'We have adjusted your order. <red>{{refundAmount}} ฿</red> will be refunded to your <red>credit card</red> within <red>30-45 business days.</red>',
      multipleRefunds: multipleRefundsInProgress,
    },
    refundCompleted: completedByMethod,
    refundUnderReview: {
      default:
        'We have adjusted your order. You can check the adjusted item status on this page. We will transfer an eligible refund to the payment method you picked.',
    },
  },
  rejectedAtDoorStep: {
    default:
      'Some items from this order were cancelled at delivery. You can check the cancelled items in the product list below.',
    partial:
      'Some items from this order were cancelled at delivery. You can check the cancelled items in the product list below.',
    full: 'All items from this order were cancelled at delivery.',
  },
  refundUnderReview: {
    prepaidFullCancel:
      "Your order has been cancelled. We will transfer an eligible refund to your payment method. We'll let you know when the refund is in progress. ",
    prepaidOrderAdjusted:
      'We cannot deliver some products to you. You can check the updated item status on this page. We will transfer an eligible refund to the payment method you picked.',
    rejectAtDeliveryAndRefund:
      'You have returned some products. We will transfer an eligible refund to the payment method you picked.',
  },
};
