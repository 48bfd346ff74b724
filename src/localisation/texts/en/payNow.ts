export const payNow = {
  title: 'Pay on Delivery',
  btnText: 'Pay Now',
};
