/**
 * English text for applying and removing vouchers. `{{voucherName}}`, `{{amount}}` and
 * `{{subtotal}}` are filled in at display time, and the baht sign after `{{subtotal}}` is part of
 * the text, so pass a bare number: 500 reads '500฿'. `voucherRemoved` covers a basket that stopped
 * meeting the criteria, while `voucherDeleted` confirms the removal of a named voucher.
 */
export const voucher = {
  label: {
    applyVouchers: 'Apply vouchers',
    voucherCode: 'Voucher code',
    vouchers: 'Vouchers',
  },
  message: {
    voucherIsInvalid: 'Voucher code is invalid',
    voucherIsNoMinimumBasketPrice: 'Voucher code does not meet min amount',
    voucherDeleted: 'Voucher "{{voucherName}}" removed successfully',
    voucherApplied:
      '"{{voucherName}}" code was successfully applied! You will receive extra "{{amount}}" for your order',
    voucherRemoved: 'The voucher was removed because your basket no longer meets its criteria',
    voucherNotApplied: '"{{voucherName}}" code cannot be applied for some reasons',
    applyMorePointsThanBasket: "You can't spend more points than the basket subtotal {{subtotal}}฿",
    voucherUnAuthorized: 'Please login to apply the voucher.',
    voucherOnePValueError: 'Tovak product order value should be greater than voucher amount',
    voucherApplyFailed: "We couldn't apply the voucher. Please try again.",
  },
};
