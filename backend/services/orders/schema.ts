import { MARKS, STEPS } from './types';

const all = (type: string, names: string | readonly string[]) =>
  (typeof names === 'string' ? names.split(' ') : names).map((name) => `${name}: ${type}`).join(', ');

const AMOUNTS = all('Float', 'amountBeforeDiscount amountAfterDiscount voucherAmount');
const BASICS = `
  ${all('String', 'orderCreatedAt orderName orderNumber shopifyId status deliveredOnTimestamp')}
  ${all('Boolean', 'isFeedbackSubmitted allowFeedbackSubmit')}
  shippingFee: Float, storeAddress: OrderStore, deliverySlot: OrderSlot, instalmentPlan: OrderInstalmentPlan`;

export const schema = `
  type MailingAddress {
    ${all('String', 'address1 address2 city company country firstName lastName phone province zip')}
    ${all('String', 'taxId branchId provinceId districtId subDistrictId')}
  }
  type OrderStore {
    ${all('String', 'nameTh nameEn address_1 address_2 province city country phone zip shopName')}
    latitude: Float, longitude: Float
  }
  type OrderSlot { from: String, to: String }
  type OrderInstalmentPlan {
    interestType: String, ${all('Float', 'interestRate monthlyInstallmentPeriod monthlyAmount')}
  }

  type OrderLineRefund { state: String, quantity: Float, amount: Float }
  type OrderSummaryLine { quantity: Float, name: String, imageUrl: String, ${AMOUNTS}, refunds: [OrderLineRefund!] }
  type OrderSummary {
    ${BASICS}, ${AMOUNTS}, lineItems: [OrderSummaryLine!]
    ${all('String', 'sellerName marketplaceType paymentStatus paymentChannel')}
    ${all('Boolean', 'fulfilledByPlatform isStorePickup readyForPickup pickedUp')}
  }
  type OrderPageInfo { hasNextPage: Boolean, hasPreviousPage: Boolean, totalCount: Float, pagesCount: Float }
  type OrderCount { status: String!, amount: Float! }
  type OrderListPage { orders: [OrderSummary!]!, pageInfo: OrderPageInfo!, totalAmounts: [OrderCount!]! }

  type OrderedSeller { fulfilledByPlatform: Boolean, marketplaceType: String, shopName: String }
  type OrderedImage { mediaUrl: String }
  type OrderedVariant {
    ${all('String', 'id sku storefrontId discountEndDate discountStartDate')}, price: Float, compareAtPrice: Float
  }
  type OrderedProduct {
    ${all('String', 'id tovakId title size priceUnit seller status storeCode')}
    ${all('Float', 'displayPrice originPrice totalInventory amountPerKg weightPerPiece originWeight finalWeight')}
    sellerDetails: OrderedSeller, image: OrderedImage, variants: [OrderedVariant!]
  }
  type OrderDetailsLine {
    ${all('String', 'variantId sku status')}, quantity: Float, price: Float, outsideOfDeliveryZone: Boolean
    productDetails: OrderedProduct
  }
  type OrderTransaction { formattedGateway: String, processedAt: String }
  type OrderPayment {
    ${all('Boolean', 'paid hold is_cc_pre_auth is_paid_after_shipment')}
    ${all('String', 'paidOn holdOn payBy paymentChannel paymentType')}, transactions: [OrderTransaction!]
  }
  type OrderPointsShare { campaignName: String, campaignNameTh: String, points: Float }
  type OrderPoints { points: Float, expiryDate: String, eventId: String, pointsDetail: [OrderPointsShare!] }
  type OrderRefund { ${all('String', 'created_date status paymentMethod')}, amount: Float }
  type OrderRefunds { records: [OrderRefund!], totalAmount: Float }
  type OrderProgress { ${all('String', STEPS)}, ${all('Boolean', MARKS)} }
  type OrderMetadata { checkout_id: String, one_p_fulfillment_updates: OrderProgress }
  type OrderStatusDetails { status: String }
  type OrderVoucher { code: String, amount: Float }
  type OrderTracking { trackingUrl: String }
  type OrderDetails {
    ${BASICS}
    ${all('String', 'approvalCode storePickupCode miraklOrderNumber miraklOrderState deliveryTrackingLink')}
    ${all('String', 'cancelationReason paymentQrCode paymentCode')}
    ${all('Float', 'subtotal discount refundedPrice refundingPrice')}
    ${all('Boolean', 'isPemraOmniOrder isCancelledByCustomer isAllowed1POrderCancellation is1POrderPicked')}
    ${all('Boolean', 'isShopifyOrder enablePayNow isExpressOrder')}
    ${all('MailingAddress', 'deliveryAddress billingAddress')}, ${all('[OrderDetailsLine!]', 'lineItems lineItemsV2')}
    statusDetails: OrderStatusDetails, pointsDetails: OrderPoints, voucher: OrderVoucher, payment: OrderPayment
    trackingInfo: OrderTracking, refundRecords: OrderRefunds, metadata: OrderMetadata
  }
  type PayNowUrl { ${all('String', 'paymentId paymentUrl redirect_url gatewayReference')} }

  extend type Query {
    ordersV2(accessToken: String!, limit: Float, page: Float, status: String): OrderListPage
    ordersDetailsV2(
      locale: String, accessToken: String!, orderName: String!, miraklOrderNumber: String
      storeCodes: [String!], weightedPhase2Enabled: Boolean
    ): OrderDetails
    payNowUrl(
      accessToken: String!, checkout_id: String!, amount: Float!, orderNumber: String!, redirect_url: String!
    ): PayNowUrl
  }
`;
