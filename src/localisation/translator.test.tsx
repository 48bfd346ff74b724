import { act, render, screen } from '@testing-library/react-native';
import { Text } from '@/design/atoms/Text';
import { storedValues } from '@/platform/keyValue/index.fake';
import { deviceSettings } from '@/platform/locale/index.fake';
import { LocaleProvider } from './LocaleProvider';
import {
  getAppBrandName,
  getTranslatedLabel,
  localizeCheckoutServiceUrl,
  localizeCheckoutUrl,
  useLanguage,
} from './locale';
import { Trans } from './Trans';
import { htmlText, optionalText, type TextKey, translator } from './translator';

beforeEach(async () => {
  deviceSettings.locales = ['en-US'];
  await translator.changeLanguage('en');
});

describe('finding a text', () => {
  it('uses English for a missing Thai text, but not for an empty one', async () => {
    await translator.changeLanguage('th');
    const onlyInEnglish = 'loyalty.rewardsCampaign.digitalVoucher.vouchersClaimed_other';
    expect(translator.t(onlyInEnglish as TextKey)).toContain('vouchers claimed');
    expect(translator.t('basket.feeBanner.toGo')).toBe('');
  });

  it.each(['basket.label.orderInTheMorning', 'basket.label', 'Error: no route. Try again'])(
    'returns "%s" unchanged',
    (path) => expect(translator.t(path as TextKey)).toBe(path),
  );

  it('reports a misspelt key at compile time', () => {
    // @ts-expect-error: the key is "global.cancel"
    expect(translator.t('global.cancle')).toBe('global.cancle');
  });

  it('has plural forms only in English', async () => {
    const forms = () =>
      [1, 0, 2].map((count) =>
        translator.t('loyalty.rewardsCampaign.digitalVoucher.vouchersClaimed', { count }).replace(/\d/, '#'),
      );
    const [one, none, two] = forms();
    expect(none).toBe(two);
    expect(one).not.toBe(two);

    await translator.changeLanguage('th');
    expect(new Set(forms()).size).toBe(1);
    expect(forms()[0]).toMatch(/[ก-ฮ]/);
  });

  it('inserts values unchanged, and escapes them only for HTML', () => {
    const shopName = "Mom's <b> $& {{x}} $t(global.ok)";
    expect(translator.t('basket.message.soldBy', { shopName })).toBe(`Sold by ${shopName}`);
    expect(htmlText('order.label.storePickupCard', { store: '<i>&', storePickupDate: '5 Jan' })).toBe(
      'Pick up at <b>&lt;i&gt;&amp;</b> on 5 Jan',
    );
    expect(translator.t('basket.message.soldBy', { shopName: 'A&B' })).toBe('Sold by A&B');
  });

  it.each([
    ['bankInfo.bankNameCodes.030', 'GOVERNMENT SAVINGS BANK'],
    ['order.paymentMode.POD', undefined],
    ['order.paymentMode', undefined],
    ['order.paymentMode.constructor.name', undefined],
    ['global.ok.0', undefined],
  ])('the path %s has the text %s', (path, text) => expect(optionalText(path)).toBe(text));

  it('renders the tags of a text, but not tags inside a value', () => {
    render(
      <Text>
        <Trans
          i18nKey="basket.message.productIsSoldByAndDeliveredByTVQ"
          values={{ shopName: "Mom's </strong> $&" }}
          components={{ strong: <Text testID="bold" /> }}
        />
      </Text>,
    );
    screen.getByText("This product(s) is sold by Mom's </strong> $& and will be delivered by Tovak Qor.");
    expect(screen.getAllByTestId('bold').map((run) => run.props.children)).toEqual([
      "Mom's </strong> $&",
      'Tovak Qor',
    ]);
  });
});

describe('the language at start', () => {
  const ShownLanguage = () => <Text>{useLanguage()}</Text>;

  it.each([
    { device: ['th-TH'], stored: undefined, expected: 'th' },
    { device: ['th_TH', 'en-US'], stored: undefined, expected: 'th' },
    { device: ['en_TH'], stored: undefined, expected: 'en' },
    { device: ['fr-FR'], stored: undefined, expected: 'en' },
    { device: [], stored: undefined, expected: 'en' },
    { device: ['th-TH'], stored: 'en', expected: 'en' },
    { device: ['en-US'], stored: 'th', expected: 'th' },
  ])('is $expected if the device has $device and $stored is stored', async ({ device, stored, expected }) => {
    deviceSettings.locales = device;
    if (stored) storedValues.set('lang', stored);
    await translator.changeLanguage(expected === 'th' ? 'en' : 'th');

    render(
      <LocaleProvider>
        <ShownLanguage />
      </LocaleProvider>,
    );
    await act(async () => {});

    screen.getByText(expected);
    expect(storedValues.get('lang')).toBe(expected);
  });

  it("is the device's language until the storage has been read, and `isTHLocale` never changes", async () => {
    await jest.isolateModulesAsync(async () => {
      require('@/platform/locale').deviceSettings.locales = ['th-TH'];
      const fresh: typeof import('./translator') = require('./translator');
      expect(fresh.translator.t('tab.basket')).toBe('ตะกร้า');

      await fresh.translator.changeLanguage('en');
      const locale: typeof import('./locale') = require('./locale');
      expect([locale.isTHLocale, locale.isENLocale, locale.isTHLocaleUsing()]).toEqual([true, false, false]);
    });
  });
});

describe('values for the current language', () => {
  it.each([
    ['en', 'Tovak Qor', 'Closed', '?id=4&locale=en-GB&a=b', '/en/checkouts/c1'],
    ['th', 'โทวัก คอร์', 'ขออภัย!', '?id=4&locale=th-TH&a=b', '/checkouts/c1'],
  ])('are correct after a change to %s', async (language, brand, label, query, path) => {
    await translator.changeLanguage(language);
    const site = 'https://shop.test';
    expect(getAppBrandName()).toBe(brand);
    expect(getTranslatedLabel('', 'Closed', 'maintenance.label.weAreVerySorry')).toBe(label);
    expect(localizeCheckoutUrl(`${site}/?id=4&locale=x&a=b&locale=y`)).toBe(`${site}/${query}`);
    expect(localizeCheckoutServiceUrl(`${site}/checkouts/c1?key=k`)).toBe(`${site}${path}?key=k`);
  });

  it.each([localizeCheckoutUrl, localizeCheckoutServiceUrl])('throws for a relative URL', (localize) => {
    expect(() => localize('/checkouts/c1')).toThrow();
  });
});
