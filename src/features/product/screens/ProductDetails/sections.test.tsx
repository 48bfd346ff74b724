import { NavigationContainer } from '@react-navigation/native';
import { renderWithStore, startStore } from '@test/store';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import * as flags from '@/configuration/flags/flagKeys';
import type { AppNavigation } from '@/navigation/types';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { sampleProduct, sampleVariant } from '../../sampleProduct';
import { InstallmentTypes, type ProductContract } from '../../types';
import { mapInstallmentPlansToInstallmentPlanOptionProps } from '../InstallmentDetailsPage';
import { ProductDetailDeliverySection } from './delivery/ProductDetailDeliverySection';
import { PageHostContext } from './pageHost';
import { PdpDescription } from './sections/PdpDescription';
import { ProductSummary } from './sections/ProductSummary';

const REVAMP = flags.SHOPPING_PDP_REVAMP_ENABLED;
const INSTALMENTS = flags.INSTALLMENT_PAYMENT_FOR_BULKY_PRODUCTS;
const NEXT_DAY = flags.SHOPPING_1P_NEXT_DAY_ENABLED;

async function draw(section: ReactElement, on: string[] = []) {
  setRemoteValues(Object.fromEntries(on.map((flag) => [flag, true])));
  const host = { productId: '1', navigation: {} as AppNavigation, isPopup: false, leave: jest.fn() };
  renderWithStore(
    <NavigationContainer>
      <PageHostContext value={host}>{section}</PageHostContext>
    </NavigationContainer>,
    await startStore(),
  );
}

type Case = [on: string[], changes: Partial<ProductContract>, expected: RegExp];

const shippingInfo = [
  {
    zone: 'BKK',
    shippingPrice: 0,
    deliveryTimeEarliestDays: 2,
    deliveryTimeLatestDays: 5,
    deliveryTimeEarliestDate: '2030-12-30T05:00:00Z',
    deliveryTimeLatestDate: '2031-01-02T05:00:00Z',
  },
];
const marketplace = { variants: [sampleVariant({ storeCode: '3P1' })], seller: 'Krua' };
const installmentType = InstallmentTypes.CUSTOMER_SUBSIDIZED;

test.each<Case>([
  [[REVAMP], { isPreOrder: true, deliveryDescription: { summary: '<p>Soon</p>' } }, /^DeliverySoon$/],
  [[NEXT_DAY], { isBulky: true }, /Next Day Delivery.*before 12:00/],
  [[NEXT_DAY], { isBulky: true, is1PX: true }, /Delivery between 30 Dec - 02 Jan(?!.*12:00)/],
  [[NEXT_DAY, REVAMP], { isBulky: true }, /^Delivery period.*separately deliver/],
  [
    [INSTALMENTS],
    { isPreOrder: true, installmentType, deliveryIn24Hrs: true },
    /Pre-Order delivery by 30 Dec - 02 Jan/,
  ],
  [[INSTALMENTS], { installmentType }, /30 Dec - 02 Jan 2031Deliver by Tovak Qor.*50 KM/],
  [[INSTALMENTS], { installmentType, ...marketplace }, /Deliver by KruaDeliveries are limited/],
  [[], { installmentType, deliveryIn24Hrs: true }, /Next Day DeliveryOrder before 11PM today/],
  [[], { ...marketplace, shippingInfo: [] }, /Delivery between - - -.*partner supplier/],
])(
  'the delivery section shows the correct text with the flags %j, case %#',
  async (on, changes, expected) => {
    await draw(
      <ProductDetailDeliverySection
        product={sampleProduct({ shippingInfo, ...changes })}
        handleClickOnInfoIcon={jest.fn()}
      />,
      on,
    );
    await waitFor(() => expect(screen.getByTestId('pdp_delivery')).toHaveTextContent(expected));
  },
);

test.each<Case>([
  [[REVAMP], {}, /^12 pcs \| 8\.33 ฿ per pc.* \| Code : 100$/],
  [[REVAMP], { size: 'Box' }, /^Box \| Code : 100$/],
  [[REVAMP, flags.SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED], { isWeightedFresh: true }, /^Code : 100$/],
  [[], { brand: 'golden mcField' }, /^Golden McField \| Code : 100 \| 12 pcs$/],
  [[], {}, /^$/],
])(
  'with the flags %j, the page shows the correct facts for a product with %j',
  async (on, changes, expected) => {
    await draw(<ProductSummary product={sampleProduct(changes)} />, on);
    expect(screen.getByTestId('pdp_info')).toHaveTextContent(expected);
  },
);

test('a description taller than 640 pixels is collapsed, but not again after the customer has expanded it', async () => {
  await draw(<PdpDescription product={sampleProduct({ measurements: { width: 10 } })} />, [REVAMP]);
  const foldsAt = (height: number) => {
    fireEvent(screen.getByTestId('pdp_description'), 'layout', { nativeEvent: { layout: { height } } });
    return screen.queryByText('Read more') !== null;
  };
  expect([foldsAt(640), foldsAt(641), foldsAt(640)]).toEqual([false, true, true]);
  fireEvent.press(screen.getByText('Read more'));
  expect(foldsAt(900)).toBe(false);
});

test.each([
  [InstallmentTypes.SUPPLIER_SUBSIDIZED, '0% up to 3 mos, 0% up to 10 mos'],
  [undefined, '0.8% up to 3 mos, 0.8% up to 10 mos'],
])(
  'for the instalment type %s, the plans of a bank are sorted by the number of months',
  (type, description) => {
    const plans = ['10', '3'].map((monthlyInstallmentPeriod) => ({
      monthlyInstallmentPeriod,
      merchantInterestRate: 1,
      customerInterestRate: 0.8,
      supplierInterestRate: 0,
      currencyCode: 'THB',
      minAmount: 0,
    }));
    const bank = { bankName: 'Bank', bankShortName: 'B', bankLogoUrl: '', plans };
    expect(mapInstallmentPlansToInstallmentPlanOptionProps([bank], type)).toEqual([
      { title: 'Bank', description },
    ]);
  },
);
