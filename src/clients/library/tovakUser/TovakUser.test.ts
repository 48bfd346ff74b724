import { customers } from '@backend/data/customers';
import { openSession } from '@backend/services/auth';
import { kycOf, otpSentTo } from '@backend/services/customerDirectory';
import { UNLINKED_CARD_NUMBER } from '@backend/services/membership';
import { backend } from '@test/backend';
import { getAppSdkClient } from '../appSdkClient';

const [withCard, withoutCard] = customers;
const serviceOf = (customer: (typeof customers)[number]) =>
  getAppSdkClient(openSession(customer).idToken).shop.tovakUser;

test('a card includes the expiry date of its alcohol licence only if requested', async () => {
  const service = serviceOf(withCard);
  expect(await service.getMembershipCards(true)).toMatchObject([
    { isDefault: false, alcoholExpiryDate: null },
    { isDefault: true, alcoholExpiryDate: expect.any(String) },
  ]);
  expect((await service.getMembershipCards(false))?.[0]).not.toHaveProperty('alcoholExpiryDate');
});

test('throws if the request is refused, instead of returning no cards', async () => {
  await expect(getAppSdkClient().shop.tovakUser.getMembershipCards(false)).rejects.toThrow('Unauthorized');
});

test("a customer can link a card and generate another, but cannot link someone else's card", async () => {
  const service = serviceOf(withoutCard);
  const othersCards = await serviceOf(withCard).getMembershipCards(false);
  await expect(service.linkTovakMembershipCard(othersCards?.[0]?.cardNumber ?? '')).rejects.toThrow(
    'not found',
  );
  expect(await service.getMembershipCards(false)).toEqual([]);

  expect((await service.linkTovakMembershipCard(UNLINKED_CARD_NUMBER)).cardNumber).toBe(UNLINKED_CARD_NUMBER);
  const cardNumber = (await service.generateMembershipCards())?.cardNumber;
  expect(await service.syncMembershipCards()).toMatchObject([
    { cardNumber, isDefault: false },
    { cardNumber: UNLINKED_CARD_NUMBER, isDefault: true },
  ]);
});

test('only the one-time password that was sent returns the user', async () => {
  const service = serviceOf(withoutCard);
  const ticket = { token: '', refCode: '', ...(await service.generateTovakClickOtp(withCard.mobile)) };
  await expect(service.ensureOtpAndGetTovakClickUser({ ...ticket, otp: '0' })).rejects.toThrow('Invalid OTP');
  const otp = otpSentTo(withCard.mobile) ?? '';
  expect(await service.ensureOtpAndGetTovakClickUser({ ...ticket, otp })).toMatchObject({
    email: withCard.email,
  });
});

test('a phone number is sent as the only search attribute', async () => {
  expect(await serviceOf(withCard).getUserByAttributes({ phone: withoutCard.mobile })).toMatchObject([
    { id: withoutCard.id },
  ]);
  expect(backend.received('GetUsersByAttributes')[0]?.variables).toEqual({ mobile: withoutCard.mobile });
});

test('the business details can be loaded and saved', async () => {
  const service = serviceOf(withCard);
  expect((await service.getCustomerMainGroups())?.customerTypes).toMatchObject([
    { code: '221' },
    { code: '264' },
    { code: '211' },
  ]);
  expect(await service.updateCustomerDetails({ customerTypeId: 2 })).toMatchObject({
    updateCustomerDetails: { id: withCard.id },
  });
  expect(kycOf(withCard.id)).toEqual({ customerTypeId: 2 });

  backend.fault({ on: '/user/', status: 503 });
  expect(await service.getCustomerType()).toBeUndefined();
  await expect(service.updateCustomerDetails({ customerTypeId: 1 })).rejects.toThrow('Service Unavailable');
});
