import { gql, type TypedDocumentNode } from '@apollo/client';
import type { OrderDetailsRecord, OrderListPage } from './types';

const STORE_ADDRESS =
  'storeAddress { nameTh nameEn address_1 address_2 province city country phone zip latitude longitude shopName }';
const INSTALMENT_PLAN = 'instalmentPlan { interestRate interestType monthlyInstallmentPeriod monthlyAmount }';
const AMOUNTS = 'amountBeforeDiscount amountAfterDiscount voucherAmount';

export const GET_ORDER_LIST = (
  withPlacedDate: boolean,
): TypedDocumentNode<{ ordersV2: OrderListPage | null }> => gql`
  query ($accessToken: String!, $limit: Float, $page: Float, $status: String) {
    ordersV2(accessToken: $accessToken, limit: $limit, page: $page, status: $status) {
      orders {
        ${withPlacedDate ? 'orderCreatedAt' : ''}
        orderName isFeedbackSubmitted allowFeedbackSubmit orderNumber shopifyId status sellerName
        ${AMOUNTS} shippingFee fulfilledByPlatform isStorePickup
        ${STORE_ADDRESS}
        readyForPickup pickedUp
        lineItems { quantity name imageUrl ${AMOUNTS} refunds { state quantity amount } }
        deliverySlot { from to }
        deliveredOnTimestamp marketplaceType paymentStatus paymentChannel
        ${INSTALMENT_PLAN}
      }
      pageInfo { hasNextPage hasPreviousPage totalCount pagesCount }
      totalAmounts { status amount }
    }
  }
`;

const line = (isV2: boolean) => `
  variantId quantity sku
  productDetails {
    id title ${isV2 ? 'tovakId' : ''} size displayPrice originPrice priceUnit seller
    ${isV2 ? 'amountPerKg weightPerPiece originWeight finalWeight' : ''}
    sellerDetails { fulfilledByPlatform marketplaceType shopName }
    totalInventory status
    image { mediaUrl }
    variants { id sku price compareAtPrice storefrontId discountEndDate discountStartDate }
    storeCode
  }
  ${isV2 ? 'outsideOfDeliveryZone status price' : ''}
`;

export const GET_ORDER_DETAILS_V2 = (
  withTrackingLink: boolean,
): TypedDocumentNode<{ ordersDetailsV2: OrderDetailsRecord | null }> => gql`
  fragment mailingAddress on MailingAddress {
    address1 address2 city company country firstName lastName phone province zip
    taxId branchId provinceId districtId subDistrictId
  }
  query getOrderDetails(
    $locale: String, $accessToken: String!, $orderName: String!, $miraklOrderNumber: String
    $storeCodes: [String!], $weightedPhase2Enabled: Boolean
  ) {
    ordersDetailsV2(
      locale: $locale, accessToken: $accessToken, orderName: $orderName, miraklOrderNumber: $miraklOrderNumber
      storeCodes: $storeCodes, weightedPhase2Enabled: $weightedPhase2Enabled
    ) {
      orderName orderNumber approvalCode storePickupCode miraklOrderNumber miraklOrderState shopifyId status
      isPemraOmniOrder orderCreatedAt ${withTrackingLink ? 'deliveryTrackingLink' : ''}
      ${INSTALMENT_PLAN}
      statusDetails { status }
      deliveredOnTimestamp
      deliverySlot { from to }
      subtotal discount shippingFee
      pointsDetails { points expiryDate eventId pointsDetail { campaignName campaignNameTh points } }
      voucher { code amount }
      refundedPrice refundingPrice
      payment {
        paid paidOn hold holdOn payBy paymentChannel is_cc_pre_auth is_paid_after_shipment
        transactions { formattedGateway processedAt }
        paymentType
      }
      deliveryAddress { ...mailingAddress }
      billingAddress { ...mailingAddress }
      ${STORE_ADDRESS}
      lineItems { ${line(false)} }
      lineItemsV2 { ${line(true)} }
      trackingInfo { trackingUrl }
      isCancelledByCustomer isAllowed1POrderCancellation is1POrderPicked cancelationReason paymentQrCode paymentCode
      refundRecords { records { created_date status amount paymentMethod } totalAmount }
      metadata {
        checkout_id
        one_p_fulfillment_updates {
          order_placed_date payment_confirmed_date preparing_date packing_completed_date out_for_delivery_date
          full_cancelled_date unsuccessful_payment_date delivered_date is_order_adjusted_during_pick_pack
          is_returned_after_paid is_rejected_at_doorstep full_rejected_at_doorstep_date
          is_weighted_adjusted_during_pick_pack ready_for_pickup_date picked_up_by_customer_date is_store_pickup
        }
      }
      isFeedbackSubmitted allowFeedbackSubmit isShopifyOrder enablePayNow isExpressOrder
    }
  }
`;

export const GET_PAYMENT_URL: TypedDocumentNode<{ payNowUrl: { paymentUrl?: string } | null }> = gql`
  query payNowUrl(
    $checkout_id: String!, $accessToken: String!, $amount: Float!, $orderNumber: String!, $redirect_url: String!
  ) {
    payNowUrl(
      accessToken: $accessToken, checkout_id: $checkout_id, amount: $amount, orderNumber: $orderNumber
      redirect_url: $redirect_url
    ) {
      paymentId paymentUrl redirect_url gatewayReference
    }
  }
`;
