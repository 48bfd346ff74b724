export const payNow = {
  title: 'Pay on Delivery',
  btnText: 'Pay Now',
  checking: 'We’re checking your payment',
};
