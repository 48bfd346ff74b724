import { formatDate } from '@/localisation/dates';
import { LOCALE, translator } from '@/localisation/translator';
import { areSameGroups, groupLines, NO_GROUPS, rowsOf } from '../components/BasketList/rows';
import { defaultBasket } from '../defaultBasket';
import { isCheckoutDisabled, oldShippingFeeOf } from '../screens/Basket/figures';
import type { Basket, BasketLine } from '../types';
import { getSections, type SectionContext } from './sections';

const OWN = { shopId: 0, shopName: 'Tovak', marketplaceType: null, fulfilledByPlatform: 'Quorex' };
const partner = (shopId: number, shopName?: string) => ({
  sellerDetails: { shopId, shopName, marketplaceType: 'Dropship_FBM' },
});
const line = (title: string, product?: object) =>
  ({
    variantId: title,
    productDetails: { title, isPreOrder: false, sellerDetails: OWN, ...product },
  }) as BasketLine;

const priceBreakdown = [
  { shopId: '0', shopName: 'Tovak Qor', subtotal: 400, shippingFee: 50, is3PSeller: false },
  { shopId: '7', shopName: 'Abc', subtotal: 70, shippingFee: 7, is3PSeller: true },
];

const basketOf = (items: BasketLine[], more?: object) =>
  ({ ...defaultBasket.basket, items, prices: { priceBreakdown }, ...more }) as Basket;

const sectionsOf = (basket: Basket, context?: Partial<SectionContext>) =>
  getSections({
    basket,
    isSignedIn: true,
    isAlcoholEnabled: true,
    isPreOrderEnabled: true,
    isFrictionRemoved: true,
    t: translator.t,
    language: LOCALE.EN,
    formatDay: formatDate('DD MMM'),
    ...context,
  });

const outline = (...given: Parameters<typeof sectionsOf>) =>
  sectionsOf(...given).map(({ index, data }) => `${index} ${data.map(({ variantId }) => variantId)}`);

const tooLittle = { isAlcohol: true, unavailableReason: { code: 'ALCOHOL_LESS_THAN_REQUIRED_QUANTITY' } };
const mixed = basketOf(
  [
    line('pot', partner(7, 'Abc')),
    line('crate', { isPreOrder: true }),
    line('fridge', { isBulky: true, is1PX: true }),
    line('sack', { isBulky: true }),
    line('beer', { isAlcohol: true }),
    line('rice'),
  ],
  { mappedUnavailableItems: [line('wine', tooLittle), line('yeast')] },
);

test.each([
  [{}, ['0 yeast', '0 wine', '1 rice', '2 beer', '3 sack', '4 fridge', '5 crate', '6 pot']],
  [
    { isAlcoholEnabled: false, isPreOrderEnabled: false },
    ['0 wine,yeast', '1 beer,crate,fridge,rice,sack', '2 pot'],
  ],
  [{ isSignedIn: false }, []],
])('with the settings %j, the basket has the sections %j', (context, expected) => {
  expect(outline(mixed, context)).toEqual(expected);
});

test("each shop's section has only its own products, and every product is in a section", () => {
  const lines = [
    line('lamp', partner(8, 'Abc Home')),
    line('pot', partner(7, 'Abc')),
    line('nameless', partner(9)),
    line('sack', { isBulky: true, isPreOrder: null }),
  ];
  expect(outline(basketOf(lines))).toEqual(['1 nameless,sack', '2 pot', '3 lamp']);
});

test('a product of several kinds is listed once: with the partner who ships it, or under its first kind', () => {
  const lines = [
    line('partner’s beer', { ...partner(7, 'Abc'), isAlcohol: true }),
    line('partner’s crate', { ...partner(7, 'Abc'), isPreOrder: true }),
    line('partner’s oven', { ...partner(7, 'Abc'), isBulky: true }),
    line('keg', { isAlcohol: true, isBulky: true }),
    line('rice'),
  ];
  expect(outline(basketOf(lines))).toEqual([
    '1 rice',
    '2 keg',
    '3 partner’s beer,partner’s crate,partner’s oven',
  ]);
});

test('a section shows the earliest and the latest delivery date of its products', () => {
  const comes = (title: string, ...days: string[]) => {
    const [deliveryTimeEarliestDate, deliveryTimeLatestDate] = days.map((day) => `2031-03-${day}T05:00:00Z`);
    const shippingInfo = [{ deliveryTimeEarliestDate, deliveryTimeLatestDate }];
    return { ...line(title, partner(7, 'Abc')), shippingInfo } as BasketLine;
  };
  const lines = [comes('crate', '12', '15'), line('pan', partner(7, 'Abc')), comes('pot', '08', '10')];
  expect(sectionsOf(basketOf(lines))[0]?.description).toBe('Delivery between 08 Mar - 15 Mar');
});

test("in every language, a section shows its shop's prices, or the retailer's if the retailer delivers a partner's products", () => {
  const consigned = { sellerDetails: { ...OWN, shopId: 2012, marketplaceType: 'Consignment' } };
  const lines = [line('oil', consigned), line('pot', partner(7, 'Abc')), line('lamp', partner(8, 'Zed'))];
  expect(sectionsOf(basketOf(lines), { language: LOCALE.TH })[0]).toMatchObject({
    subtotal: 400,
    shippingFee: 50,
  });
  expect(sectionsOf(basketOf(lines))).toMatchObject([
    { subtotal: 400, shippingFee: 50, is1pStore: true, title: 'Delivered by Tovak Qor' },
    {
      shopName: 'Abc',
      subtotal: 70,
      shippingFee: 7,
      is1pStore: false,
      description: 'Delivery between - - -',
    },
    { shopName: 'Zed', subtotal: undefined, shippingFee: undefined, is1pStore: false },
  ]);
});

test("if all products are from partners, the first partner's section has the header for available products", () => {
  const lines = [line('pot', partner(7, 'Abc')), line('lamp', partner(8, 'Zed'))];
  const sections = sectionsOf(basketOf(lines, { mappedUnavailableItems: [line('yeast')] }));
  expect(sections.map(({ header }) => header)).toEqual([
    'Not ready to purchase',
    'Ready to purchase',
    undefined,
  ]);
});

test('if bulky products have no section of their own, they come last, below their own delivery dates', () => {
  const sections = sectionsOf(basketOf([line('a sack', { isBulky: true }), line('rice')]), {
    isPreOrderEnabled: false,
  });
  const rows = rowsOf(sections, false).map((row) => (row.kind === 'line' ? row.line.variantId : row.kind));
  expect(rows).toEqual(['header', 'rice', 'range', 'a sack', 'band', 'end']);
});

test('lines are combined into groups, and stay in their group when other lines are deleted', () => {
  let held = NO_GROUPS;
  function grouped(...names: string[]) {
    const rows = rowsOf(sectionsOf(basketOf(names.map((name) => line(name)))), false);
    const { listed, groups } = groupLines(rows, held);
    // Grouping the same lines again changes nothing.
    expect(areSameGroups(groupLines(rows, groups).groups, groups)).toBe(true);
    held = groups;
    return listed.flatMap((row) =>
      row.kind === 'lines'
        ? `${row.key}: ${row.lines.map(({ slot, row: { line: each } }) => slot + each.variantId).join()}`
        : [],
    );
  }
  expect(grouped('a', 'b', 'c', 'd', 'e')).toEqual(['lines 0: 0a,1b,2c', 'lines 1: 0d,1e']);
  expect(grouped('b', 'c', 'cc', 'e')).toEqual(['lines 0: 1b,2c', 'lines 2: 0cc', 'lines 1: 1e']);
});

test.each([
  [0, line('rice'), 99],
  [50, line('rice'), undefined],
  [50, line('pot', partner(7, 'Abc')), 149],
])('shows the right old fee, struck through, next to a delivery fee of %d', (fee, only, struck) => {
  expect(oldShippingFeeOf(fee, sectionsOf(basketOf([only])))).toBe(struck);
});

test.each([
  ['enabled for a normal basket', [line('rice')], {}, {}, false],
  [
    'disabled below the minimum order',
    [line('rice')],
    { prices: { totalDisplayPricePostVoucher: 299 }, shippingRule: { minimumBasket: 300 } },
    {},
    true,
  ],
  [
    'disabled below the minimum order, also if only `minimumSpend` contains it',
    [line('rice')],
    { prices: { totalDisplayPricePostVoucher: 299 }, shippingRule: null, minimumSpend: 300 },
    {},
    true,
  ],
  [
    'enabled while the total is unknown',
    [line('rice')],
    { prices: null, shippingRule: { minimumBasket: 300 } },
    {},
    false,
  ],
  ['disabled if nothing can be delivered', [line('rice')], {}, { isUndeliverable: true }, true],
  [
    'disabled if the customer must first remove a product',
    [line('rice')],
    { mappedUnavailableItems: [line('x')] },
    { isFrictionRemoved: false },
    true,
  ],
  [
    'enabled if all products are from partners',
    [line('pot', partner(7, 'Abc'))],
    { shippingRule: { minimumBasket: 300 } },
    { isBusy: true },
    false,
  ],
])('"Make Payment" is %s', (_, lines, fields, change, isDisabled) => {
  const basket = basketOf(lines, fields);
  const now = { isBusy: false, isUndeliverable: false, isFrictionRemoved: true, ...change };
  expect(isCheckoutDisabled(basket, sectionsOf(basket), now)).toBe(isDisabled);
});

test('a long basket is sorted with one collator, because phones take long to create one', () => {
  const slow = jest.spyOn(String.prototype, 'localeCompare');
  const titles = Array.from({ length: 45 }, (_, index) => `product ${(index * 17) % 45}`);
  sectionsOf(basketOf(titles.map((title, index) => line(title, index % 3 ? {} : partner(7, 'Abc')))));
  expect(slow).toHaveBeenCalledTimes(0);
});
